import { refreshAccountSuspension } from '../actions/suspension';
import { useAppDispatch, useAppSelector } from '../reducers/store';

/** How far the call is that lifts the cleaner's suspension: null while that isn't known, or without a suspension. */
export function useAccountSuspension() {
  const dispatch = useAppDispatch();
  const status = useAppSelector((state) => state.contractor.suspensionInfo.status);
  return {
    currentAccountSuspension: status ?? null,
    /** Ends once the store knows, also when nothing could be learnt. */
    getInfosAccountSuspension: () => dispatch(refreshAccountSuspension()),
  };
}
