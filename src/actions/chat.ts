import type { Attachment, Channel } from 'stream-chat';
import { randomId } from '../platform/random';
import { addMessageToQueue, updateMessageOnQueue } from '../reducers/messages';
import type { AppThunk, RootState } from '../reducers/store';
import { type ChatFile, type QueuedMessage, sendMessage } from '../services/chat';
import { deviceEvents } from '../utils/deviceEvents';
import { logError } from '../utils/logError';
import { takeFailureAway } from '../utils/snackbar';

/** A file that the chat service holds by now. */
export type UploadedFile = { file: ChatFile; url: string; thumb_url?: string };

type Outgoing = { text: string; attachments: readonly UploadedFile[] };

/** Shows a message at once and hands it to the platform, which checks and posts it. */
export const sendMessageToAPI =
  (cid: string, { text, attachments }: Outgoing, quotedMessageId: string | null = null): AppThunk =>
  async (dispatch) => {
    const queued: QueuedMessage = {
      customId: randomId(),
      streamMessage: { text, mentioned_users: [], attachments: attachments.map(toAttachment), quoted_message_id: quotedMessageId },
      status: 'received',
      createdAt: new Date(),
      channelId: cid.replace('messaging:', ''),
    };
    dispatch(addMessageToQueue(queued));
    await dispatch(post(queued));
  };

/** Tries again with the same id, unless only the answer got lost: then the conversation has the message, and the queue no longer. */
export const sendAgain =
  (queued: QueuedMessage, channel: Pick<Channel, 'watch'>): AppThunk =>
  async (dispatch, getState) => {
    dispatch(updateMessageOnQueue(queued.customId, 'received'));
    await channel.watch().catch(logError);
    if (isWaiting(getState(), queued)) await dispatch(post(queued));
  };

const isWaiting = ({ messages }: RootState, { customId }: QueuedMessage) =>
  messages.queuedMessages.some((message) => message.customId === customId);

const post =
  (queued: QueuedMessage): AppThunk =>
  async (dispatch, getState) => {
    const { customId, channelId, streamMessage } = queued;
    try {
      const infraction = await sendMessage(`messaging:${channelId}`, { ...streamMessage, customId });
      if (!infraction) return;
      if (infraction !== 'parked') deviceEvents.emit('messageContainedInfraction');
      dispatch(updateMessageOnQueue(customId, infraction));
    } catch (error) {
      logError(error);
      if (isWaiting(getState(), queued)) dispatch(updateMessageOnQueue(customId, 'failed'));
      else takeFailureAway();
    }
  };

function toAttachment({ file, url, thumb_url }: UploadedFile): Attachment {
  const named = { fallback: file.name, title: file.name };
  if (file.kind === 'image') return { type: 'image', fallback: file.uri, image_url: url };
  if (file.kind === 'video') return { type: 'video', ...named, thumb_url, asset_url: url, mime_type: 'video/mp4' };
  return { type: 'file', ...named, asset_url: url };
}
