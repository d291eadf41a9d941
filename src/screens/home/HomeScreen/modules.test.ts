import type { HomeOffer } from '../../../services/home';
import { MODULES_ORDER, modulesFor } from './modules';

const offers = [{ id: 1 }] as HomeOffer[];

test.each<[string, boolean, boolean, HomeOffer[] | undefined, keyof typeof MODULES_ORDER]>([
  ["a cleaner who can't see the marketplace", false, true, offers, 'FULL_TIME'],
  ['a marketplace cleaner without offers', true, true, [], 'MARKETPLACE'],
  ['a non-marketplace cleaner with offers', true, false, offers, 'NON_MARKETPLACE'],
  ['a non-marketplace cleaner without offers', true, false, [], 'NON_MARKETPLACE_NO_OFFERS'],
  ['a non-marketplace cleaner before the offers load', true, false, undefined, 'MARKETPLACE'],
])('the cards match %s', (_, isMarketplaceVisible, isMarketplaceCleaner, requests, order) =>
  expect(modulesFor({ isMarketplaceVisible, isMarketplaceCleaner }, requests)).toBe(MODULES_ORDER[order]),
);
