import type { PhotoSize, RenderOptions } from './photoEditor';

/** The browser applies the photo's stored orientation. */
const open = (uri: string): Promise<HTMLImageElement> =>
  new Promise((resolve, reject) => {
    const photo = new Image();
    photo.onload = () => resolve(photo);
    photo.onerror = () => reject(new Error('The photo can not be read.'));
    photo.src = uri;
  });

export async function renderPhoto(uri: string, { height, isMirrored, quality }: RenderOptions): Promise<PhotoSize & { uri: string }> {
  const photo = await open(uri);
  // Decode it first. Otherwise drawing a large photo blocks the page.
  await photo.decode();
  const scale = height ? height / photo.naturalHeight : 1;
  const canvas = document.createElement('canvas');
  canvas.width = Math.round(photo.naturalWidth * scale);
  canvas.height = Math.round(photo.naturalHeight * scale);
  const context = canvas.getContext('2d');
  if (isMirrored) context?.setTransform(-1, 0, 0, 1, canvas.width, 0);
  context?.drawImage(photo, 0, 0, canvas.width, canvas.height);
  const size = { width: canvas.width, height: canvas.height };
  return { uri: await saveCanvas(canvas, quality), ...size };
}

export async function photoSize(uri: string): Promise<PhotoSize> {
  const { naturalWidth, naturalHeight } = await open(uri);
  return { width: naturalWidth, height: naturalHeight };
}

/** Returns the URL of a new JPEG file, which the browser keeps until the page closes. Empties the canvas. */
export async function saveCanvas(canvas: HTMLCanvasElement, quality = 0.9): Promise<string> {
  const content = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, 'image/jpeg', quality));
  // Safari limits the memory of all canvases together.
  canvas.width = 0;
  if (!content) throw new Error('The picture is empty.');
  return URL.createObjectURL(content);
}
