import { BCText } from '@brcv/brindlecove-shared-react';
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { useT } from '../../../../hooks/useT';
import { setTestId } from '../../../../utils/testIds';
import { themeColors } from '../../../../utils/themeColors';
import { myCustomersScreenTestIds as ids } from '../testIds';

/** Banner for cleaners who were invited by a customer. */
export function InvitationBanner({ onPress }: { onPress: () => void }) {
  const t = useT();
  const text = (part: number) => t(`myCustomersScreen.cantFindCustomer${part}`);
  return (
    <TouchableOpacity {...setTestId(ids.INVITATION_CODE_BANNER)} accessibilityRole="button" style={styles.row} onPress={onPress}>
      <Icon name="circle-info" size={14} color={themeColors.deepBlue} style={styles.icon} />
      <BCText textStyle="body2" style={styles.text}>
        <BCText textStyle="body2" style={styles.bold}>
          {text(1)}
        </BCText>
        {` ${text(2)} `}
        <BCText textStyle="body2" style={styles.link}>
          {text(3)}
        </BCText>
      </BCText>
    </TouchableOpacity>
  );
}

const blue = { color: themeColors.deepBlue };

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  icon: { marginTop: 3 },
  text: { ...blue, flex: 1 },
  bold: { ...blue, fontFamily: 'Lato-Bold' },
  link: { ...blue, textDecorationLine: 'underline' },
});
