/*
 * Registers the HTTP routes that the app uses beside its chat connection. The acting user comes
 * from the request's account, not from the body. A message passes the membership check, the rules
 * and possibly a wait for moderation before `chatService.post` receives it. Some routes take a
 * channel id with the `messaging:` prefix and others the bare conversation id, so each has its own
 * lookup.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { breaksRules } from '../../messageRules';
import type { Sandbox } from '../../sandbox';
import { accountOf } from '../../session';
import { tokenOf } from './connections';
import { type Attachment, between, type ChatMessage } from './conversation';
import { conversationOf, personOf } from './records';

/** The server's part of the chat: tokens, contacts, and a check of every message. */
export function serverSide(fastify: FastifyInstance, sandbox: Sandbox) {
  const ownId = (request: FastifyRequest) => accountOf(sandbox.world, request).contractor.user_id;
  // Undoes the prefix that `cidOf` adds: `messaging:ana` becomes `ana`. An id without it passes
  // unchanged.
  const byCid = (cid: string) => conversationOf(sandbox.world, cid.replace(/^messaging:/, ''));

  fastify.get('/api/3.0/chat/me', (request) => {
    const id = ownId(request);
    // Each request creates a token with the current time, so an app whose token has expired can
    // get a newer one here.
    return { data: { member: { external_id: String(id), external_token: tokenOf(id), full_name: personOf(sandbox.world, id).name } } };
  });

  fastify.get<{ Querystring: { search_term?: string } }>('/api/3.0/chat/contacts', (request) => {
    const search = request.query.search_term?.toLowerCase() ?? '';
    // An empty search matches every contact, because each string includes the empty one.
    const items = contactsOf(sandbox, ownId(request))
      .map((userId) => ({ id: userId, user_id: userId, person: personOf(sandbox.world, userId) }))
      .map(({ person, ...ids }) => ({ ...ids, full_name: person.name, profile_picture_full_path: person.image }))
      .filter(({ full_name }) => (full_name ?? '').toLowerCase().includes(search));
    return { data: { items } };
  });

  fastify.post<{ Params: { userId: string } }>('/api/3.0/chat/connect/user/:userId', (request, reply) => {
    const own = ownId(request);
    const other = Number(request.params.userId);
    // Checked before `between`, which would otherwise create a conversation with any id. A
    // parameter that isn't a number becomes NaN, which no contact matches.
    if (!contactsOf(sandbox, own).includes(other)) return reply.code(404).send({});
    return { data: { channel_external_id: between(sandbox.world.conversations, own, other).id } };
  });

  type Sending = {
    Body: { channel_id: string; message: Partial<ChatMessage> & { quoted_message_id?: string | null; attachments: Attachment[] } };
  };
  fastify.post<Sending>('/api/3.0/send-message', (request, reply) => {
    const { channel_id, message } = request.body;
    const conversation = byCid(channel_id);
    const userId = ownId(request);
    // A missing conversation makes the membership check undefined, so it gets the same 404 as a
    // stranger's or a disabled one.
    if (!conversation?.members.includes(userId) || conversation.disabled) return reply.code(404).send({});
    const { text, customId, attachments, quoted_message_id } = message;
    const said = { userId, text, customId, attachments, quotedId: quoted_message_id ?? undefined };
    // An infraction is reported in a normal response, and the message isn't posted. This check
    // comes before parking, so a parked message has already passed it.
    if (breaksRules(text ?? '')) return { data: { infraction: 'personal_information' } };
    if (sandbox.world.parksMessages) {
      sandbox.happenings.later('post parked message', 60 * 60, { conversationId: conversation.id, said });
      return { data: { infraction: 'parked' } };
    }
    sandbox.chatService.post(conversation, said);
    return { data: {} };
  });
  // Looks the conversation up again by id, because it may be gone by the time the message is
  // released. In that case the message is dropped.
  sandbox.happenings.define('post parked message', ({ conversationId, said }) => {
    const conversation = conversationOf(sandbox.world, String(conversationId));
    if (conversation) sandbox.chatService.post(conversation, said as { userId: number });
  });

  fastify.post<{ Body: { channel_id: string } }>('/api/3.0/chat/accept-terms', (request) => {
    const conversation = byCid(request.body.channel_id);
    const own = String(ownId(request));
    // The spread keeps the member's other fields, such as `contractor-type`. If there is no record
    // yet, it adds nothing and the new one holds only `terms`.
    if (conversation) conversation.notes[own] = { ...(conversation.notes[own] as object), terms: true };
    return {};
  });
  fastify.post<{ Body: { channel_external_id: string } }>('/api/3.0/chat/accept-first-project-tips', ({ body }) => {
    const conversation = conversationOf(sandbox.world, body.channel_external_id);
    if (conversation) conversation.notes.show_chat_tips_project_assignment = false;
    return {};
  });
  fastify.post('/api/3.0/chat/view-channel', () => ({}));
}

/** Returns the user ids of everyone that a cleaner works for or chats with. */
function contactsOf({ world }: Sandbox, userId: number) {
  const cleaner = world.accounts.find(({ contractor }) => contractor.user_id === userId);
  // Connections refer to the cleaner by account id, but conversations list user ids, hence the
  // lookup of the account.
  const customers = world.connections.filter(({ cleanerId }) => cleanerId === cleaner?.id).map(({ customerId }) => customerId);
  const partners = world.conversations
    .filter(({ members, disabled }) => members.includes(userId) && !disabled)
    .flatMap(({ members }) => members);
  // The member lists include the cleaner, who is removed here. A customer who also has a
  // conversation appears once, and stays a contact through the connection even if that
  // conversation is disabled.
  return [...new Set([...customers, ...partners])].filter((id) => id !== userId);
}
