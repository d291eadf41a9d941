import { BCDivider, BCText } from '@brcv/brindlecove-shared-react';
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { IconWithModal } from '../../../components/IconWithModal';
import { useT } from '../../../hooks/useT';
import { HEADER_TEXT_SCALE } from '../../../navigation/renderTitle';
import type { Channel } from '../../../services/notificationSettings';
import { setTestId } from '../../../utils/testIds';
import { themeColors } from '../../../utils/themeColors';
import { generalBaseScreenTestIds as ids } from '../testIds';

type HeaderTitlesProps = {
  handleSelectUnselectAllCheckboxes: (channel: Channel) => void;
  generalTypesNotificationsToSelectUnselect: Partial<Record<Channel, boolean>>;
};

export function HeaderTitles({
  handleSelectUnselectAllCheckboxes: toggleAll,
  generalTypesNotificationsToSelectUnselect: selection,
}: HeaderTitlesProps) {
  const t = useT();
  const column = (channel: Channel, name: 'IN_APP' | 'EMAIL' | 'MOBILE', heading: ReactNode) => (
    <View style={styles.column}>
      {heading}
      {selection[channel] !== undefined && (
        <TouchableOpacity
          accessibilityRole="button"
          hitSlop={8}
          onPress={() => toggleAll(channel)}
          {...setTestId(ids[`NOTIFICATION_LINK_TOGGLE_SELECTION_${name}`])}
        >
          <BCText
            textStyle="caption2"
            maxFontSizeMultiplier={HEADER_TEXT_SCALE}
            textAlign="center"
            color={themeColors.main}
            {...setTestId(ids[`NOTIFICATION_LINK_TOGGLE_SELECTION_${name}_TEXT`])}
          >
            {t(selection[channel] ? 'assignFromRotamint.unselectAll' : 'assignFromRotamint.selectAll')}
          </BCText>
        </TouchableOpacity>
      )}
    </View>
  );

  return (
    <View style={styles.bar}>
      <View style={styles.row}>
        {column(
          'in_app',
          'IN_APP',
          <IconWithModal
            maxFontSizeMultiplier={HEADER_TEXT_SCALE}
            text={t('notificationsSettings.columns.inApp')}
            titleModal={t('inAppNotificationsCleaner')}
            isToRenderDescription
            descriptionModal={textToIconApp}
            testId={ids.NOTIFICATION_TITLE_IN_APP_WITH_INFO}
          />,
        )}
        {column(
          'email',
          'EMAIL',
          <BCText maxFontSizeMultiplier={HEADER_TEXT_SCALE} textAlign="center">
            {t('notificationsSettings.columns.email')}
          </BCText>,
        )}
        {column(
          'mobile',
          'MOBILE',
          <IconWithModal
            maxFontSizeMultiplier={HEADER_TEXT_SCALE}
            text={t('notificationsSettings.columns.mobile')}
            titleModal={t('notificationsSettings.columns.mobile')}
            descriptionModal={t('mobileNotificationCleaner.tooltip')}
            testId={ids.NOTIFICATION_TITLE_MOBILE_WITH_INFO}
          />,
        )}
      </View>
      <BCDivider m="0" />
    </View>
  );
}

const textToIconApp = () => <InAppExplanation />;

function InAppExplanation() {
  const t = useT();
  return (
    <BCText textAlign="center" px="3" pb="3" {...setTestId(ids.NOTIFICATION_TITLE_IN_APP_WITH_INFO_MODAL_DESCRIPTION)}>
      {t('notificationsSettingsCleaner.inAppInfoText1')}
      {'  '}
      <Icon name="bell" size={14} color={themeColors.text} />
      {'  '}
      {t('notificationsSettingsCleaner.inAppInfoText2')}
    </BCText>
  );
}

const styles = StyleSheet.create({
  bar: { backgroundColor: themeColors.white },
  row: { flexDirection: 'row', paddingVertical: 12 },
  column: { flex: 1, alignItems: 'center', gap: 8 },
});
