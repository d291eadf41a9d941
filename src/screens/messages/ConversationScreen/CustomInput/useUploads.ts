import type { Channel } from 'stream-chat';
import { fileContent } from '../../../../platform/fileContent';
import { ownFiles } from '../../../../platform/ownFiles';
import { randomId } from '../../../../platform/random';
import { addUpload, removeUploads, updateUpload } from '../../../../reducers/messages';
import { useAppDispatch, useAppSelector } from '../../../../reducers/store';
import type { ChatFile, ChatUpload } from '../../../../services/chat';
import { UPLOAD_TIMEOUT } from '../../../../services/http';
import { logError } from '../../../../utils/logError';

/** Uploads the attachments of the next message as soon as they are chosen. They stay when the cleaner leaves the conversation. */
export function useUploads(channel: Channel) {
  const dispatch = useAppDispatch();
  const channelId = channel.id ?? '';
  const uploads = useAppSelector(({ messages }) => messages.uploads).filter((one) => one.channelId === channelId);
  const contractorId = useAppSelector((state) => state.contractor.id);

  const send = async (id: string, { uri, name, type, kind }: ChatFile) => {
    try {
      const content = await fileContent(uri);
      // Only photos have a time limit, because a video may take longer on a slow connection.
      const answer = await (kind === 'image'
        ? channel.sendImage(content, name, type, undefined, { timeout: UPLOAD_TIMEOUT })
        : channel.sendFile(content, name, type));
      dispatch(updateUpload(id, { status: 'uploaded', url: answer.file, thumb_url: answer.thumb_url }));
    } catch (error) {
      logError(error);
      dispatch(updateUpload(id, { status: 'failed' }));
    }
  };

  return {
    uploads,
    addFile: (chosen: ChatFile) => {
      const id = randomId();
      const file = { ...chosen, uri: ownFiles.ofChat(contractorId).keep(chosen.uri) };
      dispatch(addUpload({ id, channelId, file, status: 'uploading', url: '' }));
      send(id, file);
    },
    retry: ({ id, file }: ChatUpload) => {
      dispatch(updateUpload(id, { status: 'uploading' }));
      send(id, file);
    },
    remove: ({ id }: ChatUpload) => dispatch(removeUploads([id])),
    clear: () => dispatch(removeUploads(uploads.map(({ id }) => id))),
  };
}
