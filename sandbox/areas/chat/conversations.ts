import { DAY, HOUR, MINUTE } from '../../times';
import type { Attachment, Conversation } from './conversation';

/** User ids. Maria is the demo cleaner. */
const MARIA = 1007;
const ANA = 1008;

type Line = { by: number; ago: number; text?: string; attachments?: Attachment[]; quotes?: number };

const past = (ago: number) => new Date(Date.now() - ago).toISOString();

function conversation(
  id: string,
  other: number,
  lines: Line[],
  { unread = 0, ...fields }: Partial<Conversation> & { unread?: number } = {},
): Conversation {
  const messages = lines.map(({ by, ago, text = '', attachments = [], quotes }, index) => ({
    id: `${id}-${index + 1}`,
    userId: by,
    text,
    at: past(ago),
    attachments,
    ...(quotes !== undefined && { quotedId: `${id}-${quotes}` }),
    reactions: [],
  }));
  const lastRead = messages.at(-1 - unread);
  return {
    id,
    members: [MARIA, other],
    createdAt: past((lines[0]?.ago ?? 0) + HOUR),
    updatedAt: messages.at(-1)?.at ?? past(lines[0]?.ago ?? 2 * DAY),
    disabled: false,
    notes: {},
    messages,
    readAt: { [MARIA]: lastRead?.at ?? past(400 * DAY), [other]: messages.at(-1)?.at ?? past(0) },
    ...fields,
  };
}

const kind = (name: string, more = {}) => ({ [MARIA]: { 'contractor-type': name, ...more } });
const photo = (name: string): Attachment => ({ type: 'image', image_url: `/pictures/${name}.png`, fallback: name });

/** One conversation of each kind that the app distinguishes, newest first. */
export const conversations = (): Conversation[] => [
  conversation(
    'olivia',
    2301,
    [
      ...earlier(2301, 120),
      { by: 2301, ago: 2 * DAY, text: 'Hi Maria! The new towels have arrived, they are in the hall closet.' },
      { by: MARIA, ago: 2 * DAY - HOUR, text: 'Great, thank you. I will use them on Friday.' },
      { by: 2301, ago: 5 * HOUR, attachments: [photo('Hall-Closet')] },
      { by: MARIA, ago: 4 * HOUR, text: 'Found them! Where do the old ones go?', quotes: 121 },
      { by: 2301, ago: 14 * MINUTE, text: 'Please leave them in the laundry room.' },
      {
        by: 2301,
        ago: 12 * MINUTE,
        text: 'And could you check whether the balcony door closes well? The last guests wrote that it sticks.',
      },
    ],
    { unread: 2, notes: kind('non_marketplace_connection') },
  ),
  conversation(
    'chloe',
    2308,
    [
      { by: MARIA, ago: 12 * HOUR, text: 'I live ten minutes away and would love to look after your home.' },
      { by: 2308, ago: 40 * MINUTE, text: 'Thank you for your bid! Do you bring your own supplies?' },
    ],
    { unread: 1, offerId: 9003, notes: kind('marketplace_connection') },
  ),
  conversation('isabella', 2306, [{ by: 2306, ago: 3 * HOUR, text: 'How long would a deep clean take?' }], {
    offerId: 9001,
    notes: kind('marketplace_cleaner'),
  }),
  conversation(
    'ana',
    ANA,
    [
      { by: ANA, ago: DAY, text: 'Can you take my Thursday job on Ocean Drive?' },
      { by: MARIA, ago: DAY - HOUR, text: 'Yes, no problem!' },
    ],
    { notes: { ...kind('non_marketplace_connection'), [ANA]: { 'contractor-type': 'non_marketplace_connection' } } },
  ),
  conversation(
    'amelia',
    2303,
    [
      { by: 2303, ago: 2 * DAY, text: 'Welcome aboard! The first cleaning is next week.' },
      { by: MARIA, ago: 2 * DAY - MINUTE, text: 'Thank you, I look forward to it.' },
    ],
    { offerId: 9006, notes: { ...kind('marketplace_connection', { terms: true }), show_chat_tips_project_assignment: true } },
  ),
  conversation('noah', 2302, [{ by: 2302, ago: 3 * DAY, text: 'Bitte auch die Blumen gießen.' }], {
    notes: { ...kind('non_marketplace_connection'), cohost_user_id: 2302, host_name: 'Olivia Bennett' },
  }),
  conversation('yuki', 2305, [{ by: MARIA, ago: 9 * DAY, text: 'The inspection report is in the app.' }], {
    notes: {
      ...kind('non_marketplace_connection'),
      2305: {
        inspecting_customer_name: 'Olivia Bennett',
        inspecting_properties: ['Beach House', 'Sunny Loft', 'Garden Studio', 'Harbour View', 'Old Mill'].map((alias) => ({ alias })),
        inspecting_properties_count: 7,
      },
    },
  }),
  conversation('maximiliana', 2304, [], { notes: kind('non_marketplace_connection') }),
];

const small = [
  'Good morning!',
  'The guests have left.',
  'I am on my way.',
  'All done, the keys are in the box.',
  'Perfect, thank you so much!',
];

/** Older messages, to have enough to scroll. */
const earlier = (other: number, count: number): Line[] =>
  Array.from({ length: count }, (_, index) => ({
    by: index % 3 === 0 ? MARIA : other,
    ago: 3 * DAY + (count - index) * 7 * HOUR,
    text: `${small[index % small.length]}`,
  }));

/** Many conversations, or one with many messages, for performance tests. */
export const manyConversations = (count: number): Conversation[] =>
  Array.from({ length: count }, (_, index) => {
    const other = 2301 + (index % 8);
    const lines = [{ by: other, ago: (index + 1) * MINUTE, text: `Last words of ${index}` }];
    return conversation(`many-${index}`, other, lines, { notes: kind('non_marketplace_connection') });
  });

export const longConversation = (count: number): Conversation =>
  conversation(
    'long',
    2301,
    Array.from({ length: count }, (_, index) => ({
      by: index % 3 === 0 ? MARIA : 2301,
      ago: (count - index) * 20 * MINUTE,
      text: `Message ${index}${' and more of it'.repeat(index % 7)}`,
    })),
    { notes: kind('non_marketplace_connection') },
  );
