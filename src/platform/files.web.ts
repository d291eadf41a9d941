import type { MediaOptions, PickedFile } from './files';

/** The browser's file input, as a promise: the chosen files, none when the choice was cancelled. */
function choose(accept: string, multiple: boolean): Promise<File[]> {
  return new Promise((resolve) => {
    const input = document.createElement('input');
    Object.assign(input, { type: 'file', accept, multiple });
    input.addEventListener('change', () => resolve([...(input.files ?? [])]));
    input.addEventListener('cancel', () => resolve([]));
    input.click();
  });
}

const kindOf = ({ type }: File) => (type.startsWith('video/') ? 'video' : type.startsWith('image/') ? 'image' : 'document');

const picked = (file: File): PickedFile => ({ uri: URL.createObjectURL(file), name: file.name, type: file.type, kind: kindOf(file) });

export async function pickMedia({ images = true, videos = false, most = 1 }: MediaOptions = {}): Promise<PickedFile[]> {
  const files = await choose([images && 'image/*', videos && 'video/*'].filter(Boolean).join(','), most > 1);
  return files.slice(0, most).map(picked);
}

export async function pickDocument(types: string[]): Promise<PickedFile | undefined> {
  const [file] = await choose(types.join(','), false);
  return file && picked(file);
}
