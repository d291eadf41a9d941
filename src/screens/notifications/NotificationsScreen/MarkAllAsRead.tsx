import { BCText } from '@brcv/brindlecove-shared-react';
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { useT } from '../../../hooks/useT';
import { setTestId } from '../../../utils/testIds';
import { themeColors } from '../../../utils/themeColors';

type MarkAllAsReadProps = { markAllNotificationsAsRead: () => void; loadingScreen: boolean };

export function MarkAllAsRead({ markAllNotificationsAsRead, loadingScreen }: MarkAllAsReadProps) {
  const t = useT();
  const color = loadingScreen ? themeColors.grayDisabled : themeColors.main;
  return (
    <TouchableOpacity accessibilityRole="button" style={styles.row} onPress={markAllNotificationsAsRead}>
      <Icon name="check" size={21} color={color} />
      <BCText color={color} {...setTestId('notification-button-mark-all-as-read')}>
        {t('notificationsScreen.allRead')}
      </BCText>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 48,
    paddingHorizontal: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: themeColors.grayDisabled,
    backgroundColor: themeColors.white,
  },
});
