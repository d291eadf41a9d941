import type { SharedFile } from './share';

/** Where a browser knows no other apps, the files go to its downloads. */
export async function shareFiles(title: string, files: readonly SharedFile[]): Promise<boolean> {
  const content = await Promise.all(files.map(read));
  if (!navigator.canShare?.({ files: content })) {
    for (const { uri, name } of files) Object.assign(document.createElement('a'), { href: uri, download: name }).click();
    return true;
  }
  try {
    await navigator.share({ title, files: content });
    return true;
  } catch (error) {
    if (error instanceof DOMException && error.name === 'AbortError') return false;
    throw error;
  }
}

async function read({ uri, name }: SharedFile) {
  const content = await (await fetch(uri)).blob();
  return new File([content], name, { type: content.type });
}
