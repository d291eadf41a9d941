import { Pressable, StyleSheet, View } from 'react-native';
import { BCErrorMessage } from '../../BCErrorMessage';
import { BCText } from '../../BCText';
import { useTheme } from '../../theme';
import { type DateTimeInputProps, displayedTexts } from './dateTimeInput';

type DefaultDateTimeInputProps = DateTimeInputProps & {
  placeholderDate: string;
  placeholderTime: string;
  openCalendarPicker: () => void;
};

export function DefaultDateTimeInput({
  placeholderDate,
  placeholderTime,
  openCalendarPicker,
  openDateTimePicker,
  ...input
}: DefaultDateTimeInputProps) {
  const { mode, label, labelStyle, disabled = false, error = false, errorMessage } = input;
  const texts = displayedTexts(input);
  const box = { label, disabled, error };
  return (
    <View>
      {label ? (
        <BCText color={error ? 'redError' : 'text'} textStyle={labelStyle} style={styles.label}>
          {label}
        </BCText>
      ) : null}
      <View style={styles.boxes}>
        {(mode === 'date_only' || mode === 'date_time') && (
          <Box {...box} text={texts?.date} placeholder={placeholderDate} onPress={openCalendarPicker} />
        )}
        {(mode === 'time_only' || mode === 'date_time') && (
          <Box {...box} text={texts?.time} placeholder={placeholderTime} onPress={() => openDateTimePicker('time_only')} />
        )}
      </View>
      <BCErrorMessage show={error} message={errorMessage} />
    </View>
  );
}

type BoxProps = { label?: string; text?: string; placeholder: string; disabled: boolean; error: boolean; onPress: () => void };

function Box({ label = '', text, placeholder, disabled, error, onPress }: BoxProps) {
  const { colors } = useTheme();
  const look = { backgroundColor: disabled ? 'transparent' : colors.greyInput, borderColor: error ? colors.redError : 'transparent' };
  return (
    <Pressable role="button" aria-label={`${label} ${text ?? placeholder}`} disabled={disabled} style={styles.touchArea} onPress={onPress}>
      <View style={[styles.box, look, disabled && styles.disabled]}>
        <BCText color={text ? 'text' : 'darkGray'} textAlign="center">
          {text ?? placeholder}
        </BCText>
      </View>
    </Pressable>
  );
}

// The touch area is 4 larger than the box above and below it.
const styles = StyleSheet.create({
  label: { marginBottom: 4 },
  boxes: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', marginBottom: 8 },
  touchArea: { marginVertical: -4, marginRight: 10, paddingVertical: 4 },
  box: { paddingHorizontal: 8, paddingVertical: 5, borderWidth: 1, borderRadius: 3 },
  disabled: { borderRadius: 0 },
});
