import { updateHasInstantPayoutsNews } from '../reducers/payment';
import { useAppDispatch, useAppSelector } from '../reducers/store';

/** Announces that the cleaner now gets instant payouts. Closing the message on one screen closes it on all. */
export function useInstantPayoutsNews() {
  const dispatch = useAppDispatch();
  return {
    isVisible: useAppSelector((state) => state.payment.hasInstantPayoutsNews),
    onClose: () => void dispatch(updateHasInstantPayoutsNews(false)),
  };
}
