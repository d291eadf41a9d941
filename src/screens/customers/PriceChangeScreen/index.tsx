/*
 * Lays out the form in which a cleaner asks a customer for another price. The route's parameters
 * go to `usePriceChange`, which holds the entered values, checks them and sends the request; the
 * fields and the button here just read and call what it returns. The summary gets its current
 * price from that hook too, so the figure on display is the one that the new price is compared
 * with. After a successful request, the hook's `isSent` opens the confirmation, and closing that
 * leaves the screen.
 */
import { BCDivider, BCText, BCTextInput } from '@brcv/brindlecove-shared-react';
import { StyleSheet } from 'react-native';
import { InfoText } from '../../../components/InfoText';
import { KeyboardAwareScreen } from '../../../components/KeyboardAwareScreen';
import { Loader } from '../../../components/Loader';
import { GenericModal } from '../../../components/modals/GenericModal';
import { ScreenFooter } from '../../../components/ScreenFooter';
import { SubmitButton } from '../../../components/SubmitButton';
import { useRouteParams } from '../../../hooks/useRouteParams';
import { useT } from '../../../hooks/useT';
import { useAppSelector } from '../../../reducers/store';
import { setTestId } from '../../../utils/testIds';
import { themeColors } from '../../../utils/themeColors';
import { NewPriceFields } from './NewPriceFields';
import { PropertySummary } from './PropertySummary';
import { testIds } from './params';
import { usePriceChange } from './usePriceChange';
import { usePriceChangeHeader } from './usePriceChangeHeader';

/** Requests a new price for one type of project at one property. */
export function PriceChangeRequest() {
  const t = useT();
  const params = useRouteParams<'PriceChangeScreen'>();
  // This flag comes from the store, whereas `request.isSending` belongs to this form. The first
  // replaces the whole screen with a loader, the second locks the message field.
  const { loadingRequest } = useAppSelector((state) => state.priceChangeRequests);
  const request = usePriceChange(params);
  usePriceChangeHeader(params.fromMyCustomers);

  // Has to stay below the hooks, because React needs the same hooks in each render. What was typed
  // survives the loader, as it is state of this component and not of the inputs that are
  // unmounted.
  if (loadingRequest) return <Loader />;
  return (
    <KeyboardAwareScreen
      style={styles.screen}
      contentContainerStyle={styles.content}
      footer={
        <ScreenFooter>
          <SubmitButton thin fullwidth onPress={request.requestPriceChange} {...setTestId(testIds.BUTTON_SEND_REQUEST)}>
            {t('myCustomersScreen.invitesFlow.sendRequest')}
          </SubmitButton>
        </ScreenFooter>
      }
    >
      <PropertySummary {...params} currentPrice={request.currentPrice} />
      <NewPriceFields {...params} request={request} />
      <InfoText text={t('priceChange.priceChangeWillAffectFutureProjects')} />
      <BCDivider light my="0" />
      <BCText textStyle="headline1">{`${t('priceChange.messageToCustomer')} (${t('optional')})`}</BCText>
      <BCTextInput
        doNotRenderLabel
        accessibilityLabel={t('priceChange.messageToCustomer')}
        multiline
        height={300}
        placeholder={t('priceChange.letYourCustomerKnow')}
        editable={!request.isSending}
        value={request.message}
        onChangeText={request.setMessage}
      />
      <GenericModal show={request.isSent} close={request.closeConfirmationModal} icon="success" description={request.sentText} />
    </KeyboardAwareScreen>
  );
}

const styles = StyleSheet.create({ screen: { backgroundColor: themeColors.white }, content: { gap: 16, padding: 16 } });
