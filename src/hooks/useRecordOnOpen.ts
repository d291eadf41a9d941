import { useRef } from 'react';
import type { ContractorState } from '../reducers/contractor';
import { type AppThunk, useAppDispatch } from '../reducers/store';
import { useMountEffect } from './useMountEffect';

/**
 * For a form that also sends what nobody has touched, which may have changed on another device: loads the cleaner's record as it opens.
 * Gives the way to wait for that.
 */
export function useRecordOnOpen(load: () => AppThunk<unknown>): () => Promise<ContractorState> {
  const dispatch = useAppDispatch();
  const loading = useRef<Promise<unknown>>(undefined);
  useMountEffect(() => {
    loading.current = dispatch(load());
  });
  return async () => {
    await loading.current;
    return dispatch(async (_, getState) => getState().contractor);
  };
}
