import { useState } from 'react';
import { fetchSchedule } from '../../../actions/payments';
import { useMountEffect } from '../../../hooks/useMountEffect';
import { useOnComeback } from '../../../hooks/useOnComeback';
import { useAppDispatch, useAppSelector } from '../../../reducers/store';

/** Loads the scheduled payouts. The search filters them by the name of the bank account. */
export function useSchedule(search: string) {
  const dispatch = useAppDispatch();
  const schedule = useAppSelector((state) => state.payment.payoutsSchedule);
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>('loading');

  const load = async () => setState((await dispatch(fetchSchedule())) ? 'loaded' : 'failed');
  const reload = () => {
    setState('loading');
    return load();
  };
  useMountEffect(() => {
    load();
  });
  useOnComeback(() => {
    if (state !== 'loading') load();
  });

  const query = search.replace(/\s+/g, ' ').trim().toLowerCase();
  return {
    schedule,
    rows: query ? schedule.filter(({ destination }) => destination?.toLowerCase().includes(query)) : schedule,
    query,
    isLoading: state === 'loading',
    hasFailed: state === 'failed',
    refresh: load,
    reload,
  };
}
