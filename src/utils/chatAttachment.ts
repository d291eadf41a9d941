import type { GlyphName } from '@brcv/brindlecove-shared-react/Icon';
import type { Attachment } from 'stream-chat';

type Kind = { icon: GlyphName; label: string };

const photo: Kind = { icon: 'camera', label: 'newChat.photo' };
const file: Kind = { icon: 'file', label: 'newChat.file' };

/** The kinds that people choose to send; with their text also comes what the service finds behind its links. */
const kinds: Readonly<Record<string, Kind>> = { image: photo, giphy: photo, video: { icon: 'video', label: 'newChat.video' }, file };

type Attached = { text?: string | null; attachments?: readonly Attachment[] | null };

/** What lists and quotes call a message that came with something, unless its text says more. */
export function attachedKind({ text, attachments }: Attached): Kind | undefined {
  const first = attachments?.[0];
  return first && (kinds[first.type ?? ''] ?? (text ? undefined : file));
}
