import { BCCheckbox, BCDivider, BCLink, BCText } from '@brcv/brindlecove-shared-react';
import type { TextStyleName } from '@brcv/brindlecove-shared-react/theme';
import { ScrollView, StyleSheet, TouchableOpacity, useWindowDimensions, View } from 'react-native';
import { BottomHalfModal, useSheetInset } from '../../../../components/modals/BottomHalfModal';
import { useT } from '../../../../hooks/useT';
import type { Option } from '../../../../utils/option';
import { setTestId } from '../../../../utils/testIds';
import { PercentageToHexOpacity, themeColors } from '../../../../utils/themeColors';

/** Size of the checkboxes. With `hide`, only the colour marks the selected option. */
export type CheckboxStyle = 'hide' | 'small' | 'big';

type OptionsModalProps<Value> = {
  title?: string;
  titleStyle?: TextStyleName;
  checkboxStyle?: CheckboxStyle;
  show: boolean;
  options: readonly Option<Value>[];
  value?: Value;
  onChange: (value: Value) => void;
  close: () => void;
};

export function OptionsModal<Value>({
  title,
  titleStyle = 'headline1',
  checkboxStyle,
  show,
  options,
  value,
  onChange,
  close,
}: OptionsModalProps<Value>) {
  const t = useT();
  const { height } = useWindowDimensions();
  const inset = useSheetInset();
  const pick = (option: Option<Value>) => {
    onChange(option.value);
    close();
  };

  return (
    <BottomHalfModal isVisible={show} onBackdropPress={close}>
      <View {...setTestId('account-modal-options', false)} style={[styles.sheet, { maxHeight: height * 0.6, paddingBottom: inset }]}>
        <View style={styles.top}>
          <BCText textStyle={titleStyle} style={styles.title}>
            {title}
          </BCText>
          <BCLink onPress={close}>{t('ok').toUpperCase()}</BCLink>
        </View>
        <ScrollView bounces={false} keyboardShouldPersistTaps="handled">
          {options.map((option) => {
            const isChosen = option.value === value;
            return (
              <View key={option.label}>
                {checkboxStyle === 'hide' ? (
                  <TouchableOpacity accessibilityRole="radio" aria-checked={isChosen} style={styles.row} onPress={() => pick(option)}>
                    <BCText color={isChosen ? themeColors.secondary : themeColors.text}>{option.label}</BCText>
                  </TouchableOpacity>
                ) : (
                  <BCCheckbox
                    small={checkboxStyle === 'small'}
                    value={isChosen}
                    hitSlop={0}
                    style={styles.row}
                    onPress={() => pick(option)}
                  >
                    <BCText>{option.label}</BCText>
                  </BCCheckbox>
                )}
                <BCDivider my="0" style={styles.divider} />
              </View>
            );
          })}
        </ScrollView>
      </View>
    </BottomHalfModal>
  );
}

const styles = StyleSheet.create({
  sheet: { paddingHorizontal: 16, borderTopLeftRadius: 8, borderTopRightRadius: 8, backgroundColor: themeColors.white },
  top: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingVertical: 16 },
  title: { flex: 1 },
  row: { minHeight: 48, justifyContent: 'center' },
  divider: { borderBottomColor: `${themeColors.lightGreySecondary}${PercentageToHexOpacity[35]}` },
});
