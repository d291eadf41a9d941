/*
 * Plays the part of a hosted chat service: changes conversations in the shared world and sends
 * matching events to the connected apps. Actions enter through `act` or through direct calls such
 * as `post`, which first change the conversation and then tell its members in most cases. Changes
 * made elsewhere are found by a timer, which compares each watched conversation with the snapshot
 * last sent. `start` has to run before apps can connect, and `stop` ends both the timer and the
 * connections.
 */
import type { Server } from 'node:http';
import type { World } from '../../world';
import { ChatConnections } from './connections';
import { type Attachment, type Conversation, say } from './conversation';
import { channelRecord, cidOf, conversationOf, messageRecord, personOf } from './records';

/** Path of the hosted chat service. */
export const CHAT_SERVICE = '/chat-service';

/** Action in the chat. `user` is a user id. */
export type ChatDoing =
  | { does: 'write'; user: number; channel: string; text?: string; attachments?: Attachment[] }
  | { does: 'read'; user: number; channel: string }
  | { does: 'startTyping'; user: number; channel: string }
  | { does: 'stopTyping'; user: number; channel: string }
  /** `message` defaults to the newest one from somebody else. */
  | { does: 'react'; user: number; channel: string; type?: string; message?: string }
  /** The user comes online or goes offline. */
  | { does: 'come'; user: number }
  | { does: 'go'; user: number }
  /** Deletes a message, by default the user's newest one. */
  | { does: 'takeBack'; user: number; channel: string; message?: string }
  /** Removes the user from the conversation. */
  | { does: 'leave'; user: number; channel: string }
  /** Deletes the whole conversation. */
  | { does: 'end'; channel: string }
  /** Makes all existing tokens expire, and closes all connections. */
  | { does: 'expire' }
  /** Breaks the connections of one cleaner, or of all. */
  | { does: 'drop'; user?: number };

/** Mock of the hosted chat service. Reports the events of conversations to the connected apps. */
export class Chat {
  readonly connections: ChatConnections;
  /**
   * Undefined until `start`; `clearInterval` accepts that, so `stop` may be called before it.
   */
  private timer: NodeJS.Timeout | undefined;

  /**
   * Takes a function instead of the world itself, so each use reads the world that is current at
   * that moment.
   */
  constructor(private readonly world: () => World) {
    this.connections = new ChatConnections(world);
  }

  start(server: Server) {
    this.connections.listen(server, `${CHAT_SERVICE}/connect`);
    // Looks for changes four times a second. `unref` keeps the timer from holding the process
    // open.
    this.timer = setInterval(() => this.tellChanges(), 250).unref();
  }

  stop() {
    clearInterval(this.timer);
    this.connections.drop();
  }

  act(doing: ChatDoing) {
    // Actions without a channel are handled first, because the lookup below throws if no
    // conversation is found. Without a user, `drop` applies to all connections.
    if (doing.does === 'drop') return this.connections.drop(doing.user);
    if (doing.does === 'expire') {
      // Set before the connections close, so that an app which reconnects at once already meets
      // the new limit.
      this.world().chatTokensSince = Date.now();
      return this.connections.drop();
    }
    if (doing.does === 'come' || doing.does === 'go') return this.connections.tellPresence(doing.user, doing.does === 'come');
    const conversation = conversationOf(this.world(), doing.channel);
    // A wrong channel in a script fails loudly instead of doing nothing.
    if (!conversation) throw new Error(`No conversation "${doing.channel}"`);
    if (doing.does === 'write') this.post(conversation, { userId: doing.user, text: doing.text, attachments: doing.attachments });
    else if (doing.does === 'read') this.read(conversation, doing.user);
    else if (doing.does === 'takeBack') this.takeBack(conversation, doing.user, doing.message);
    else if (doing.does === 'leave') this.leave(conversation, doing.user);
    else if (doing.does === 'end') this.end(conversation);
    else if (doing.does === 'react') this.react(conversation, doing.user, doing.type, doing.message);
    else {
      // The two typing actions are all that is left here. They send an event but store nothing in
      // the conversation.
      const type = doing.does === 'startTyping' ? 'typing.start' : 'typing.stop';
      this.connections.tellMembers(conversation.id, { type, user: personOf(this.world(), doing.user) });
    }
  }

  /**
   * `say` adds the message to the conversation and returns it; the event is built afterwards, so
   * the channel record sent with it already includes the message.
   */
  post(conversation: Conversation, message: Parameters<typeof say>[1]) {
    const said = say(conversation, message);
    const world = this.world();
    const event = { type: 'message.new', user: personOf(world, said.userId), message: messageRecord(world, conversation, said) };
    this.connections.tellMembers(conversation.id, event, channelRecord(world, conversation));
  }

  read(conversation: Conversation, userId: number) {
    // The later of now and the newest message, so a message dated slightly ahead still counts as
    // read. If the message is from 12:00:05 and the clock says 12:00:00, the result is 12:00:05.
    // An empty conversation uses its creation time instead.
    const at = new Date(Math.max(Date.now(), Date.parse(conversation.messages.at(-1)?.at ?? conversation.createdAt))).toISOString();
    conversation.readAt[userId] = at;
    const event = { user: personOf(this.world(), userId), created_at: at, last_read_message_id: conversation.messages.at(-1)?.id };
    // The same reading is reported twice: to the members as a read receipt, and to the reader's
    // own apps as a notification.
    this.connections.tellMembers(conversation.id, { type: 'message.read', ...event });
    this.connections.tellUser(userId, { type: 'notification.mark_read', ...event });
  }

  private takeBack(conversation: Conversation, userId: number, messageId?: string) {
    // The user has to be the author even if an id is given, so nobody can take back somebody
    // else's message.
    const message = conversation.messages.findLast((one) => one.userId === userId && (!messageId || one.id === messageId));
    if (!message) throw new Error('No such message to take back');
    // The message stays in the list and is just marked, so the record sent below can still be
    // built from it.
    message.isDeleted = true;
    const world = this.world();
    const event = { user: personOf(world, userId), message: messageRecord(world, conversation, message) };
    this.connections.tellMembers(conversation.id, { type: 'message.deleted', ...event });
  }

  private leave(conversation: Conversation, userId: number) {
    const user = personOf(this.world(), userId);
    // Sent by user id while the user is still a member. The list is replaced before the second
    // event, which therefore goes out with the user already off it.
    this.connections.tellUser(userId, { type: 'notification.removed_from_channel', cid: cidOf(conversation), user, member: { user } });
    conversation.members = conversation.members.filter((one) => one !== userId);
    this.connections.tellMembers(conversation.id, { type: 'member.removed', user, member: { user } });
  }

  private end(conversation: Conversation) {
    // Comes before the removal, because the event is addressed by conversation id and the
    // conversation should still exist in the world then.
    this.connections.tellMembers(conversation.id, { type: 'channel.deleted' });
    const world = this.world();
    world.conversations = world.conversations.filter((one) => one !== conversation);
  }

  /**
   * Starts the reports of `tellChanges` for one connection. An unknown or missing connection id is
   * ignored.
   */
  watch(connectionId: string | undefined, conversation: Conversation) {
    const connection = connectionId ? this.connections.find(connectionId) : undefined;
    if (!connection) return;
    // Determined before the conversation is added to `watched` below. Somebody who already watches
    // on another device isn't announced again.
    const isNew = !this.connections.watchersOf(conversation.id).includes(connection.userId);
    if (isNew)
      this.connections.tellMembers(conversation.id, { type: 'user.watching.start', user: personOf(this.world(), connection.userId) });
    // The snapshot is the starting point for the comparison, so the first round of the timer
    // reports just what changed since now.
    connection.watched.set(conversation.id, this.shown(conversation));
  }

  /** Reports changes of a conversation or its offer to the apps that watch it, no matter how they were made. */
  private tellChanges() {
    const world = this.world();
    for (const connection of this.connections.watchers()) {
      for (const [id, known] of connection.watched) {
        const conversation = conversationOf(world, id);
        // Skips conversations that were deleted and those that the user has left, although the
        // connection still lists them.
        if (!conversation?.members.includes(connection.userId)) continue;
        const now = this.shown(conversation);
        if (now === known) continue;
        // Remembered for each connection separately, so every watching app hears of a change once
        // and not again in each round.
        connection.watched.set(id, now);
        const channel = channelRecord(world, conversation);
        this.connections.tell(connection, {
          type: 'channel.updated',
          cid: channel.cid,
          channel_type: 'messaging',
          channel_id: id,
          channel,
        });
      }
    }
  }

  private shown(conversation: Conversation) {
    // Leaves out the two times that move with activity; otherwise they alone could trigger
    // 'channel.updated', although a new message has its own event. As text, nested values can be
    // compared with a simple `===`.
    const { updated_at, last_message_at, ...lasting } = channelRecord(this.world(), conversation);
    return JSON.stringify(lasting);
  }

  private react(conversation: Conversation, userId: number, type = 'love', messageId?: string) {
    // With an id, any message can be chosen, even the user's own. Without one, it is the newest
    // from somebody else, and if there is none, the action fails.
    const message = messageId
      ? conversation.messages.find(({ id }) => id === messageId)
      : conversation.messages.findLast((one) => one.userId !== userId);
    if (!message) throw new Error('No such message to react to');
    // Stored before the event is built, so the message record sent along is made from the updated
    // message.
    message.reactions.push({ userId, type });
    const world = this.world();
    const user = personOf(world, userId);
    const at = new Date().toISOString();
    const reaction = { type, user, user_id: user.id, message_id: message.id, created_at: at, updated_at: at, score: 1 };
    this.connections.tellMembers(conversation.id, {
      type: 'reaction.new',
      user,
      reaction,
      message: messageRecord(world, conversation, message),
    });
  }
}
