/*
 * Translates between the ids and keys of project types, and finds a name and icon for each key.
 * The id table is the source: its inverse is computed from it, and `projectTypeNameOf` goes from
 * id to key to name. The look table also covers payments that aren't project types, such as
 * bonuses.
 */
import type { GlyphName } from '@brcv/brindlecove-shared-react/Icon';
import { type Translate, t } from './translation';

export const PROJECT_TYPES = {
  cleaning: 'cleaning',
  maintenance: 'maintenance',
  inspection: 'inspection',
  poolCleaning: 'pool_cleaning',
  linenDelivery: 'linen_delivery',
  trashPickup: 'trash_pickup',
  welcoming: 'welcoming',
  checkout: 'checkout',
  tip: 'tip',
} as const;

type ProjectTypeKey = (typeof PROJECT_TYPES)[keyof typeof PROJECT_TYPES];

/**
 * The key type demands an id for each project type. Ids must stay unique, or the inverse table
 * below would keep only the last key.
 */
export const PROJECT_TYPE_ID: Readonly<Record<ProjectTypeKey, number>> = {
  cleaning: 1,
  maintenance: 2,
  inspection: 3,
  pool_cleaning: 4,
  linen_delivery: 5,
  trash_pickup: 6,
  welcoming: 7,
  checkout: 8,
  tip: 9,
};

export const PROJECT_TYPE_ID_TO_KEY: Readonly<Record<number, string>> = Object.fromEntries(
  Object.entries(PROJECT_TYPE_ID).map(([key, id]) => [id, key]),
);

/**
 * Without a `name`, `getProjectTypeName` returns `undefined`; `checkout` is such a case.
 */
type Look = { name?: string; icon: GlyphName };

/** Names and icons of the project types and of other payments. */
const looks: Readonly<Record<string, Look>> = {
  cleaning: { name: 'projectTypes.cleaning', icon: 'pen-ruler' },
  maintenance: { name: 'projectTypes.maintenance', icon: 'screwdriver-wrench' },
  inspection: { name: 'projectTypes.inspection', icon: 'clipboard-check' },
  pool_cleaning: { name: 'projectTypes.poolCleaning', icon: 'water-ladder' },
  linen_delivery: { name: 'projectTypes.linenDelivery', icon: 'washing-machine' },
  trash_pickup: { name: 'projectTypes.trashPickup', icon: 'trash-can' },
  welcoming: { name: 'projectTypes.welcoming', icon: 'key' },
  checkout: { icon: 'house-person-leave' },
  tip: { name: 'projectTypes.tip', icon: 'coin' },
  bonus: { name: 'projectTypes.bonus', icon: 'sack-dollar' },
  reimbursement: { name: 'reimbursementStatus.reimbursement', icon: 'pump-soap' },
};

/**
 * An unknown key gets the icon of a cleaning but no name.
 */
const lookOf = (key: string): Look => (Object.hasOwn(looks, key) && looks[key]) || { icon: 'pen-ruler' };

/** Components must pass the `t` of `useT`, so that the name follows the language. */
export function getProjectTypeName(key: string, translate: Translate = t) {
  const { name } = lookOf(key);
  return name && translate(name);
}

export const getProjectTypeIconName = (key: string) => lookOf(key).icon;

/** Returns the name of the type with this id. Without an id, the project is a cleaning. */
export function projectTypeNameOf(id: number | undefined, translate: Translate) {
  // Handled first, because the look of a checkout has no name and the next line would return
  // `undefined`.
  if (id === PROJECT_TYPE_ID.checkout) return translate('projectTypes.checkout');
  // A missing id becomes 1 and thus "cleaning"; an id outside the table, such as 42, also ends as
  // "cleaning".
  return getProjectTypeName(PROJECT_TYPE_ID_TO_KEY[id ?? PROJECT_TYPE_ID.cleaning] ?? PROJECT_TYPES.cleaning, translate);
}
