import type { TemplateOption } from '../../../services/instantBids';
import type { Translate } from '../../../utils/translation';

/** Returns e.g. "2 Bedrooms with 1 Bathroom". The plural forms only depend on the number of bedrooms. */
export function generateTemplateTitle(t: Translate, { bedrooms, bathrooms }: Pick<TemplateOption, 'bedrooms' | 'bathrooms'>): string {
  if (bedrooms === 0) return t('instantBidsFees.propertySet1.title', { count: bathrooms });
  const set = bedrooms === 1 ? 'propertySet2' : bedrooms === 2 ? 'propertySet3' : 'propertySet4';
  return t(`instantBidsFees.${set}.title`, { count1: bedrooms, count2: bathrooms });
}
