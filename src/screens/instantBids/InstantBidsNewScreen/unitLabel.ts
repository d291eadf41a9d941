import type { TemplateOption } from '../../../services/instantBids';
import type { Translate } from '../../../utils/translation';

/** "3 Bedrooms with 2 Bathrooms"; a studio counts as having one bathroom. */
export function unitLabel(t: Translate, { bedrooms, bathrooms }: Pick<TemplateOption, 'bedrooms' | 'bathrooms'>): string {
  const set = bedrooms === 0 ? 1 : bedrooms === 1 ? 2 : bathrooms <= 1 ? 3 : 4;
  return t(`instantBidsFees.propertySet${set}.title`, { count: bedrooms || 1, count1: bedrooms, count2: bathrooms });
}
