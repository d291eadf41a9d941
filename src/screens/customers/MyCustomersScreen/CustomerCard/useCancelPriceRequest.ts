import { deletePriceChangeRequest } from '../../../../actions/priceChangeRequests';
import { useGenericModal } from '../../../../hooks/useGenericModal';
import { useT } from '../../../../hooks/useT';
import { useAppDispatch } from '../../../../reducers/store';
import type { CustomerProperty } from '../../../../services/customers';
import type { ProjectType } from '../../../../services/projects';
import { capitalize } from '../../../../utils/wording';

/** Takes back what the cleaner has asked for, after a question. */
export function useCancelPriceRequest(property: CustomerProperty, reload: () => void) {
  const t = useT();
  const dispatch = useAppDispatch();
  const { openModal, closeModal } = useGenericModal();

  const cancelPriceChangeRequest = async (requestId: number) => {
    openModal({ loading: true });
    try {
      await dispatch(deletePriceChangeRequest(property.id, requestId));
    } catch {
      // The app-wide message has told of it; the request is still open.
      return closeModal();
    }
    openModal({
      icon: 'success',
      description: t('priceChange.priceChangeRequestCanceled'),
      buttons: [{ label: t('ok'), action: closeModal, textProps: { color: 'main' } }],
      close: closeModal,
    });
    reload();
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
