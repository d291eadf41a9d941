import { marketplaceScreenTestIds as ids } from '../../../../utils/marketplaceTestIds';

/** Returns the test ids of a card and its parts. Cards outside a list have none. */
export function cardTestIds(index?: number, base = ids.OFFER_CARD) {
  const card = index === undefined ? undefined : `${base}-${index}`;
  return { card, part: (name: string) => card && `${card}-${name}` };
}
