import type { GlyphName } from '@brcv/brindlecove-shared-react/Icon';
import type { Attachment } from 'stream-chat';

type Kind = { icon: GlyphName; label: string };

const photo: Kind = { icon: 'camera', label: 'newChat.photo' };
const file: Kind = { icon: 'file', label: 'newChat.file' };

/** Attachments that users choose to send. Others are link previews, which the chat service adds to texts. */
const kinds: Readonly<Record<string, Kind>> = { image: photo, giphy: photo, video: { icon: 'video', label: 'newChat.video' }, file };

type Attached = { text?: string | null; attachments?: readonly Attachment[] | null };

/** Returns the icon and label of an attachment, for lists and quotes. A link preview needs none, because the message has a text. */
export function attachedKind({ text, attachments }: Attached): Kind | undefined {
  const first = attachments?.[0];
  return first && (kinds[first.type ?? ''] ?? (text ? undefined : file));
}
