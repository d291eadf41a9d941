import type { Exif, MediaOptions, PickedFile } from './files';
import { laterScript } from './laterScript';
import { photoSize } from './photoEditor';

/** The browser's file input, as a promise: the chosen files, none when the choice was cancelled. */
function choose(accept: string, multiple: boolean): Promise<File[]> {
  // Long after the cleaner's press a browser shows no dialog, and never says so.
  if (navigator.userActivation?.isActive === false) return Promise.resolve([]);
  return new Promise((resolve) => {
    const input = document.createElement('input');
    Object.assign(input, { type: 'file', accept, multiple });
    input.addEventListener('change', () => resolve([...(input.files ?? [])]));
    input.addEventListener('cancel', () => resolve([]));
    input.click();
  });
}

const kindOf = ({ type }: File) => (type.startsWith('video/') ? 'video' : type.startsWith('image/') ? 'image' : 'document');

async function picked(file: File): Promise<PickedFile> {
  const kind = kindOf(file);
  const uri = URL.createObjectURL(file);
  const photo = kind === 'image' ? { ...(await photoSize(uri).catch(() => undefined)), exif: await readExif(file) } : {};
  return { uri, name: file.name, mimeType: file.type, kind, ...photo };
}

/** A photo's notes stand at its beginning. Without them, or without the script that reads them, it is still a photo. */
async function readExif(file: File): Promise<Exif> {
  try {
    const { load } = await laterScript(() => import('exifreader'));
    const { DateTimeOriginal, Orientation } = load(await file.slice(0, 256 * 1024).arrayBuffer());
    return { DateTimeOriginal: DateTimeOriginal?.description, Orientation: Orientation?.value };
  } catch {
    return {};
  }
}

export async function pickMedia({ images = true, videos = false, most = 1 }: MediaOptions = {}): Promise<PickedFile[]> {
  const files = await choose([images && 'image/*', videos && 'video/*'].filter(Boolean).join(','), most > 1);
  const found: PickedFile[] = [];
  // One by one: each photo is opened for its size.
  for (const file of files.slice(0, most)) found.push(await picked(file));
  return found;
}

/** A phone's browser offers its camera among the files. */
export const captureMedia = (kinds: Pick<MediaOptions, 'videos'>): Promise<PickedFile[]> => pickMedia(kinds);

/** A page stays open behind its dialogs. */
export const leftCaptures = async (): Promise<PickedFile[]> => [];

export const pickDocuments = async (types: string[], multiple = false): Promise<PickedFile[]> =>
  Promise.all((await choose(types.join(','), multiple)).map(picked));

export const fileSize = async (uri: string): Promise<number> => (await (await fetch(uri)).blob()).size;
