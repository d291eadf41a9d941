import { Platform } from 'react-native';
import type { Attachment } from 'stream-chat';
import { z } from 'zod';
import { ownFiles } from '../platform/ownFiles';
import { wasDuringReload } from '../platform/pageClosing';
import { pageStorage } from '../platform/pageStorage';
import type { AppStore, AppThunk, RootState } from '../reducers/store';
import { bringBackWork, type UnsavedWork, unsavedWorkOf } from '../reducers/unsavedWork';
import type { ChatUpload, QueuedMessage } from '../services/chat';
import { deviceEvents } from '../utils/deviceEvents';
import { oneAtATime } from '../utils/inTurn';
import { keptDrafts } from '../utils/keptDrafts';
import { logError } from '../utils/logError';
import { requestedProfile } from '../utils/requestedProfile';
import { unsentMedia } from '../utils/unsentMedia';

/** Several cleaners may use the same device. */
const keyOf = (contractorId: number | string) => `brindlecove_cleaner:unsaved_work_${contractorId}`;

const stored = z.object({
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
      changedAt: z.number().optional(),
      createdAt: z.coerce.date(),
      channelId: z.string(),
      follows: z.string().optional(),
    }),
  ),
  quantities: z.record(z.string(), z.record(z.string(), z.union([z.number(), z.string()]).nullable())),
});

const read = async (key: string) => stored.safeParse(JSON.parse((await pageStorage.getItem(key)) ?? 'null')).data;

const inTurn = oneAtATime();

/** Restores the cleaner's unsaved work from the device, and then stores each change there. Returns a function that stops this. */
export function keepUnsavedWork({ getState, dispatch, subscribe }: AppStore): () => void {
  const { id: contractorId } = getState().contractor;
  const key = keyOf(contractorId);
  let stop: (() => void) | undefined;
  let isOver = false;

  let known = getState();
  const keepChange = () => {
    const before = known;
    known = getState();
    // A log-out clears the store, maybe before the screens unmount.
    if (known.contractor.id !== contractorId) return;
    if (known.messages === before.messages && known.inventory.unsaved === before.inventory.unsaved) return;
    const work = JSON.stringify(unsavedWorkOf(known));
    inTurn(() => pageStorage.setItem(key, work)).catch(logError);
  };

  const begin = async () => {
    const left = await read(key).catch(logError);
    if (isOver) return;
    stop = subscribe(keepChange);
    if (left) dispatch(bringBackWork(interrupted(left)));
    removeSentFiles(getState());
  };
  inTurn(begin).catch(logError);
  return () => {
    isOver = true;
    stop?.();
  };
}

const removeSentFiles = ({ contractor, messages }: RootState) =>
  ownFiles.ofChat(contractor.id).removeAllBut(({ uri }) => messages.uploads.some(({ file }) => file.uri === uri));

/** Logs out. Messages and counts stay on the device. Drafts of forms are deleted, because they may contain a date of birth. */
export const startLogOut = (): AppThunk => async (_, getState) => {
  const state = getState();
  keptDrafts.end(state.contractor.id).catch(logError);
  deviceEvents.emit('onLogout');
  removeSentFiles(state);
};

/** Logs out of a deleted account, and deletes all of the cleaner's data on the device. */
export const logOutDeletedAccount = (): AppThunk => async (dispatch, getState) => {
  const { id } = getState().contractor;
  await dispatch(startLogOut());
  inTurn(() => pageStorage.removeItem(keyOf(id))).catch(logError);
  ownFiles.ofChat(id).removeAllBut(() => false);
  unsentMedia.forget(id).catch(logError);
  requestedProfile.forget(id);
};

const wasInFlight = ({ status, changedAt = 0 }: QueuedMessage) =>
  status === 'sending' || (status === 'failed' && wasDuringReload(changedAt));

/** Marks everything that was in flight as interrupted. */
const interrupted = ({ drafts, quantities, ...left }: UnsavedWork): UnsavedWork => ({
  drafts,
  quantities,
  uploads: left.uploads.flatMap(interruptedUpload),
  messages: left.messages.map((message) => (wasInFlight(message) ? { ...message, status: 'interrupted' } : message)),
});

/** A browser loses its files when the page closes, except those that the chat service has. */
function interruptedUpload(upload: ChatUpload): ChatUpload | [] {
  if (upload.status === 'uploaded') return { ...upload, file: { ...upload.file, uri: upload.url } };
  return Platform.OS === 'web' ? [] : { ...upload, status: 'failed' };
}
