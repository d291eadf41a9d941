import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { fetchSchedule } from '../../../actions/payments';
import { useAppState } from '../../../hooks/useAppState';
import { useMountEffect } from '../../../hooks/useMountEffect';
import { useAppDispatch, useAppSelector } from '../../../reducers/store';

/** The payouts to come whose account is named as the search says. */
export function useSchedule(search: string) {
  const navigation = useNavigation();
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
  // As the history does.
  useAppState({
    onAppStateActive: () => {
      if (state !== 'loading' && navigation.isFocused()) load();
    },
  });

  const key = search.replace(/\s+/g, ' ').trim().toLowerCase();
  return {
    schedule,
    rows: key ? schedule.filter(({ destination }) => destination?.toLowerCase().includes(key)) : schedule,
    isSearched: key !== '',
    isLoading: state === 'loading',
    hasFailed: state === 'failed',
    refresh: load,
    reload,
  };
}
