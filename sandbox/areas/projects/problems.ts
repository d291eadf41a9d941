/*
 * Builds the problems that the sandbox starts with, and the objects for newly reported ones.
 * `problem` fills in whatever a report leaves out, so the samples, the long test list and the
 * report route all get the same shape. The texts for date and time derive from `created_at` and
 * needn't be given.
 */
import type { ProblemApiModel } from '../../../src/services/problems';
import { clockOf, DAY, longDateOf, monthDayOf, utcText } from '../../times';
import { DEMO_CLEANER } from '../accounts';
import { on } from './project';

const zone = 'America/New_York';

export type Problem = ProblemApiModel & { property: { id: number } };

/**
 * Initials are the first letters of all words in the name, so three words give three letters. An
 * empty name gives an empty text, because `charAt` returns one instead of failing.
 */
export const reporterOf = (id: number, name: string) => ({
  id,
  name,
  has_profile_image: false,
  background_color: '#29C2AF',
  initials: name
    .split(' ')
    .map((word) => word.charAt(0))
    .join(''),
  image_full_url: null,
});

/**
 * The reporter of every problem that doesn't name one, as `problem` uses it for the default.
 */
const olivia = reporterOf(2301, 'Olivia Bennett');
const maria = reporterOf(DEMO_CLEANER, 'Maria Santos');

/**
 * These four have no sensible default, so a report must bring them. Everything else may be left
 * out.
 */
type Reported = Partial<ProblemApiModel> & Pick<Problem, 'id' | 'title' | 'property' | 'created_at'>;

/**
 * The given fields are spread last, so they win over the defaults. A field passed as undefined
 * would also replace its default, so leave it out instead.
 */
export function problem(fields: Reported): Problem {
  // The getters read this copy. Changing `created_at` on the finished object later wouldn't change
  // the texts.
  const created = fields.created_at;
  return {
    description: null,
    status: 'unresolved',
    is_inventory: false,
    // This and the getters below work out their text at each read. They are ordinary enumerable
    // properties, so JSON output includes them, and spreading a problem turns them into fixed
    // values.
    get created_at_date() {
      return longDateOf(created, zone);
    },
    get created_at_date_month_only() {
      return monthDayOf(created, zone);
    },
    get created_at_date_day_only() {
      return longDateOf(created, zone);
    },
    get created_at_time() {
      return clockOf(created, zone);
    },
    project: null,
    tags: null,
    reporter: olivia,
    color: '#FF3B30',
    users: null,
    ...fields,
  };
}

/**
 * Ids start at 9100 in each call, so they are unique within one problem but not between problems.
 * Without names the list is empty, as for every fifth problem of `manyProblems`, where `slice(4)`
 * leaves nothing of the four letters.
 */
const photos = (...names: string[]) => names.map((name, i) => ({ id: 9100 + i, type: 'image', value: `/pictures/${name}.png` }));

const loft = { id: 601, alias: 'Ocean View Loft' };
const cottage = { id: 602, alias: 'Pelican Cottage' };
/**
 * A function instead of a constant, so each call returns new objects. The routes edit problems in
 * place, and a shared list would carry those edits into the next world. The samples cover each
 * case of the lists: different states, with and without description or photos, and one from an
 * inventory.
 */
export const problems = () => [
  problem({
    id: 801,
    created_at: on(-2, '18:20'),
    status: 'assigned',
    property: loft,
    title: 'Dripping tap',
    description: 'In the small bathroom.',
  }),
  problem({
    id: 802,
    created_at: on(-7, '11:45'),
    property: loft,
    title: 'Balcony door sticks',
    description:
      'It has to be pulled up and then out, with both hands. Guests who don’t know this pull at the handle, which is loose by now. Please send somebody before the next guests arrive, or tell them how it works.',
    reporter: maria,
    project: { id: 4972 },
    tags: photos('Living-Room', 'Balcony', 'Balcony-Door', 'Door-Handle', 'Hinge'),
  }),
  problem({
    id: 803,
    created_at: on(-30, '09:10'),
    status: 'solved',
    property: loft,
    title: 'Broken lamp',
    description: 'Beside the sofa.',
  }),
  problem({ id: 804, created_at: on(-1, '10:35'), property: cottage, title: 'No hot water', description: 'Since this morning.' }),
  problem({ id: 805, created_at: on(-3, '16:05'), property: loft, title: 'Inventory', description: 'Dish soap', is_inventory: true }),
  problem({ id: 806, created_at: on(-12, '20:40'), property: loft, title: 'The bedroom window does not close', tags: photos('Window') }),
  problem({ id: 807, created_at: on(-19, '08:25'), status: 'solved', property: loft, title: 'Flickering light in the hall' }),
  problem({ id: 808, created_at: on(-26, '14:50'), property: loft, title: 'Loose tile on the balcony', description: 'Beside the door.' }),
];

/** Returns many older problems at one home, for tests of long lists: `sandbox.world.problems = manyProblems(300)`. */
export const manyProblems = (count: number): Problem[] =>
  Array.from({ length: count }, (_, i) =>
    problem({
      id: 5001 + i,
      created_at: utcText(Date.now() - (30 + i / 10) * DAY),
      property: loft,
      title: `Problem ${i + 1}`,
      tags: photos(...['A', 'B', 'C', 'D'].slice(i % 5)),
    }),
  );
