/*
 * Keeps the chat's live WebSocket connections and sends events over them. An upgrade request on
 * the chosen path goes to `greet`, which checks the key and token and adds the connection to
 * `open`; `leave` removes it when the socket closes. The other `tell` methods choose recipients
 * from that list and end in `tell`, which adds the time and sends the event. What a connection has
 * in `watched` decides which form of an event `tellMembers` sends it.
 */
import { randomUUID } from 'node:crypto';
import type { IncomingMessage, Server } from 'node:http';
import { type WebSocket, WebSocketServer } from 'ws';
import { withHost } from '../../withHost';
import type { World } from '../../world';
import { unreadTotals } from './conversation';
import { cidOf, personOf } from './records';

type Connection = {
  id: string;
  userId: number;
  host: string;
  socket: WebSocket;
  /** Watched conversations by id, with their last reported state as JSON. */
  watched: Map<string, string>;
};

export type ChatEvent = { type: string; user?: object; [detail: string]: unknown };

/** Error codes of the chat service for a refused key and an expired token. */
const KEY_REFUSED = 43;
export const TOKEN_EXPIRED = 40;

export class ChatConnections {
  private open: Connection[] = [];
  private readonly sockets = new WebSocketServer({ noServer: true });

  /**
   * The world comes from a function, so that connections that outlive a world object still work
   * with the current one.
   */
  constructor(private readonly world: () => World) {}

  listen(server: Server, path: string) {
    server.on('upgrade', (request: IncomingMessage, socket, head) => {
      // Leaves the socket untouched, so that another upgrade listener can take requests for other
      // paths. The base address is only there because `request.url` holds just a path and query.
      if (new URL(request.url ?? '', 'http://sandbox').pathname !== path) return;
      this.sockets.handleUpgrade(request, socket, head, (opened) => this.greet(opened, request));
    });
  }

  find(id: string) {
    return this.open.find((one) => one.id === id);
  }

  isConnected(userId: number) {
    return this.open.some((one) => one.userId === userId);
  }

  watchersOf(conversationId: string) {
    // A user with two open connections that both watch the conversation is listed once.
    return [...new Set(this.open.filter(({ watched }) => watched.has(conversationId)).map(({ userId }) => userId))];
  }

  watchers() {
    return this.open.filter(({ watched }) => watched.size > 0);
  }

  /** Breaks connections like a lost network does. The app has to reconnect by itself. */
  drop(userId?: number) {
    for (const { socket } of this.open.filter((one) => userId === undefined || one.userId === userId)) socket.terminate();
  }

  /** Reports an event to a conversation's members. Apps that don't watch it are only notified of new messages, or when it is deleted. */
  tellMembers(conversationId: string, event: ChatEvent, channel?: object) {
    const conversation = this.world().conversations.find(({ id }) => id === conversationId);
    if (!conversation) return;
    const place = { cid: cidOf(conversation), channel_type: 'messaging', channel_id: conversation.id };
    for (const connection of this.open.filter(({ userId }) => conversation.members.includes(userId))) {
      const isWatching = connection.watched.has(conversationId);
      // Undefined for types such as `user.watching.stop`, which therefore reach only the
      // connections that watch the conversation.
      const notification = notificationsFor[event.type];
      if (isWatching) this.tell(connection, { ...place, ...event });
      else if (notification) this.tell(connection, { ...place, ...event, type: notification, channel });
    }
  }

  tellUser(userId: number, event: ChatEvent) {
    for (const connection of this.open.filter((one) => one.userId === userId)) this.tell(connection, event);
  }

  tellAll(event: ChatEvent) {
    for (const connection of this.open) this.tell(connection, event);
  }

  tell({ socket, host, userId }: Connection, event: ChatEvent) {
    // For other events this is `false`, and spreading `false` adds nothing. The type checked is
    // the one that `tellMembers` may already have replaced, so `countsFor` needs both
    // `message.new` and `notification.message_new`.
    const counts = countsFor.has(event.type) && unreadTotals(this.world().conversations, userId);
    socket.send(withHost(JSON.stringify({ created_at: new Date().toISOString(), ...event, ...counts }), host));
  }

  private greet(socket: WebSocket, request: IncomingMessage) {
    const asked = new URL(request.url ?? '', 'http://sandbox').searchParams;
    const world = this.world();
    const refuse = (code: number, message: string) => {
      socket.send(JSON.stringify({ error: { code, StatusCode: 401, message } }));
      socket.close(4000);
    };
    const token = asked.get('authorization');
    const userId = userOfToken(token);
    const isKeyKnown = world.chatKeys.includes(asked.get('api_key') ?? '');
    // An unreadable token gives no user id and is refused here. `TOKEN_EXPIRED` is therefore sent
    // only if the key is known and the account exists.
    if (!isKeyKnown || !userId || !isCleaner(world, userId)) return refuse(KEY_REFUSED, 'api key or token not accepted');
    if (hasExpired(world, token)) return refuse(TOKEN_EXPIRED, 'token expired');

    const connection: Connection = { id: randomUUID(), userId, host: request.headers.host ?? '', socket, watched: new Map() };
    const health = { type: 'health.check', connection_id: connection.id, cid: '*' };
    const me = { ...personOf(world, userId), ...unreadTotals(world.conversations, userId), channel_mutes: [], mutes: [], devices: [] };
    // Added before `tellPresence`, so that the new connection also receives its own user's
    // presence event, after the health event with its id.
    this.open.push(connection);
    socket.on('message', () => this.tell(connection, health));
    socket.on('close', () => this.leave(connection));
    this.tell(connection, { ...health, me });
    this.tellPresence(userId, true);
  }

  private leave(connection: Connection) {
    // Removed first, because `isConnected` must see only the user's other connections. With two
    // open, closing one reports nothing; closing the second ends the watching and sets the user
    // offline.
    this.open = this.open.filter((one) => one !== connection);
    // After a reset, the account may not exist.
    if (this.isConnected(connection.userId) || !isCleaner(this.world(), connection.userId)) return;
    const user = { ...personOf(this.world(), connection.userId) };
    for (const id of connection.watched.keys()) this.tellMembers(id, { type: 'user.watching.stop', user });
    this.tellPresence(connection.userId, false);
  }

  tellPresence(userId: number, online: boolean) {
    const world = this.world();
    // Stored before the event is built, because `personOf` copies `online` and `last_active` from
    // `chatPeople`.
    world.chatPeople[userId] = { ...world.chatPeople[userId], online, last_active: new Date().toISOString() };
    this.tellAll({ type: 'user.presence.changed', user: personOf(world, userId) });
  }
}

const notificationsFor: Readonly<Record<string, string>> = {
  'message.new': 'notification.message_new',
  'channel.deleted': 'notification.channel_deleted',
};

const countsFor = new Set(['message.new', 'notification.message_new', 'notification.mark_read']);

const isCleaner = ({ accounts }: World, userId: number) => accounts.some(({ contractor }) => contractor.user_id === userId);

type Token = string | null | undefined;

/** Returns the cleaner's user id, or undefined if the token isn't readable. */
export const userOfToken = (token: Token) => Number(readToken(token).user_id) || undefined;

/**
 * With `chatTokensSince` at 5000, a token issued at 4999 has expired and one issued at 5000
 * hasn't. Without an issue time the comparison is with NaN, so the result is false.
 */
export const hasExpired = ({ chatTokensSince }: World, token: Token) => Number(readToken(token).issued_at) < chatTokensSince;

/**
 * Reads the middle one of the three parts that `tokenOf` joins with dots. A missing or malformed
 * token makes `JSON.parse` throw, which ends in an object without fields.
 */
function readToken(token: Token): { user_id?: string; issued_at?: number } {
  try {
    return JSON.parse(Buffer.from(token?.split('.')[1] ?? '', 'base64url').toString());
  } catch {
    return {};
  }
}

export const tokenOf = (userId: number) =>
  [{ alg: 'none', typ: 'JWT' }, { user_id: String(userId), issued_at: Date.now() }, 'sandbox']
    .map((part) => Buffer.from(JSON.stringify(part)).toString('base64url'))
    .join('.');
