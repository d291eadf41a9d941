import type { ContractorState } from '../reducers/contractor';
import { type AppThunk, useAppDispatch } from '../reducers/store';
import { useMountEffect } from './useMountEffect';

/**
 * Loads the cleaner's record when a form opens that also submits unchanged fields, because another device may have changed them. Returns a
 * function that loads the record again before the form is submitted.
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
