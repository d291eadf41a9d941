import type { ContractorState } from '../reducers/contractor';
import { type AppThunk, useAppDispatch } from '../reducers/store';
import { useMountEffect } from './useMountEffect';

/**
 * For a form that also sends what nobody has touched, which may change on another device: loads the cleaner's record as it opens.
 * Gives the way to load it once more before the form is sent.
 */
export function useRecordOnOpen(load: () => AppThunk<unknown>): () => Promise<ContractorState> {
  const dispatch = useAppDispatch();
  useMountEffect(() => {
    dispatch(load());
  });
  return async () => {
    await dispatch(load());
    return dispatch(async (_, getState) => getState().contractor);
  };
}
