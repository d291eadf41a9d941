import { useNavigation } from '@react-navigation/native';
import { deletePriceChangeRequest } from '../../../../actions/priceChangeRequests';
import { useGenericModal } from '../../../../hooks/useGenericModal';
import { useT } from '../../../../hooks/useT';
import { useTellSuccess } from '../../../../hooks/useTellSuccess';
import { useAppDispatch } from '../../../../reducers/store';
import type { CustomerProperty } from '../../../../services/customers';
import type { ProjectType } from '../../../../services/projects';
import { isOutdated } from '../../../../utils/requestError';
import { capitalize } from '../../../../utils/wording';

/** Returns a function that cancels a price request after a confirmation. */
export function useCancelPriceRequest(property: CustomerProperty, reload: () => void) {
  const t = useT();
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const tellSuccess = useTellSuccess();
  const { openModal, closeModal } = useGenericModal();

  const cancelPriceChangeRequest = async (requestId: number) => {
    openModal({ loading: true });
    // Close the loading dialog if a push message opens another screen.
    const stopWaiting = navigation.addListener('blur', closeModal);
    // A failed request shows its own message. Reload if the customer has already answered the price request.
    const isCanceled = await dispatch(deletePriceChangeRequest(property.id, requestId)).then(
      () => true,
      (error) => {
        if (isOutdated(error)) reload();
        return false;
      },
    );
    stopWaiting();
    if (navigation.isFocused()) closeModal();
    if (isCanceled) tellSuccess(t('priceChange.priceChangeRequestCanceled'), reload);
  };

  return (requestId: number, { translated_key }: ProjectType) =>
    openModal({
      title: t('priceChange.cancelPriceChangeProjectType', { project_type: translated_key, property_alias: property.alias }),
      description: t('myCustomersScreen.areYouSure'),
      buttons: [
        { label: capitalize(t('back')), action: closeModal, textProps: { color: 'gray' } },
        { label: capitalize(t('cancel')), action: () => cancelPriceChangeRequest(requestId), textProps: { color: 'main' } },
      ],
      close: closeModal,
    });
}
