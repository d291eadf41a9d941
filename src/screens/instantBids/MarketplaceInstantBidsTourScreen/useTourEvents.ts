import { useState } from 'react';
import { useMountEffect } from '../../../hooks/useMountEffect';
import { storage } from '../../../platform/storage';
import { useAppSelector } from '../../../reducers/store';
import { track } from '../../../services/analytics';
import { logError } from '../../../utils/logError';
import { eventOf, type Moment } from './events';

/** Tracks a visit to the tour. All events of one visit agree on whether it's the first on this device. */
export function useTourEvents(isEligible: boolean, isEnabled: boolean) {
  const contractorId = useAppSelector((state) => state.contractor.id);
  const key = `brindlecove_customer:first_time_onboarding_${contractorId}`;
  const [hasVisited] = useState(() => storage.getItem(key).catch(logError));

  const triggerMixPanelEvent = (moment: Moment) =>
    hasVisited.then((visited) => track(eventOf(moment, { isEligible, isEnabled, isFirstTime: !visited })));

  useMountEffect(() => {
    triggerMixPanelEvent('startEvents');
    return () => {
      triggerMixPanelEvent('finishEvents').then(() => storage.setItem(key, 'true').catch(logError));
    };
  });

  return triggerMixPanelEvent;
}
