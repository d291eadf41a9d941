import { useState } from 'react';
import { setCleanerProfile } from '../../../actions/profile';
import { useMountEffect } from '../../../hooks/useMountEffect';
import { useAppDispatch, useAppSelector } from '../../../reducers/store';

/** The home screen has loaded the cleaner's score; where that has failed it is loaded here. */
export function useScore() {
  const dispatch = useAppDispatch();
  const isKnown = useAppSelector(({ cleanerProfile }) => Boolean(cleanerProfile.scoreState));
  const [status, setStatus] = useState<'loading' | 'loaded' | 'failed'>('loading');

  const loadScore = async () => {
    setStatus('loading');
    setStatus((await dispatch(setCleanerProfile())) ? 'loaded' : 'failed');
  };
  useMountEffect(() => {
    if (!isKnown) loadScore();
  });

  return { scoreStatus: isKnown ? 'loaded' : status, loadScore };
}
