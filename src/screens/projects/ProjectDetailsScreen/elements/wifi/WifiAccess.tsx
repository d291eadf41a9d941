import { BCText } from '@brcv/brindlecove-shared-react';
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { useT } from '../../../../../hooks/useT';
import { themeColors } from '../../../../../utils/themeColors';
import { capitalize } from '../../../../../utils/wording';
import { LabelAndValue } from '../frame';

export const WifiFact = ({ label, value }: { label: string; value: string }) => (
  <LabelAndValue label={label} textStyle="title4">
    {value}
  </LabelAndValue>
);

export function ButtonCopy({ fullwidth = false, onPress }: { fullwidth?: boolean; onPress: () => void }) {
  const t = useT();
  return (
    <TouchableOpacity accessibilityRole="button" style={[styles.button, fullwidth && styles.fullwidth]} onPress={onPress}>
      <Icon name="copy-regular" size={13} color={themeColors.main} />
      <BCText textStyle="title4" color={themeColors.main} style={styles.label}>
        {capitalize(t('button.copyPassword'))}
      </BCText>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    justifyContent: 'center',
    gap: 6,
    marginTop: 8,
    // Centres the button in the card, although the texts are indented.
    marginRight: 26,
    paddingHorizontal: 20,
    borderRadius: 8,
    backgroundColor: themeColors.greenButtonCopy,
  },
  fullwidth: { alignSelf: 'stretch', marginRight: 0 },
  label: { flexShrink: 1 },
});
