import { useState } from 'react';
import { loadInstantPayouts } from '../actions/payments';
import { useAppDispatch } from '../reducers/store';
import {
  type AdditionalAccountMissingRequirements,
  fetchAdditionalAccountMissingRequirements,
  fetchIsCountrySupportedByStripe,
  fetchMissingRequirements,
  type InstantPayoutsData,
  type MissingRequirements,
} from '../services/payoutAccount';
import { newestWins } from '../utils/latest';
import { logError } from '../utils/logError';
import { useOnFocus } from './useOnFocus';

type LoadName =
  'getMissingRequirements' | 'getAdditionalAccountMissingRequirements' | 'getIsCountrySupportedByStripe' | 'getInstantPayoutsData';

type Options = {
  /** What is read whenever the screen comes to the front. */
  refetchOnFocusOptions?: readonly LoadName[];
};

/** How the cleaner's payout account stands, for one screen. Nothing is read before the screen asks; what couldn't be read is null. */
export function usePaymentAccount({ refetchOnFocusOptions = [] }: Options = {}) {
  const dispatch = useAppDispatch();
  const missing = useLoaded<MissingRequirements>(fetchMissingRequirements, { accountType: null, hasMissingFutureRequirements: false });
  const additional = useLoaded<AdditionalAccountMissingRequirements>(fetchAdditionalAccountMissingRequirements, {
    hasMissingFutureRequirements: false,
  });
  const country = useLoaded<boolean>(fetchIsCountrySupportedByStripe, true);
  const instantPayouts = useLoaded<InstantPayoutsData>(() => dispatch(loadInstantPayouts()), {
    hasInstantPayoutsEnabled: false,
    isEligibleForInstantPayouts: false,
    defaultPayoutAccountInstantEligible: true,
    openInstantPayoutEnabledDialog: false,
  });

  const loads = {
    getMissingRequirements: missing.load,
    getAdditionalAccountMissingRequirements: additional.load,
    getIsCountrySupportedByStripe: country.load,
    getInstantPayoutsData: instantPayouts.load,
  } satisfies Record<LoadName, () => Promise<void>>;

  useOnFocus(() => {
    for (const name of refetchOnFocusOptions) loads[name]();
  });

  return {
    ...loads,
    fetchAccountData: async () => {
      await Promise.all(Object.values(loads).map((load) => load()));
    },
    missingRequirements: missing.value,
    additionalAccountMissingRequirements: additional.value,
    isCountrySupportedByStripe: country.value,
    instantPayoutsData: instantPayouts.value,
    isLoading: missing.isLoading || country.isLoading || instantPayouts.isLoading,
    loadingAdditionalRequirements: additional.isLoading,
  };
}

/** A value that can be read again at any time: the newest reading counts. */
function useLoaded<Value>(fetch: () => Promise<Value | undefined>, initial: Value) {
  const [value, setValue] = useState<Value | null>(initial);
  const [underWay, setUnderWay] = useState(0);
  const [startLoad] = useState(newestWins);

  const load = async (): Promise<void> => {
    const isNewest = startLoad();
    setUnderWay((count) => count + 1);
    const loaded = (await fetch().catch(logError)) ?? null;
    if (isNewest()) setValue(loaded);
    setUnderWay((count) => count - 1);
  };
  return { value, isLoading: underWay > 0, load };
}
