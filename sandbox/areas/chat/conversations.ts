/*
 * Builds sample conversations between one cleaner, `MARIA`, and other people, and larger sets for
 * performance tests. Each is written as short lines that `conversation` turns into full messages,
 * from which it also derives the start, end and read times. It doesn't sort the lines, so callers
 * must pass them oldest first. The times written here count back from the present, while those of
 * `pastTalks` follow the completion of jobs in the world.
 */
import { at, MINUTE } from '../../times';
import type { World } from '../../world';
import { customerOf, nameOf } from '../customers';
import { propertyOf } from '../projects/event';
import type { Conversation } from './conversation';
import { MARIA, OLIVIA, photo, type Said, talks } from './talks';

const ANA = 1008;
const NOAH = 2302;
const AMELIA = 2303;
const YUKI = 2305;
const ISABELLA = 2306;
const CHLOE = 2308;

/**
 * `Said` supplies the author's user id, a text or an attachment, and whether the line answers the
 * one before it.
 */
type Line = [time: string, ...Said];

const minutesAgo = (minutes: number) => new Date(Date.now() - minutes * MINUTE).toISOString();
const inMiami = (daysAgo: number, clock: string) => at(-daysAgo, clock, 'America/New_York');

function conversation(
  id: string,
  other: number,
  lines: Line[],
  { unread = 0, ...fields }: Partial<Conversation> & { unread?: number } = {},
): Conversation {
  // Ids count from 1, so a reply at index 3 gets an id ending in `-4` and quotes the one ending in
  // `-3`. The first line can't be a reply, as nothing precedes it. `toISOString` gives all times
  // one format, because `unreadOf` compares them as strings.
  const messages = lines.map(([time, userId, said, isReply], index) => ({
    id: `${id}-${index + 1}`,
    userId,
    text: typeof said === 'string' ? said : '',
    at: new Date(time).toISOString(),
    attachments: typeof said === 'string' ? [] : [said],
    ...(isReply && { quotedId: `${id}-${index}` }),
    reactions: [],
  }));
  const start = messages[0]?.at ?? minutesAgo(0);
  const end = messages.at(-1)?.at ?? start;
  // `MARIA` has read up to the message before the unread ones. With `unread` at 2, `at(-3)` is the
  // third newest message, and the two after it count as unread if the other person wrote them. If
  // there are too few messages, the start is used. `fields` comes last and replaces whole values,
  // so `notes` isn't merged.
  return {
    id,
    members: [MARIA, other],
    createdAt: start,
    updatedAt: end,
    disabled: false,
    notes: {},
    messages,
    readAt: { [MARIA]: messages.at(-1 - unread)?.at ?? start, [other]: end },
    ...fields,
  };
}

/**
 * The record is stored under the user id, and `channelRecord` later spreads the notes, which makes
 * that id a field of the channel itself.
 */
const kind = (name: string, more = {}) => ({ [MARIA]: { 'contractor-type': name, ...more } });

/** Returns the messages on the days of Olivia's completed jobs, oldest first. */
function pastTalks(world: World): Line[] {
  const done = world.projects.filter(({ completedAt, propertyId }) => completedAt && propertyOf(world, { propertyId }).ownerId === OLIVIA);
  // Newest first, so `talks[0]` goes with the latest completed job. Jobs beyond the end of `talks`
  // add no lines.
  const ends = done.map(({ completedAt }) => Date.parse(completedAt ?? '')).sort((one, other) => other - one);
  const lines = ends.flatMap((end, i) => talks[i]?.map(([minutes, ...said]) => [end + minutes * MINUTE, ...said] as const) ?? []);
  // Lines of different jobs may overlap in time, so they are sorted together while their times are
  // still numbers. A reply has to come right after its question in this final order, because
  // `conversation` quotes by position.
  return lines.sort(([one], [other]) => one - other).map(([time, ...said]) => [new Date(time).toISOString(), ...said]);
}

/** Returns a conversation of each kind that the app distinguishes, newest first. */
export const pastConversations = (world: World): Conversation[] => [
  conversation(
    'olivia',
    OLIVIA,
    [
      ...pastTalks(world),
      [minutesAgo(45), OLIVIA, photo('Hall-Closet')],
      [minutesAgo(44), OLIVIA, 'The new towels have arrived! They are in the hall closet.'],
      [minutesAgo(31), MARIA, 'Found them! Where do the old ones go?', true],
      [minutesAgo(14), OLIVIA, 'In the laundry room, please.'],
      [minutesAgo(12), OLIVIA, 'Does the balcony door still stick?'],
    ],
    { unread: 2, notes: kind('non_marketplace_connection') },
  ),
  conversation(
    'chloe',
    CHLOE,
    [
      [minutesAgo(12 * 60), MARIA, 'I live ten minutes away and would love to look after your home.'],
      [minutesAgo(25), CHLOE, 'Do you bring your own supplies?'],
    ],
    { unread: 1, offerId: 9003, notes: kind('marketplace_connection') },
  ),
  conversation('isabella', ISABELLA, [[minutesAgo(38), ISABELLA, 'Do you also do deep cleans?']], {
    offerId: 9001,
    notes: kind('marketplace_cleaner'),
  }),
  conversation(
    'ana',
    ANA,
    [
      [inMiami(1, '18:05'), ANA, 'Hi Maria! Can I borrow your steam cleaner?'],
      [inMiami(1, '18:20'), MARIA, "Of course! I'll bring it tomorrow."],
    ],
    { notes: { ...kind('non_marketplace_connection'), [ANA]: { 'contractor-type': 'non_marketplace_connection' } } },
  ),
  conversation(
    'amelia',
    AMELIA,
    [
      [inMiami(11, '09:40'), AMELIA, "Welcome aboard, Maria! I'm so glad that you'll look after our home."],
      [inMiami(11, '09:52'), MARIA, 'Thank you, I look forward to it!'],
      [inMiami(2, '17:30'), AMELIA, 'Does the first date suit you?'],
      [inMiami(2, '17:48'), MARIA, 'Let me check my calendar.'],
    ],
    { offerId: 9006, notes: { ...kind('marketplace_connection', { terms: true }), show_chat_tips_project_assignment: true } },
  ),
  conversation(
    'noah',
    NOAH,
    [
      [inMiami(5, '13:05'), MARIA, 'Everything is ready. The mailbox was full, so I put the letters on the table.'],
      [inMiami(5, '13:40'), NOAH, "That's very kind, thank you."],
      [inMiami(4, '10:15'), NOAH, 'My guests were delighted!'],
    ],
    { notes: { ...kind('non_marketplace_connection'), cohost_user_id: NOAH, host_name: nameOf(customerOf(world, OLIVIA)) } },
  ),
  conversation(
    'host-2304',
    2304,
    [
      [inMiami(6, '11:25'), 2304, 'Our guests loved your welcome!'],
      [inMiami(6, '11:41'), MARIA, 'Thank you, that means a lot!'],
    ],
    { notes: kind('non_marketplace_connection') },
  ),
  conversation(
    'yuki',
    YUKI,
    [
      [inMiami(9, '15:10'), YUKI, 'I had a look at the loft today. Everything passed!'],
      [inMiami(9, '15:32'), MARIA, 'Thank you, that makes me happy.'],
    ],
    {
      notes: {
        ...kind('non_marketplace_connection'),
        [YUKI]: {
          inspecting_customer_name: nameOf(customerOf(world, OLIVIA)),
          inspecting_properties: world.properties.filter(({ ownerId }) => ownerId === OLIVIA).map(({ alias }) => ({ alias })),
        },
      },
    },
  ),
];

/** Many conversations, or one with many messages, for performance tests. */
export const manyConversations = (count: number): Conversation[] =>
  Array.from({ length: count }, (_, index) => {
    // Eight user ids take turns: index 0 gives 2301, index 7 gives 2308 and index 8 gives 2301
    // again. With more than eight conversations, `between` finds only the first one with each
    // person.
    const other = 2301 + (index % 8);
    const lines: Line[] = [[minutesAgo(index + 1), other, `Last words of ${index}`]];
    return conversation(`many-${index}`, other, lines, { notes: kind('non_marketplace_connection') });
  });

export const longConversation = (count: number): Conversation =>
  conversation(
    'long',
    OLIVIA,
    Array.from({ length: count }, (_, index): Line => {
      const by = index % 3 === 0 ? MARIA : OLIVIA;
      // With `count` at 100, the times run from 2000 to 20 minutes ago, in the required order. The
      // repeated words vary the length of the texts: index 6 has them six times, index 7 not at
      // all.
      return [minutesAgo((count - index) * 20), by, `Message ${index}${' and more of it'.repeat(index % 7)}`];
    }),
    { notes: kind('non_marketplace_connection') },
  );
