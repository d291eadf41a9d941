import type { TemplateOption } from '../../../services/instantBids';
import type { Translate } from '../../../utils/translation';

/** Returns e.g. "3 Bedrooms with 2 Bathrooms". A studio is shown with one bathroom. */
export function unitLabel(t: Translate, { bedrooms, bathrooms }: Pick<TemplateOption, 'bedrooms' | 'bathrooms'>): string {
  const set = bedrooms === 0 ? 1 : bedrooms === 1 ? 2 : bathrooms <= 1 ? 3 : 4;
  return t(`instantBidsFees.propertySet${set}.title`, { count: bedrooms || 1, count1: bedrooms, count2: bathrooms });
}
