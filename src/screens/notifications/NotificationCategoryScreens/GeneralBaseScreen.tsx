import { StyleSheet, View } from 'react-native';
import { Loader } from '../../../components/Loader';
import { LoadFailed } from '../../../components/LoadFailed';
import { LongList } from '../../../components/LongList';
import type { NotificationSettingType, SettingItem } from '../../../services/notificationSettings';
import { themeColors } from '../../../utils/themeColors';
import { FooterButtons } from '../FooterButtons';
import { UnsavedSettings } from '../UnsavedSettings';
import { useNotificationsHeader } from '../useNotificationsHeader';
import { HeaderTitles } from './HeaderTitles';
import { SettingRow } from './SettingRow';
import { useNotificationSettings } from './useNotificationSettings';

type GeneralBaseScreenProps = { titlePage: string; requestTitle: NotificationSettingType };

/** Settings for one category of notifications. */
export function GeneralBaseScreen({ titlePage, requestTitle }: GeneralBaseScreenProps) {
  const settings = useNotificationSettings(requestTitle);
  const { currentData, loadingScreen, madeChanges } = settings;
  useNotificationsHeader({ title: titlePage, showIcon: 'question' });

  const form = currentData ? (
    <View style={styles.screen}>
      <HeaderTitles
        handleSelectUnselectAllCheckboxes={settings.handleSelectUnselectAllCheckboxes}
        generalTypesNotificationsToSelectUnselect={settings.generalTypesNotificationsToSelectUnselect}
      />
      <LongList
        data={currentData.items}
        keyExtractor={suffixOf}
        typeOf={({ input_type }) => input_type}
        rowHeight={140}
        renderItem={(item) => (
          <SettingRow
            // Remounts a reused row, so that an open dialog doesn't pass to another setting.
            key={suffixOf(item)}
            data={item}
            hours={currentData.options?.hours ?? []}
            handleUpdateValue={settings.handleUpdateValue}
            testIdSuffix={suffixOf(item)}
          />
        )}
      />
      <FooterButtons
        handleSendDataToSave={() => settings.handleSendDataToSave()}
        handleResetToSystemDefault={settings.handleResetToSystemDefault}
      />
    </View>
  ) : (
    <LoadFailed reload={settings.handleGetAllNotificationSettings} />
  );
  return (
    <>
      <UnsavedSettings hasChanges={madeChanges} save={settings.handleSendDataToSave} />
      {loadingScreen ? <Loader /> : form}
    </>
  );
}

const suffixOf = (item: SettingItem) => `${item.notification_category_key}-${item.notification_type_id}`;

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: themeColors.screen } });
