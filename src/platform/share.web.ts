import type { SharedFile } from './share';

/** Shares the files with another app, or downloads them if the browser can't do that. */
export async function shareFiles(title: string, files: readonly SharedFile[]): Promise<boolean> {
  const content = await Promise.all(files.map(read));
  if (navigator.canShare?.({ files: content })) {
    try {
      await navigator.share({ title, files: content });
      return true;
    } catch (error) {
      const reason = error instanceof DOMException && error.name;
      if (reason === 'AbortError') return false;
      // Loading the files took so long that the browser ignores the cleaner's press.
      if (reason !== 'NotAllowedError') throw error;
    }
  }
  for (const [i, { uri, name }] of files.entries()) {
    // Safari drops a download if the next one starts at the same time.
    if (i > 0) await new Promise((resolve) => setTimeout(resolve, 500));
    Object.assign(document.createElement('a'), { href: uri, download: name }).click();
  }
  return true;
}

async function read({ uri, name }: SharedFile) {
  const content = await (await fetch(uri)).blob();
  return new File([content], name, { type: content.type });
}
