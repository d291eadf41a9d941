import { Platform } from 'react-native';
import type { Attachment } from 'stream-chat';
import { z } from 'zod';
import { ownFiles } from '../platform/ownFiles';
import { pageStorage } from '../platform/pageStorage';
import type { AppStore } from '../reducers/store';
import { bringBackWork, type UnsavedWork, unsavedWorkOf } from '../reducers/unsavedWork';
import type { ChatUpload } from '../services/chat';
import { oneAtATime } from '../utils/inTurn';
import { logError } from '../utils/logError';

const key = 'brindlecove_cleaner:unsaved_work';

const stored = z.object({
  /** Whose it is: the phone may have another cleaner by the next start. */
  contractorId: z.union([z.number(), z.string()]),
  drafts: z.record(z.string(), z.object({ text: z.string(), answeredId: z.string().optional() })),
  uploads: z.array(
    z.object({
      id: z.string(),
      channelId: z.string(),
      file: z.object({ uri: z.string(), name: z.string(), type: z.string(), kind: z.enum(['image', 'video', 'document']) }),
      status: z.enum(['uploading', 'uploaded', 'failed']),
      url: z.string(),
      thumb_url: z.string().optional(),
    }),
  ),
  messages: z.array(
    z.object({
      customId: z.string(),
      streamMessage: z.object({
        text: z.string().optional(),
        attachments: z.array(z.custom<Attachment>((value) => typeof value === 'object')).optional(),
        mentioned_users: z.array(z.string()).optional(),
        quoted_message_id: z.string().nullish(),
      }),
      status: z.string(),
      createdAt: z.coerce.date(),
      channelId: z.string(),
      follows: z.string().optional(),
    }),
  ),
  quantities: z.record(z.string(), z.record(z.string(), z.union([z.number(), z.string()]).nullable())),
});

const read = async () => stored.safeParse(JSON.parse((await pageStorage.getItem(key)) ?? 'null')).data;

const inTurn = oneAtATime();

/**
 * Brings back what was cut off when the app ended, or when the cleaner had to log in again, and keeps each change on the device
 * from then on. Gives the way to stop.
 */
export function keepUnsavedWork({ getState, dispatch, subscribe }: AppStore): () => void {
  const { id: contractorId } = getState().contractor;
  let stop: (() => void) | undefined;
  let isOver = false;

  let known = getState();
  const keepChange = () => {
    const before = known;
    known = getState();
    if (known.messages === before.messages && known.inventory.unsaved === before.inventory.unsaved) return;
    const work = JSON.stringify({ contractorId, ...unsavedWorkOf(known) });
    inTurn(() => pageStorage.setItem(key, work)).catch(logError);
  };

  const begin = async () => {
    const left = await read().catch(logError);
    if (isOver) return;
    stop = subscribe(keepChange);
    if (left?.contractorId === contractorId) dispatch(bringBackWork(interrupted(left)));
    else await pageStorage.removeItem(key);
    const { uploads } = getState().messages;
    ownFiles.ofChat.removeAllBut(({ uri }) => uploads.some(({ file }) => file.uri === uri));
  };
  inTurn(begin).catch(logError);
  return () => {
    isOver = true;
    stop?.();
  };
}

/** As it is after the end of what was under way. */
const interrupted = ({ drafts, quantities, ...left }: UnsavedWork): UnsavedWork => ({
  drafts,
  quantities,
  uploads: left.uploads.flatMap(interruptedUpload),
  messages: left.messages.map((message) => (message.status === 'sending' ? { ...message, status: 'interrupted' } : message)),
});

/** A browser's files end with the page, but for those that the chat service has. */
function interruptedUpload(upload: ChatUpload): ChatUpload | [] {
  if (upload.status === 'uploaded') return { ...upload, file: { ...upload.file, uri: upload.url } };
  return Platform.OS === 'web' ? [] : { ...upload, status: 'failed' };
}
