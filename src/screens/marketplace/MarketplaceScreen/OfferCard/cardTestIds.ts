import { marketplaceScreenTestIds as ids } from '../../../../utils/marketplaceTestIds';

/** The ids of one card and of its parts; none outside a list. */
export function cardTestIds(index?: number, base = ids.OFFER_CARD) {
  const card = index === undefined ? undefined : `${base}-${index}`;
  return { card, part: (name: string) => card && `${card}-${name}` };
}
