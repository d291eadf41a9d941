import { refreshAccountSuspension } from '../actions/suspension';
import { useAppDispatch, useAppSelector } from '../reducers/store';

/** Returns the status of the phone call that lifts the cleaner's suspension. It is null if unknown or without a suspension. */
export function useAccountSuspension() {
  const dispatch = useAppDispatch();
  const status = useAppSelector((state) => state.contractor.suspensionInfo.status);
  return {
    currentAccountSuspension: status ?? null,
    /** Updates the status in the store. Never rejects: after a failure, the old status stays. */
    getInfosAccountSuspension: () => dispatch(refreshAccountSuspension()),
  };
}
