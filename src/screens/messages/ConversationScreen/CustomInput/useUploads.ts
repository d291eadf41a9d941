import { useState } from 'react';
import type { Channel } from 'stream-chat';
import type { ChatFile } from '../../../../actions/chat';
import { fileContent } from '../../../../platform/fileContent';
import { randomId } from '../../../../platform/random';
import { logError } from '../../../../utils/logError';

export type ChatUpload = { id: string; file: ChatFile; status: 'uploading' | 'uploaded' | 'failed'; url: string; thumb_url?: string };

/** The files that go with the next message. Each is on its way to the chat service as soon as it is chosen. */
export function useUploads(channel: Channel) {
  const [uploads, setUploads] = useState<ChatUpload[]>([]);

  const change = (id: string, changes: Partial<ChatUpload>) =>
    setUploads((current) => current.map((one) => (one.id === id ? { ...one, ...changes } : one)));

  const send = async (id: string, { uri, name, type, kind }: ChatFile) => {
    try {
      const content = await fileContent(uri);
      const answer = await (kind === 'image' ? channel.sendImage(content, name, type) : channel.sendFile(content, name, type));
      change(id, { status: 'uploaded', url: answer.file, thumb_url: answer.thumb_url });
    } catch (error) {
      logError(error);
      change(id, { status: 'failed' });
    }
  };

  return {
    uploads,
    addFile: (file: ChatFile) => {
      const id = randomId();
      setUploads((current) => [...current, { id, file, status: 'uploading', url: '' }]);
      send(id, file);
    },
    retry: ({ id, file }: ChatUpload) => {
      change(id, { status: 'uploading' });
      send(id, file);
    },
    remove: ({ id }: ChatUpload) => setUploads((current) => current.filter((one) => one.id !== id)),
    clear: () => setUploads([]),
  };
}
