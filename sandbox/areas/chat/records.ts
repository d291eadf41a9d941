/*
 * Turns the world's conversations, messages and people into the records that chat clients receive.
 * `channelState` is the widest view: it combines `channelRecord`, one page of `messageRecord`
 * results, and the members with their read state. People come from `personOf` throughout, so a
 * change in `chatPeople` shows up in each record built afterwards. User ids are numbers in the
 * world but strings in the records.
 */
import type { World } from '../../world';
import { customerOf, nameOf, pictureOf } from '../customers';
import { statusOf } from '../offers/record';
import { type ChatMessage, type Conversation, unreadOf } from './conversation';

/** Records in the format of the chat service. */

export const cidOf = ({ id }: Pick<Conversation, 'id'>) => `messaging:${id}`;

export const conversationOf = ({ conversations }: World, id: string) => conversations.find((one) => one.id === id);

/** Returns a cleaner or customer by user id. */
export function personOf(world: World, userId: number) {
  const cleaner = world.accounts.find(({ contractor }) => contractor.user_id === userId)?.contractor;
  // A function, so that customers are searched only if no cleaner has this id. The spread of
  // `chatPeople` below comes last, so its values win over the name and picture found here.
  const customer = () => customerOf(world, userId);
  return {
    id: String(userId),
    role: 'user',
    name: cleaner ? `${cleaner.first_name} ${cleaner.last_name}` : nameOf(customer()),
    image: cleaner ? cleaner.image_full_url : pictureOf(customer()),
    ...world.chatPeople[userId],
  };
}

/** Returns the offer that the conversation is about, or null if it doesn't exist. */
function offerOf(world: World, offerId: number) {
  const offer = world.offers.find(({ id }) => id === offerId);
  const property = world.properties.find(({ id }) => id === offer?.propertyId);
  // The channel then has `offer: null`, whereas a conversation without an offer id has no `offer`
  // field at all.
  if (!offer || !property) return null;
  return {
    id: offer.id,
    status: statusOf(offer),
    zip_code: /\d{5}/.exec(property.address)?.[0],
    bedrooms: property.bedrooms,
    bathrooms: property.bathrooms,
    est_projects_per_month: offer.projectsPerMonth,
  };
}

const features = {
  read_events: true,
  typing_events: true,
  reactions: true,
  replies: true,
  uploads: true,
  quotes: true,
  commands: [],
};

/** Returns a channel without its members and messages. */
export const channelRecord = (world: World, conversation: Conversation) => ({
  id: conversation.id,
  type: 'messaging',
  cid: cidOf(conversation),
  created_at: conversation.createdAt,
  updated_at: conversation.updatedAt,
  last_message_at: conversation.messages.at(-1)?.at,
  disabled: conversation.disabled,
  frozen: false,
  member_count: conversation.members.length,
  config: features,
  own_capabilities: ['read-events', 'send-message', 'upload-file', 'quote-message'],
  ...conversation.notes,
  ...(conversation.offerId !== undefined && { offer: offerOf(world, conversation.offerId) }),
});

export function messageRecord(world: World, conversation: Conversation, message: ChatMessage): Record<string, unknown> {
  const quoted = conversation.messages.find(({ id }) => id === message.quotedId);
  // Reactions are stored without a time of their own, so they take the message's.
  const reactions = message.reactions.map(({ userId, type }) => ({
    type,
    user_id: String(userId),
    user: personOf(world, userId),
    message_id: message.id,
    created_at: message.at,
    updated_at: message.at,
    score: 1,
  }));
  const counts: Record<string, number> = {};
  // Two reactions of type `love` and one of `like` give `{ love: 2, like: 1 }`. The same object
  // serves as the scores, because each reaction scores 1.
  for (const { type } of reactions) counts[type] = (counts[type] ?? 0) + 1;
  // A quoted message is built by a second call, with a copy of the conversation that has no
  // messages. That call finds no further quote, so nesting stops after one level: if message 3
  // quotes 2 and 2 quotes 1, the record of 3 contains 2 but not 1.
  return {
    id: message.id,
    type: message.isDeleted ? 'deleted' : 'regular',
    text: message.text,
    customId: message.customId,
    user: personOf(world, message.userId),
    cid: cidOf(conversation),
    created_at: message.at,
    updated_at: message.at,
    attachments: message.attachments,
    latest_reactions: reactions,
    own_reactions: [],
    reaction_counts: counts,
    reaction_scores: counts,
    ...(quoted && { quoted_message_id: quoted.id, quoted_message: messageRecord(world, { ...conversation, messages: [] }, quoted) }),
  };
}

export type MessagePage = { limit?: number; id_lt?: string };

/** Returns the newest messages, or those before `id_lt`. */
function pageOf({ messages }: Conversation, { limit = 25, id_lt }: MessagePage) {
  const end = id_lt === undefined ? messages.length : messages.findIndex(({ id }) => id === id_lt);
  // Of 60 messages, the default limit returns indexes 35 to 59. Asking again with the id at index
  // 35 returns 10 to 34, and then the id at index 10 returns the remaining 0 to 9. An unknown id
  // gives -1 and thus an empty page.
  return end < 0 ? [] : messages.slice(Math.max(0, end - limit), end);
}

/** Returns a channel with everything that a member sees when opening it. */
export function channelState(world: World, conversation: Conversation, viewer: number, watchers: number[], page: MessagePage = {}) {
  const members = conversation.members.map((userId) => ({
    user: personOf(world, userId),
    user_id: String(userId),
    role: 'member',
    created_at: conversation.createdAt,
    updated_at: conversation.createdAt,
  }));
  // `membership` is undefined if the viewer isn't a member. For someone who has never read the
  // conversation, `last_read` falls back to its creation, while `unreadOf` counts all messages by
  // others.
  return {
    channel: channelRecord(world, conversation),
    messages: pageOf(conversation, page).map((message) => messageRecord(world, conversation, message)),
    members,
    membership: members.find(({ user_id }) => user_id === String(viewer)),
    read: conversation.members.map((userId) => ({
      user: personOf(world, userId),
      last_read: conversation.readAt[userId] ?? conversation.createdAt,
      unread_messages: unreadOf(conversation, userId),
    })),
    watchers: watchers.map((userId) => personOf(world, userId)),
    watcher_count: watchers.length,
    pinned_messages: [],
  };
}
