import type { Amount } from '../../../../services/instantBids';
import { BID_TYPES, type BidType, DEFAULT_DISTANCE, DEFAULT_HOURS_WORKED, FEE } from '../steps';
import type { AdditionalFeesValues, Template } from '../wizard';

type Settings = { template: Pick<Template, 'beds' | 'bathrooms' | 'amount'>; additionalFees: AdditionalFeesValues; bidType: BidType };

/**
 * Returns the bid for an example property: a standard one, or a larger one that is farther away. All its beds and bathrooms are charged as
 * extra ones.
 */
export function exampleOf({ template, additionalFees, bidType }: Settings, isLarger = false) {
  const isPerProject = bidType === BID_TYPES.PER_PROJECT;
  const extra = isLarger ? 1 : 0;
  const beds = template.beds + extra;
  const bathrooms = template.bathrooms + extra;
  const distance = DEFAULT_DISTANCE * (isLarger ? 5 : 1);
  const times = (count: number, fee: Amount) => count * Number(fee);

  const parts = {
    cleaning: times(isPerProject ? 1 : DEFAULT_HOURS_WORKED, template.amount),
    beds: isPerProject ? times(beds, additionalFees.feePerExtraBed) : 0,
    bathrooms: isPerProject ? times(bathrooms, additionalFees.feePreExtraBathroom) : 0,
    distance: times(distance, additionalFees.feePerExtraDistanceUnit),
  };
  const bid = Object.values(parts).reduce((sum, part) => sum + part);
  return { isPerProject, beds, bathrooms, distance, parts, received: bid * (1 - FEE) };
}
