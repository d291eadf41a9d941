/*
 * Answers the chat client's requests from the conversations in the sandbox world. A hook turns
 * away expired tokens before any chat handler runs, and handlers for a single conversation then go
 * through `conversationOr404`. The channel list and the single channel query both end in `show`,
 * which can register the caller as a watcher before it builds the state. The list and the search
 * select conversations by the same `queryRecord`, so a filter means the same in both.
 */
import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify';
import type { Sandbox } from '../../sandbox';
import { CHAT_SERVICE } from './chat';
import { hasExpired, TOKEN_EXPIRED, userOfToken } from './connections';
import type { Conversation } from './conversation';
import { type Filter, fits } from './filter';
import { channelState, cidOf, conversationOf, type MessagePage, messageRecord, personOf } from './records';

type Query = { Querystring: { connection_id?: string } };
type Watching = { watch?: boolean };
type ChannelsQuery = Watching & {
  filter_conditions: Filter;
  sort?: { field: 'updated_at' | 'last_message_at'; direction: 1 | -1 }[];
  limit?: number;
  offset?: number;
  message_limit?: number;
};

/**
 * Upper bound for a page of channels, whatever `limit` the request asks for.
 */
const MOST_CHANNELS = 30;

/** REST API of the chat service, which the app's chat client calls directly. */
export function service(fastify: FastifyInstance, sandbox: Sandbox) {
  const chat = sandbox.chatService;

  // Fastify turns the thrown error's `statusCode` into the response status, so handlers can use
  // the returned id without a check of their own.
  const userOf = (request: FastifyRequest) => {
    const userId = userOfToken(request.headers.authorization);
    if (userId === undefined) throw Object.assign(new Error('No token'), { statusCode: 401 });
    return userId;
  };

  // The hook also runs for other routes of this instance, hence the check of the URL prefix.
  // Returning the reply after sending it tells Fastify not to go on to the handler.
  fastify.addHook('preHandler', async ({ url, headers }, reply) => {
    if (url.startsWith(CHAT_SERVICE) && hasExpired(sandbox.world, headers.authorization))
      return reply.code(401).send({ code: TOKEN_EXPIRED, StatusCode: 401, message: 'token expired' });
  });

  // Sets the status but sends nothing, so a caller that gets undefined must still return a body.
  // An unknown conversation, a disabled one and one without the caller as a member all look the
  // same to the client.
  const conversationOr404 = (request: FastifyRequest<{ Params: { id: string } }>, reply: FastifyReply) => {
    const conversation = conversationOf(sandbox.world, request.params.id);
    if (conversation?.members.includes(userOf(request)) && !conversation.disabled) return conversation;
    reply.code(404);
    return undefined;
  };

  const show = (request: FastifyRequest<Query>, conversation: Conversation, { watch }: Watching, page: MessagePage) => {
    // Has to come before `watchersOf` is read below, so that the state is built after the caller
    // was registered.
    if (watch) chat.watch(request.query.connection_id, conversation);
    return channelState(sandbox.world, conversation, userOf(request), chat.connections.watchersOf(conversation.id), page);
  };

  fastify.post<Query & { Body: ChannelsQuery }>(`${CHAT_SERVICE}/channels`, (request) => {
    const { filter_conditions, sort = [], limit = 10, offset = 0, message_limit, ...watching } = request.body;
    const { conversations } = sandbox.world;
    const matching = conversations.filter((one) => fits(queryRecord(sandbox, one), filter_conditions));
    // Only the first sort entry counts. Without one, the most recently updated conversation comes
    // first.
    const [order = { field: 'updated_at', direction: -1 }] = sort;
    const timeOf = (one: Conversation) => (order.field === 'updated_at' ? one.updatedAt : (one.messages.at(-1)?.at ?? ''));
    const ordered = matching.sort((one, other) => (timeOf(one) < timeOf(other) ? -order.direction : order.direction));
    // With an offset of 30 and a limit of 100, this is `slice(30, 60)`.
    const page = ordered.slice(offset, offset + Math.min(limit, MOST_CHANNELS));
    return { channels: page.map((one) => show(request, one, watching, { limit: message_limit })) };
  });

  type OneChannel = Query & { Params: { id: string } };
  fastify.post<OneChannel & { Body: Watching & { messages?: MessagePage } }>(
    `${CHAT_SERVICE}/channels/messaging/:id/query`,
    (request, reply) => {
      const conversation = conversationOr404(request, reply);
      return conversation ? show(request, conversation, request.body, request.body.messages ?? {}) : {};
    },
  );

  fastify.post<OneChannel>(`${CHAT_SERVICE}/channels/messaging/:id/read`, (request, reply) => {
    const conversation = conversationOr404(request, reply);
    if (conversation) chat.read(conversation, userOf(request));
    return { event: {} };
  });

  fastify.get<{ Querystring: { payload: string } }>(`${CHAT_SERVICE}/search`, ({ query }) => {
    // The search parameters arrive as JSON text inside a single query parameter, so they need
    // parsing here.
    const {
      filter_conditions,
      query: text,
      limit = 10,
    } = JSON.parse(query.payload) as { filter_conditions: Filter; query: string; limit?: number };
    const matching = sandbox.world.conversations.filter((one) => fits(queryRecord(sandbox, one), filter_conditions));
    // Each message is paired with its conversation, because the result has to name the channel.
    // The limit applies after sorting, so it keeps the newest matches.
    const found = matching
      .flatMap((conversation) => conversation.messages.map((message) => ({ conversation, message })))
      .filter(({ message }) => message.text.toLowerCase().includes(text.trim().toLowerCase()))
      .sort((one, other) => (one.message.at < other.message.at ? 1 : -1))
      .slice(0, limit);
    return {
      results: found.map(({ conversation, message }) => ({
        message: {
          ...messageRecord(sandbox.world, conversation, message),
          channel: { id: conversation.id, type: 'messaging', cid: cidOf(conversation) },
        },
      })),
    };
  });

  for (const kind of ['image', 'file']) {
    fastify.post<OneChannel>(`${CHAT_SERVICE}/channels/messaging/:id/${kind}`, (request, reply) => {
      // The 404 status is already set at this point, and the empty object is just its body.
      if (!conversationOr404(request, reply)) return {};
      // Only the first uploaded file counts. Without one, `file` is undefined and drops out of the
      // JSON.
      return { file: sandbox.filesOf(request)[0]?.url };
    });
  }
}

/** Returns the fields that a query can filter by. */
const queryRecord = ({ world }: Sandbox, conversation: Conversation) => ({
  type: 'messaging',
  id: conversation.id,
  cid: cidOf(conversation),
  disabled: conversation.disabled,
  members: conversation.members.map(String),
  'member.user.name': conversation.members.map((userId) => personOf(world, userId).name ?? ''),
});
