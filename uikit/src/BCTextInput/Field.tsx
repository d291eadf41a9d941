import { type ReactNode, type Ref, useState } from 'react';
import { Platform, type StyleProp, StyleSheet, TextInput, type TextInputProps, type ViewStyle } from 'react-native';
import { latinDigits } from '../latinDigits';
import { createResolver, type SpacingProps, type Step, toStyleValue } from '../style';
import { setTestId } from '../testId';
import { colors, TEXT_INPUT_HEIGHT, useTheme } from '../theme';

export type FieldProps = TextInputProps &
  SpacingProps & {
    hasError: boolean;
    height?: Step;
    testId?: string;
    forwardRef?: Ref<TextInput>;
    /** Whether to request a keyboard without emoji. */
    doNotAllowEmoji?: boolean;
    /** Bar above the keyboard. Ignored, because only iOS supports it. */
    inputAccessoryViewComponent?: ReactNode;
    inputAccessoryViewStyle?: StyleProp<ViewStyle>;
  };

/** Most single lines are names and addresses. Android only corrects words if it is told to, but browsers do by default. */
export const withoutCorrection = Platform.OS === 'web' && { autoCorrect: false };

const resolve = createResolver('spacing');

export function Field({
  hasError,
  height = TEXT_INPUT_HEIGHT,
  testId,
  forwardRef,
  doNotAllowEmoji = false,
  inputAccessoryViewComponent: _component,
  inputAccessoryViewStyle: _style,
  editable = true,
  onPress,
  onFocus,
  onBlur,
  style,
  ...props
}: FieldProps) {
  const theme = useTheme();
  const [isFocused, setIsFocused] = useState(false);
  const resolved = resolve<TextInputProps>(theme, props);
  const backgroundColor = editable ? '#F9F9F9' : '#EFEFF4';

  return (
    <TextInput
      keyboardType={doNotAllowEmoji ? 'visible-password' : 'default'}
      maxFontSizeMultiplier={1.8}
      placeholderTextColor={placeholderColor}
      {...(!props.multiline && withoutCorrection)}
      {...resolved.rest}
      {...(props.keyboardType?.startsWith('num') && withLatinDigits(props.onChangeText))}
      {...setTestId(testId)}
      // In a browser, the text input only supports `onClick`.
      {...(Platform.OS === 'web' ? { onClick: onPress } : { onPress })}
      ref={forwardRef}
      editable={editable}
      onFocus={(event) => {
        setIsFocused(true);
        onFocus?.(event);
      }}
      onBlur={(event) => {
        setIsFocused(false);
        onBlur?.(event);
      }}
      style={[
        styles.field,
        {
          height: toStyleValue(height) as number,
          backgroundColor,
          borderColor: hasError ? theme.colors.error : isFocused ? theme.colors.main : backgroundColor,
          borderRadius: theme.borderRadius.input,
          outlineColor: theme.colors.main,
          color: editable ? theme.colors.text : theme.colors.disabled,
          fontSize: Number(toStyleValue(theme.fontSizes[2])),
        },
        props.multiline && styles.multiline,
        resolved.style,
        style,
      ]}
    />
  );
}

const withLatinDigits = (onChangeText: TextInputProps['onChangeText']) => ({
  onChangeText: (text: string) => onChangeText?.(latinDigits(text)),
  ...(Platform.OS === 'web' && { onChange: convertInPlace }),
});

/** Without this, React would replace the text of the browser's field, which moves the caret to the end. */
function convertInPlace({ target }: { target: unknown }) {
  const field = target as HTMLInputElement;
  const { value, selectionStart } = field;
  if (latinDigits(value) === value) return;
  field.value = latinDigits(value);
  field.setSelectionRange(selectionStart, selectionStart);
}

const placeholderColor = colors.placeholder;

const styles = StyleSheet.create({
  field: { width: '100%', padding: 5, borderWidth: 0.5, fontFamily: 'Lato-Regular', fontWeight: 'normal' },
  multiline: { textAlignVertical: 'top' },
});
