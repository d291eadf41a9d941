import { Directory, File, Paths } from 'expo-file-system';

/** URIs of the files that were moved since the app started. */
const moved = new Set<string>();

/** Folder for files that must not get lost. Android clears the cache when it needs space. */
function safeFolder(name: string) {
  const folder = new Directory(Paths.document, name);
  return {
    /** Moves a file out of the cache, which is fast and needs no extra space. Returns its new URI, or the old one if that fails. */
    keep(uri: string): string {
      if (!uri.startsWith(Paths.cache.uri)) return uri;
      try {
        const file = new File(uri);
        folder.create({ idempotent: true });
        file.moveSync(folder);
        moved.add(file.uri);
        return file.uri;
      } catch (error) {
        console.warn('The file stays in the cache:', error);
        return uri;
      }
    },
    /** Ignores files outside the folder. */
    remove(uri: string): void {
      if (uri.startsWith(folder.uri)) removeFile(new File(uri));
    },
    /** Returns the URIs of the files that were still in use when the app ended. */
    left(): string[] {
      const files = folder.exists ? folder.list() : [];
      return files.map(({ uri }) => uri).filter((uri) => !moved.has(uri));
    },
    removeAllBut(isNeeded: (file: { uri: string }) => boolean): void {
      if (!folder.exists) return;
      for (const file of folder.list()) if (!isNeeded(file)) removeFile(file);
    },
  };
}

/** Only logs a failure, because it must not stop the caller. */
export function removeFile(file: File | Directory) {
  try {
    file.delete();
  } catch (error) {
    console.warn('A file stays behind:', error);
  }
}

export const ownFiles = {
  /** Photos and videos that are being sent to jobs. */
  ofJobs: safeFolder('unsent'),
  /** Attachments of a cleaner's messages. */
  ofChat: (cleaner: number | string) => safeFolder(`chat_${cleaner}`),
  /** Photos of receipts that are being uploaded, maybe beyond a log-out. */
  ofReceipts: safeFolder('receipts'),
  /** A cleaner's photos of problems and of their work. */
  ofForms: (cleaner: number | string) => safeFolder(`forms_${cleaner}`),
};
