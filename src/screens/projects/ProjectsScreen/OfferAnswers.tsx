import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { acceptProjectOffer, rejectProjectOffer } from '../../../actions/projects';
import { Loader } from '../../../components/Loader';
import { ConfirmOfferModals } from '../../../components/modals/ConfirmOfferModals';
import { useT } from '../../../hooks/useT';
import { useAppDispatch } from '../../../reducers/store';
import { deviceEvents } from '../../../utils/deviceEvents';
import { showSnackbar } from '../../../utils/snackbar';

type OfferAnswersProps = {
  /** Reloads the tab after a failed acceptance, because the server may have processed it although the response was lost. */
  onAcceptFailed: () => void;
};

/** Lets the cleaner answer the offers in a tab. Asks for a confirmation, shows a loader and then the result. */
export function OfferAnswers({ onAcceptFailed }: OfferAnswersProps) {
  const t = useT();
  const dispatch = useAppDispatch();
  const [isAnswering, setIsAnswering] = useState(false);

  const acceptOffer = async (projectOfferId: number) => {
    setIsAnswering(true);
    try {
      await dispatch(acceptProjectOffer(projectOfferId));
      showSnackbar({ type: 'success', message: t('youAcceptedTheOffer') });
    } catch (error) {
      showSnackbar({ message: typeof error === 'string' ? error : t('generalError') });
      onAcceptFailed();
    }
    setIsAnswering(false);
  };

  const rejectOffer = async (projectOfferId: number) => {
    setIsAnswering(true);
    try {
      await dispatch(rejectProjectOffer(projectOfferId));
      showSnackbar({ type: 'info', message: t('youRejectedTheOffer') });
    } catch {
      showSnackbar({ message: t('generalError') });
      deviceEvents.emit('ProjectsChanged');
    }
    setIsAnswering(false);
  };

  return (
    <>
      <ConfirmOfferModals acceptOffer={acceptOffer} rejectOffer={rejectOffer} />
      {isAnswering && (
        <View style={StyleSheet.absoluteFill}>
          <Loader />
        </View>
      )}
    </>
  );
}
