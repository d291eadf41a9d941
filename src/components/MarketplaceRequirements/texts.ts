import type { MissingRequirement } from '../../services/contractor';
import { nameRequirements } from '../../utils/requirements/cantBid';
import type { Translate } from '../../utils/translation';

const group = 'marketplaceFlow.bidding.missingRequirements';

export type RequirementTexts = {
  description: string;
  /** Absent where the cleaner can only wait. */
  buttonLabel?: string;
};

/** What there is to say of several missing requirements. */
export const textsOfSeveral = (t: Translate, missing: readonly MissingRequirement[]): RequirementTexts => ({
  description: t(`${group}.toBidOnOffers`, { requirements: nameRequirements(t, missing) }),
  buttonLabel: t(`${group}.viewDetails`),
});

/** What there is to say of a single one in its status; nothing when the app has no words for that. */
export function textsOfOne(t: Translate, record: MissingRequirement, phoneNumber: string): RequirementTexts | undefined {
  const key = `${group}.onlyOneMissing.${record.requirement}.${record.status}`;
  const texts = t<Partial<RequirementTexts> | string>(key, { locale: 'en' });
  if (typeof texts === 'string') return undefined;
  const { expiration_date, time, name } = record;
  return {
    description: t(`${key}.description`, { expiration_date, time, name, phoneNumber }),
    buttonLabel: texts.buttonLabel && t(`${key}.buttonLabel`),
  };
}
