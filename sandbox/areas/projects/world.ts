/*
 * Builds the part of the world that concerns projects: initial data from the other modules, and
 * empty records that fill up as projects are loaded. Each call makes new records, so a world that
 * is created again doesn't inherit earlier checklists or photos. The crews' `members` are ids from
 * `employees`, and an employee can be in several crews, as 3 is.
 */
import type { InventoryItem, StoredMedia } from '../../../src/services/job';
import { PROJECT_TYPE_ID, projectTypeNameOf } from '../../../src/utils/projectTypes';
import { text } from '../../language';
import { problems } from './problems';
import { projects } from './projects';
import { properties } from './properties';
import type { ChecklistItem } from './work';

export const projectsWorld = () => ({
  projectTypes: Object.entries(PROJECT_TYPE_ID).map(([key, id]) => ({
    id,
    key,
    // A getter, because the name depends on the language of the request being answered. Copying
    // the entry with a spread would fix the name in the language of that moment.
    get translated_key() {
      return projectTypeNameOf(id, text) ?? key;
    },
  })),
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
      { id: 3, first_name: 'Chloé', last_name: 'Dubois', photo: 'people/1010.png' },
      { id: 4, first_name: 'Dmitri', last_name: 'Ivanov', photo: null },
      { id: 5, first_name: 'Eun-ji', last_name: 'Park', photo: 'people/1012.png' },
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
