import type { HomeOffer } from '../../../services/home';

export const HOME_MODULES = {
  OFFERS_CARD: 'offersCard',
  PROJECTS_CARD: 'projectsCard',
  MESSAGES: 'messages',
  PAYOUTS: 'payouts',
  NOTIFICATIONS: 'notifications',
  FIND_NEW_CUSTOMERS: 'findNewCustomers',
  INVITE_CUSTOMERS: 'inviteCustomers',
  MARKETPLACE_PROFILE: 'marketplaceProfile',
  ROTAMINT_BANNER: 'rotamintBanner',
} as const;

export type HomeModule = (typeof HOME_MODULES)[keyof typeof HOME_MODULES];

const {
  OFFERS_CARD,
  PROJECTS_CARD,
  MESSAGES,
  PAYOUTS,
  NOTIFICATIONS,
  FIND_NEW_CUSTOMERS,
  INVITE_CUSTOMERS,
  MARKETPLACE_PROFILE,
  ROTAMINT_BANNER,
} = HOME_MODULES;

/** Order of the cards from top to bottom, by type of cleaner. */
export const MODULES_ORDER = {
  MARKETPLACE: [OFFERS_CARD, PROJECTS_CARD, MARKETPLACE_PROFILE, MESSAGES, PAYOUTS, ROTAMINT_BANNER, NOTIFICATIONS, INVITE_CUSTOMERS],
  NON_MARKETPLACE: [OFFERS_CARD, PROJECTS_CARD, MESSAGES, PAYOUTS, ROTAMINT_BANNER, NOTIFICATIONS, FIND_NEW_CUSTOMERS, INVITE_CUSTOMERS],
  NON_MARKETPLACE_NO_OFFERS: [PROJECTS_CARD, MESSAGES, PAYOUTS, ROTAMINT_BANNER, NOTIFICATIONS, FIND_NEW_CUSTOMERS, INVITE_CUSTOMERS],
  FULL_TIME: [PROJECTS_CARD, MESSAGES, PAYOUTS, ROTAMINT_BANNER, NOTIFICATIONS, INVITE_CUSTOMERS],
} satisfies Record<string, readonly HomeModule[]>;

type Cleaner = { isMarketplaceVisible: boolean; isMarketplaceCleaner: boolean };

/** Returns the cards for a cleaner. `offers` is only an empty list if the server has none, and undefined before the first load. */
export function modulesFor({ isMarketplaceVisible, isMarketplaceCleaner }: Cleaner, offers?: HomeOffer[] | null): readonly HomeModule[] {
  if (!isMarketplaceVisible) return MODULES_ORDER.FULL_TIME;
  if (isMarketplaceCleaner || !offers) return MODULES_ORDER.MARKETPLACE;
  return offers.length > 0 ? MODULES_ORDER.NON_MARKETPLACE : MODULES_ORDER.NON_MARKETPLACE_NO_OFFERS;
}
