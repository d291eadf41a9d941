import type { InventoryItem, StoredMedia } from '../../../src/services/job';
import { problems } from './problems';
import { projects } from './projects';
import { properties } from './properties';
import type { ChecklistItem } from './work';

const types = [
  [1, 'cleaning', 'Cleaning'],
  [2, 'maintenance', 'Maintenance'],
  [3, 'inspection', 'Inspection'],
  [4, 'pool_cleaning', 'Pool Cleaning'],
  [5, 'linen_delivery', 'Linen Delivery'],
  [6, 'trash_pickup', 'Trash Pickup'],
  [7, 'welcoming', 'Check-in / Welcoming'],
  [8, 'checkout', 'Checkout / Departure'],
  [9, 'tip', 'Tip'],
] as const;

export const projectsWorld = () => ({
  projectTypes: types.map(([id, key, translated_key]) => ({ id, key: key as string, translated_key: translated_key as string })),
  properties: properties(),
  projects: projects(),
  problems: problems(),
  /** By project id. Filled when first loaded. */
  checklists: {} as Record<string, ChecklistItem[]>,
  inventories: {} as Record<string, InventoryItem[]>,
  /** By assignment id. Filled when first loaded. */
  photos: {} as Record<string, StoredMedia[]>,
  /** Rotamint, the sibling scheduling app. It has its own accounts and tokens. */
  rotamint: {
    userId: 9107,
    accessToken: 'sandbox-crew',
    companyName: "Maria's Cleaning",
    employees: [
      { id: 1, first_name: 'Ana', last_name: 'Lopez', photo: 'people/1008.png' },
      { id: 2, first_name: 'Ben', last_name: 'Okafor', photo: null },
      { id: 3, first_name: 'Chloé', last_name: 'Dubois', photo: 'people/2303.png' },
      { id: 4, first_name: 'Dmitri', last_name: 'Ivanov', photo: null },
      { id: 5, first_name: 'Eun-ji', last_name: 'Park', photo: 'people/2305.png' },
      { id: 6, first_name: 'Fatima', last_name: '', photo: null },
    ],
    crews: [
      { id: 11, name: 'Beach crew', members: [1, 2, 3] },
      { id: 12, name: 'Pool crew', members: [3, 4] },
    ],
    /** Employee ids by assignment id. */
    assignees: {} as Record<string, number[]>,
  },
});
