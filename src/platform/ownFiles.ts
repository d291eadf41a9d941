import { Directory, File, Paths } from 'expo-file-system';

/** A room for files that the app answers for itself: what lies in its cache Android clears away when it wants the room. */
function room(name: string) {
  const folder = new Directory(Paths.document, name);
  return {
    /** Moves a file out of the cache, which takes neither room nor time. Gives its new address, or the old one where it has to stay. */
    keep(uri: string): string {
      if (!uri.startsWith(Paths.cache.uri)) return uri;
      try {
        const file = new File(uri);
        folder.create({ idempotent: true });
        file.moveSync(folder);
        return file.uri;
      } catch (error) {
        console.warn('The file stays in the cache:', error);
        return uri;
      }
    },
    /** Leaves alone what lies elsewhere. */
    remove(uri: string): void {
      if (uri.startsWith(folder.uri)) removeFile(new File(uri));
    },
    removeAllBut(isAwaited: (file: { uri: string }) => boolean): void {
      if (!folder.exists) return;
      for (const file of folder.list()) if (!isAwaited(file)) removeFile(file);
    },
  };
}

/** One that stays is no reason to stop. */
export function removeFile(file: File | Directory) {
  try {
    file.delete();
  } catch (error) {
    console.warn('A file stays behind:', error);
  }
}

export const ownFiles = {
  /** Photos and videos on their way to a job. */
  ofJobs: room('unsent'),
  /** What goes with a cleaner's messages. */
  ofChat: (cleaner: number | string) => room(`chat_${cleaner}`),
  /** A cleaner's photos of what is broken and of their work, and receipts. */
  ofForms: (cleaner: number | string) => room(`forms_${cleaner}`),
};
