import type { GlyphName } from '@brcv/brindlecove-shared-react/Icon';
import type { Attachment } from 'stream-chat';

type Kind = { icon: GlyphName; label: string };

const photo: Kind = { icon: 'camera', label: 'newChat.photo' };
const file: Kind = { icon: 'file', label: 'newChat.file' };

const kinds: Readonly<Record<string, Kind>> = { image: photo, giphy: photo, video: { icon: 'video', label: 'newChat.video' }, file };

type Attached = { text?: string | null; attachments?: readonly Attachment[] | null };

/** Returns the attachments that the author chose, without the link previews that the chat service adds to texts. */
export const chosenAttachments = ({ attachments }: Attached) => (attachments ?? []).filter(({ og_scrape_url }) => !og_scrape_url);

/** Returns the icon and label of an attachment, for lists and quotes. One of an unknown type needs none if the message has a text. */
export function attachedKind(message: Attached): Kind | undefined {
  const [first] = chosenAttachments(message);
  return first && (kinds[first.type ?? ''] ?? (message.text ? undefined : file));
}
