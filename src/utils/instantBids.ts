import { storage } from '../platform/storage';
import type { ContractorState } from '../reducers/contractorRecord';
import type { SizeBid } from '../services/instantBids';
import { ABTest, ABTestGroup } from './abTests';
import { logError } from './logError';
import type { RouteName, ScreenParams, ScreenRoute } from './navigation';

/** How fees are charged, in `InstantBidsStatus`. */
export const BID_TYPES = { FLAT: 'FLAT', HOURLY: 'HOURLY' } as const;

/** How fees are charged, in `InstantBidsSettings`. */
export const CHARGE_TYPES = { FLAT: 1, HOURLY: 2 } as const;

/** Suggested bids are shown as a range between these multiples. */
export const LOW_RANGE_MULTIPLIER = 0.9;
export const HIGH_RANGE_MULTIPLIER = 1.1;

/** One fee for each number of bedrooms, from 0 (a studio) to 10. */
export const initialBidsLists: readonly SizeBid[] = Array.from({ length: 11 }, (_, room_count) => ({
  room_count,
  amount: 0,
  status: 0,
  error: false,
}));

export const hasNewInstantBids = ({ abTestGroups }: Pick<ContractorState, 'abTestGroups'>) =>
  abTestGroups[ABTest.INSTANT_BIDS_V2] === ABTestGroup.VARIANT;

/** Returns whether automatic bids are allowed, and whether they are on. `instantBidsSettings` takes precedence; null there means no. */
export function instantBidsFlags(contractor: ContractorState) {
  const { is_eligible_for_instant_bids: isEligible, settings } =
    (hasNewInstantBids(contractor) ? contractor.instantBidsSettings : undefined) ?? {};
  const isEnabled = settings?.is_enabled;
  return {
    instantBidsEligible: isEligible === undefined ? contractor.canInstantBid : Boolean(isEligible),
    instantBidsEnabled: isEnabled === undefined ? contractor.areInstantBidsEnabled : Boolean(isEnabled),
  };
}

export const firstVisitKey = (contractorId: number | string) => `firstTimeInstantBids-${contractorId}`;
export const firstSaveKey = (contractorId: number | string) => `firstTimeSaveInstantBids-${contractorId}`;

/** Returns the screen for setting up automatic bids. It depends on the cleaner's test group, and on what they have seen on this device. */
export async function findInstantBidsScreen(contractor: ContractorState): Promise<[ScreenRoute, ScreenParams?]> {
  const inMarketplace = (screen: RouteName): ScreenRoute => ({ stack: 'MarketplaceStack', screen });
  if (!hasNewInstantBids(contractor)) return [inMarketplace('InstantBidsScreen')];

  const visited = firstVisitKey(contractor.id);
  const [hasVisited, hasSaved] = await Promise.all(
    [visited, firstSaveKey(contractor.id)].map((key) => storage.getItem(key).catch(logError)),
  );
  if (hasVisited && hasSaved) return [inMarketplace('InstantBidsNewScreen')];

  storage.setItem(visited, 'true').catch(logError);
  const flags = instantBidsFlags(contractor);
  return flags.instantBidsEnabled ? [inMarketplace('InstantBidsNewScreen')] : [inMarketplace('MarketplaceInstantBidsTourScreen'), flags];
}
