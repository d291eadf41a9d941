import type { MissingRequirement } from '../../services/contractor';
import { nameRequirements } from '../../utils/requirements/cantBid';
import type { Translate } from '../../utils/translation';

const group = 'marketplaceFlow.bidding.missingRequirements';

export type RequirementTexts = {
  description: string;
  /** Undefined if the cleaner can only wait. */
  buttonLabel?: string;
};

export const textsOfSeveral = (t: Translate, missing: readonly MissingRequirement[]): RequirementTexts => ({
  description: t(`${group}.toBidOnOffers`, { requirements: nameRequirements(t, missing) }),
  buttonLabel: t(`${group}.viewDetails`),
});

/** Returns the texts for a single missing requirement, or undefined if there are none for its status. */
export function textsOfOne(t: Translate, record: MissingRequirement, phoneNumber: string): RequirementTexts | undefined {
  const key = `${group}.onlyOneMissing.${record.requirement}.${record.status}`;
  // Only checks which texts exist. Other languages fall back to English.
  const texts = t<Partial<RequirementTexts> | string>(key, { locale: 'en' });
  if (typeof texts === 'string') return undefined;
  const { expiration_date, time, name } = record;
  return {
    description: t(`${key}.description`, { expiration_date, time, name, phoneNumber }),
    buttonLabel: texts.buttonLabel && t(`${key}.buttonLabel`),
  };
}
