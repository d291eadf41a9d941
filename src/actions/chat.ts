import type { Attachment, Channel, StreamChat } from 'stream-chat';
import { randomId } from '../platform/random';
import { addMessageToQueue, setWarning, updateMessageOnQueue } from '../reducers/messages';
import type { AppThunk, RootState } from '../reducers/store';
import { type ChatFile, type QueuedMessage, sendMessage } from '../services/chat';
import { oneAtATime } from '../utils/inTurn';
import { logError } from '../utils/logError';
import { inOrder, messageKey } from '../utils/messageOrder';
import { takeFailureAway } from '../utils/snackbar';
import { t } from '../utils/translation';

/** File that was uploaded to the chat service. */
export type UploadedFile = { file: ChatFile; url: string; thumb_url?: string };

type Outgoing = { text: string; attachments: readonly UploadedFile[] };

/** Shows a message as an optimistic update, and sends it to the server, which checks and posts it. */
export const sendMessageToAPI =
  ({ cid, state }: Pick<Channel, 'cid' | 'state'>, { text, attachments }: Outgoing, quotedMessageId: string | null = null): AppThunk =>
  async (dispatch, getState) => {
    const channelId = cid.replace('messaging:', '');
    const newest = inOrder(state.messages, queuedIn(getState(), channelId)).at(-1);
    const queued: QueuedMessage = {
      customId: randomId(),
      streamMessage: { text, mentioned_users: [], attachments: attachments.map(toAttachment), quoted_message_id: quotedMessageId },
      status: 'sending',
      createdAt: new Date(),
      channelId,
      follows: newest && messageKey(newest),
    };
    dispatch(addMessageToQueue(queued));
    await inTurn(channelId, () => dispatch(post(queued)));
  };

/** Sends a message again with the same id. If it has arrived, loading the conversation removes it from the queue, and nothing is sent. */
export const sendAgain =
  (queued: QueuedMessage, channel: Pick<Channel, 'watch'>): AppThunk =>
  async (dispatch) => {
    const { customId, channelId } = queued;
    dispatch(updateMessageOnQueue(customId, 'sending'));
    await inTurn(channelId, async () => {
      try {
        await channel.watch();
      } catch (error) {
        logError(error, { userMessage: t('errorDescription') });
        return void dispatch(updateMessageOnQueue(customId, 'failed'));
      }
      await dispatch(post(queued));
    });
  };

/** Sends messages that were in flight when the app ended, if their conversation still exists. */
export const sendInterrupted =
  (client: Pick<StreamChat, 'queryChannels'>): AppThunk =>
  async (dispatch, getState) => {
    const interrupted = getState().messages.queuedMessages.filter(({ status }) => status === 'interrupted');
    for (const { customId } of interrupted) dispatch(updateMessageOnQueue(customId, 'sending'));
    for (const queued of interrupted) {
      const found = await client.queryChannels({ type: 'messaging', id: { $eq: queued.channelId } }, [], { watch: true }).catch(logError);
      await dispatch(found?.[0] ? sendAgain(queued, found[0]) : updateMessageOnQueue(queued.customId, 'failed'));
    }
  };

/** The server posts messages in order of arrival, so each conversation sends one at a time. */
const turns = new Map<string, ReturnType<typeof oneAtATime>>();

function inTurn(channelId: string, send: () => Promise<void>) {
  const turn = turns.get(channelId) ?? oneAtATime();
  turns.set(channelId, turn);
  return turn(send);
}

const queuedIn = ({ messages }: RootState, channelId: string) => messages.queuedMessages.filter((queued) => queued.channelId === channelId);

const isWaiting = ({ messages }: RootState, { customId }: QueuedMessage) =>
  messages.queuedMessages.some((message) => message.customId === customId);

const post =
  (queued: QueuedMessage): AppThunk =>
  async (dispatch, getState) => {
    // The message was delivered in the meantime.
    if (!isWaiting(getState(), queued)) return;
    const { customId, channelId, streamMessage } = queued;
    try {
      const infraction = await sendMessage(`messaging:${channelId}`, { ...streamMessage, customId });
      dispatch(updateMessageOnQueue(customId, infraction || 'received'));
      if (infraction && infraction !== 'parked') dispatch(setWarning(channelId, true));
    } catch (error) {
      logError(error);
      if (isWaiting(getState(), queued)) dispatch(updateMessageOnQueue(customId, 'failed'));
      // The message has arrived after all, so hide the error.
      else takeFailureAway();
    }
  };

function toAttachment({ file, url, thumb_url }: UploadedFile): Attachment {
  const named = { fallback: file.name, title: file.name };
  if (file.kind === 'image') return { type: 'image', fallback: file.uri, image_url: url };
  if (file.kind === 'video') return { type: 'video', ...named, thumb_url, asset_url: url, mime_type: 'video/mp4' };
  return { type: 'file', ...named, asset_url: url };
}
