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
  /** Loads the tab again after a failed acceptance: the server may have taken it, and only its response got lost. */
  onAcceptFailed: () => void;
};

/** Lets the cards of a tab be answered: asks, covers the tab while the answer is on its way, and says what has come of it. */
export function OfferAnswers({ onAcceptFailed }: OfferAnswersProps) {
  const t = useT();
  const dispatch = useAppDispatch();
  const [isAnswering, setIsAnswering] = useState(false);

  const acceptOffer = async (projectOfferId: number) => {
    setIsAnswering(true);
    try {
      await dispatch(acceptProjectOffer(projectOfferId));
      showSnackbar({ type: 'success', message: t('youAcceptedTheOffer') });
    } catch (refusal) {
      showSnackbar({ message: typeof refusal === 'string' ? refusal : t('generalError') });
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
