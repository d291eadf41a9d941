import { ScrollView, StyleSheet } from 'react-native';
import { Loader } from '../../../components/Loader';
import { useT } from '../../../hooks/useT';
import { themeColors } from '../../../utils/themeColors';
import { FooterButtons } from '../FooterButtons';
import { UnsavedSettings } from '../UnsavedSettings';
import { useNotificationsHeader } from '../useNotificationsHeader';
import { MarketingConsent } from './MarketingConsent';
import { useMarketingMessages } from './useMarketingMessages';

export function MarketingMessages() {
  const t = useT();
  const { isChecked, setIsChecked, hasChanges, isLoading, isSaving, handleSendDataToSave } = useMarketingMessages();
  useNotificationsHeader({ title: t('sakariCompliance.notificationSettings.topBarTitle') });

  if (isLoading) return <Loader />;
  return (
    <>
      <ScrollView style={styles.screen} contentContainerStyle={styles.page}>
        <MarketingConsent isChecked={isChecked} onCheckChange={setIsChecked} />
      </ScrollView>
      <FooterButtons isSaving={isSaving} handleSendDataToSave={() => handleSendDataToSave()} />
      <UnsavedSettings hasChanges={hasChanges} save={handleSendDataToSave} />
    </>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: themeColors.screen }, page: { padding: 16, paddingTop: 32 } });
