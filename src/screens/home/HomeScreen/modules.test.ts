import type { HomeOffer } from '../../../services/home';
import { MODULES_ORDER, modulesFor } from './modules';

const offers = [{ id: 1 }] as HomeOffer[];

test.each<[string, boolean, boolean, HomeOffer[] | undefined, keyof typeof MODULES_ORDER]>([
  ['who doesn’t see the marketplace', false, true, offers, 'FULL_TIME'],
  ['a marketplace cleaner without offers', true, true, [], 'MARKETPLACE'],
  ['one outside with offers', true, false, offers, 'NON_MARKETPLACE'],
  ['one outside without', true, false, [], 'NON_MARKETPLACE_NO_OFFERS'],
  ['one outside of whose offers nothing is known', true, false, undefined, 'MARKETPLACE'],
])('%s', (_, isMarketplaceVisible, isMarketplaceCleaner, requests, order) =>
  expect(modulesFor({ isMarketplaceVisible, isMarketplaceCleaner }, requests)).toBe(MODULES_ORDER[order]),
);
