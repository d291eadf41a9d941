import { updateHasInstantPayoutsNews } from '../reducers/payment';
import { useAppDispatch, useAppSelector } from '../reducers/store';

/** Tells that the cleaner is paid at once from now on, until they have closed it on one of the screens. */
export function useInstantPayoutsNews() {
  const dispatch = useAppDispatch();
  return {
    isVisible: useAppSelector((state) => state.payment.hasInstantPayoutsNews),
    onClose: () => void dispatch(updateHasInstantPayoutsNews(false)),
  };
}
