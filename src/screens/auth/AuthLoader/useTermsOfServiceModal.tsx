import { BCButton } from '@brcv/brindlecove-shared-react';
import { StyleSheet, View } from 'react-native';
import { ParsedText } from '../../../components/ParsedText';
import { SMSMarketingConsent } from '../../../components/SMSMarketingConsent';
import { useGenericModal } from '../../../hooks/useGenericModal';
import { useTrackEvent } from '../../../hooks/useTrackEvent';
import { acceptTermsOfService } from '../../../services/legal';
import { t } from '../../../utils/translation';

const component_name = 'terms_of_service_modal';

/** Reads each text when the dialog opens, because the profile that was just loaded may have changed the language. */
const text = (name: string) => t(`sakariCompliance.updatedServicesModal.${name}`);

/** Asks the cleaner to accept the new terms. The dialog outlives the screen that opens it, so it can't use the screen's state. */
export function useTermsOfServiceModal() {
  const { openModal, closeModal } = useGenericModal();
  const trackEvent = useTrackEvent();

  const open = (smsConsent: boolean, isSending = false) =>
    openModal({
      title: text('title'),
      renderDescription: () => (
        <View style={styles.content}>
          <ParsedText color="grey">{text('description')}</ParsedText>
          <SMSMarketingConsent isChecked={smsConsent} fontSize={12} onCheckChange={(checked) => !isSending && open(checked)} />
        </View>
      ),
      buttons: [
        {
          renderCustomButton: () => (
            <BCButton m="3" testID="terms-of-service-agree" disabled={isSending} onPress={() => agree(smsConsent)}>
              {text('agreeCta')}
            </BCButton>
          ),
        },
      ],
      blockBackdropPress: true,
      hideDivider: true,
    });

  const agree = async (smsConsent: boolean) => {
    open(smsConsent, true);
    trackEvent({ eventName: 'sms_marketing_toggled', properties: { component_name, enabled: smsConsent } });
    await acceptTermsOfService(smsConsent);
    closeModal();
  };

  const showTermsOfServiceModal = () => {
    trackEvent({ eventName: 'popup_viewed', properties: { component_name } });
    open(false);
  };
  return { showTermsOfServiceModal };
}

const styles = StyleSheet.create({ content: { width: '100%', paddingHorizontal: 16 } });
