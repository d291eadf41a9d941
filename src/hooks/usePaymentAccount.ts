/*
 * Holds four payout values that load independently, so that one failure leaves the other three
 * usable. `usePart` wraps each request in `useLoaded` and turns a missing or failed value into
 * null. The screen starts loads by name, all at once through `fetchAccountData`, or on focus for
 * the names it passes in.
 */
import { loadInstantPayouts } from '../actions/payments';
import { useAppDispatch } from '../reducers/store';
import type { ErrorHandling } from '../services/http';
import {
  type AdditionalAccountMissingRequirements,
  fetchAdditionalAccountMissingRequirements,
  fetchIsCountrySupportedByStripe,
  fetchMissingRequirements,
  type InstantPayoutsData,
  type MissingRequirements,
} from '../services/payoutAccount';
import { useLoaded } from './useLoaded';
import { useOnFocus } from './useOnFocus';

type LoadName =
  'getMissingRequirements' | 'getAdditionalAccountMissingRequirements' | 'getIsCountrySupportedByStripe' | 'getInstantPayoutsData';

type Options = {
  /** Functions to call whenever the screen gets the focus. */
  refetchOnFocusOptions?: readonly LoadName[];
};

/** Loads the state of the cleaner's payout account when the screen asks for it. Values that couldn't be loaded are null. */
export function usePaymentAccount({ refetchOnFocusOptions = [] }: Options = {}) {
  const dispatch = useAppDispatch();
  const missing = usePart<MissingRequirements>(fetchMissingRequirements, { accountType: null, hasMissingFutureRequirements: false });
  const additional = usePart<AdditionalAccountMissingRequirements>(fetchAdditionalAccountMissingRequirements, {
    hasMissingFutureRequirements: false,
  });
  // Counts as supported until the answer arrives. Callers must tell three results apart: true,
  // false, and null after a failure.
  const country = usePart<boolean>(fetchIsCountrySupportedByStripe, true);
  // Passes `config` on like the other three, because a quiet load reaches the request only through
  // it.
  const instantPayouts = usePart<InstantPayoutsData>((config) => dispatch(loadInstantPayouts(config)), {
    hasInstantPayoutsEnabled: false,
    isEligibleForInstantPayouts: false,
    defaultPayoutAccountInstantEligible: true,
    openInstantPayoutEnabledDialog: false,
  });

  // `satisfies` makes the compiler demand a loader for each `LoadName`, which the lookup on focus
  // relies on.
  const loads = {
    getMissingRequirements: missing.load,
    getAdditionalAccountMissingRequirements: additional.load,
    getIsCountrySupportedByStripe: country.load,
    getInstantPayoutsData: instantPayouts.load,
  } satisfies Record<LoadName, () => Promise<void>>;

  // The loads start side by side and nothing waits for them. With the default empty list, focus
  // requests nothing.
  useOnFocus(() => {
    for (const name of refetchOnFocusOptions) loads[name]();
  });

  return {
    ...loads,
    // Requests all four parts, whatever `refetchOnFocusOptions` says, and resolves after the
    // slowest.
    fetchAccountData: async ({ isQuiet = false } = {}) => {
      const parts = [missing, additional, country, instantPayouts];
      await Promise.all(parts.map(({ load, loadQuietly }) => (isQuiet ? loadQuietly() : load())));
    },
    missingRequirements: missing.value,
    additionalAccountMissingRequirements: additional.value,
    isCountrySupportedByStripe: country.value,
    instantPayoutsData: instantPayouts.value,
    isLoading: missing.isLoading || country.isLoading || instantPayouts.isLoading,
    loadingAdditionalRequirements: additional.isLoading,
  };
}

/** The value is null if the request fails or the server sends none. */
function usePart<Value>(fetch: (config?: ErrorHandling) => Promise<Value | undefined>, initial: Value) {
  const { value, hasFailed, ...loaded } = useLoaded<Value | null>(async (config) => (await fetch(config)) ?? null, initial);
  // A failure hides whatever value `useLoaded` still holds. `??` keeps a loaded `false`, so an
  // unsupported country doesn't turn into null.
  return { ...loaded, value: hasFailed ? null : (value ?? null) };
}
