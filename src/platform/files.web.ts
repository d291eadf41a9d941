import type { Exif, MediaOptions, PickedFile } from './files';
import { laterScript } from './laterScript';
import { photoSize } from './photoEditor';

/** Inputs whose dialog is open. If nothing referred to them, the browser could free them together with their listeners. */
const openInputs = new Set<HTMLInputElement>();

/** Opens the browser's file dialog. Returns the selected files, or none if the cleaner cancels. */
function choose(accept: string, multiple: boolean): Promise<File[]> {
  // Browsers silently open no dialog if the last press was too long ago.
  if (navigator.userActivation?.isActive === false) return Promise.resolve([]);
  return new Promise((resolve) => {
    const input = document.createElement('input');
    Object.assign(input, { type: 'file', accept, multiple });
    const finish = () => {
      openInputs.delete(input);
      resolve([...(input.files ?? [])]);
    };
    input.addEventListener('change', finish);
    input.addEventListener('cancel', finish);
    openInputs.add(input);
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

/** Reads the EXIF data at the start of a photo. Returns an empty object if that isn't possible. */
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
  // One at a time, because finding out the size opens the photo.
  for (const file of files.slice(0, most)) found.push(await picked(file));
  return found;
}

/** Mobile browsers offer the camera in the file dialog. */
export const captureMedia = (kinds: Pick<MediaOptions, 'videos'>): Promise<PickedFile[]> => pickMedia(kinds);

/** A page stays open behind its dialogs, so nothing is left over. */
export const leftCaptures = async (): Promise<PickedFile[]> => [];

export const pickDocuments = async (types: string[], multiple = false): Promise<PickedFile[]> =>
  Promise.all((await choose(types.join(','), multiple)).map(picked));

export const fileSize = async (uri: string): Promise<number> => (await (await fetch(uri)).blob()).size;
