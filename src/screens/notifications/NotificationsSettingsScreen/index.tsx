import { BCActionInput, BCCard, BCDivider, BCText } from '@brcv/brindlecove-shared-react';
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { Fragment } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { BottomInset } from '../../../components/BottomInset';
import { useT } from '../../../hooks/useT';
import { navigate, type RouteName } from '../../../utils/navigation';
import { setTestId } from '../../../utils/testIds';
import { themeColors } from '../../../utils/themeColors';
import { useNotificationsHeader } from '../useNotificationsHeader';

export const testIds = {
  BUTTON_NOTIFICATION_SCHEDULE: 'notification-settings-button-notification-schedule',
  BUTTON_MARKETING_MESSAGES: 'notification-settings-marketing-messages',
  BUTTON_CUSTOMER_OFFER: 'notification-settings-button-customer-offer',
  BUTTON_BACK: 'notification-settings-button-return-page',
};

type Entry = { text: string; screen: RouteName; testId?: string };

const schedule: Entry = {
  text: 'notificationsSettings.notificationSchedule.title',
  screen: 'NotificationScheduleScreen',
  testId: testIds.BUTTON_NOTIFICATION_SCHEDULE,
};
const marketing: Entry = {
  text: 'sakariCompliance.notificationSettings.title',
  screen: 'MarketingMessagesScreen',
  testId: testIds.BUTTON_MARKETING_MESSAGES,
};
const categories: Entry[] = [
  {
    text: 'notificationsSettings.cleanerSection1.marketplaceCleaners',
    screen: 'NotificationSettingsTeammatesAndBidsScreen',
    testId: testIds.BUTTON_CUSTOMER_OFFER,
  },
  { text: 'notificationsSettings.userFeedback.sectionTitle', screen: 'NotificationSettingsUserFeedbackScreen' },
];

export function NotificationsSettings() {
  const t = useT();
  useNotificationsHeader({ title: t('notificationSetting.uppercase') });
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.page}>
      <Entries entries={[schedule]} />
      <Entries entries={[marketing]} />
      <BCText textStyle="title3" mt="3">
        {t('notifications')}
      </BCText>
      <BCText textStyle="body2" color={themeColors.darkGray}>
        {t('notificationsSetting.setOrChangePreferences')}
      </BCText>
      <Entries entries={categories} />
      <BCText color={themeColors.darkGray}>
        {t('notificationsSettingsCleaner.inAppInfoText1')}
        {'  '}
        <Icon name="bell" size={14} color={themeColors.darkGray} />
        {'  '}
        {t('notificationsSettingsCleaner.inAppInfoText2')}
      </BCText>
      <BottomInset />
    </ScrollView>
  );
}

function Entries({ entries }: { entries: Entry[] }) {
  const t = useT();
  return (
    <BCCard>
      {entries.map(({ text, screen, testId }, index) => (
        <Fragment key={screen}>
          {index > 0 && <BCDivider m="0" />}
          <BCActionInput text={t(text)} p="3" onPress={() => navigate(screen)} {...setTestId(testId)} />
        </Fragment>
      ))}
    </BCCard>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: themeColors.screen }, page: { gap: 12, padding: 16 } });
