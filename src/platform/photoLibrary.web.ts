import type { PickedFile } from './files';
import { pickMedia } from './files.web';
import type { PhotoLibrary } from './photoLibrary';

/** A browser shows the app only the photos that the cleaner chooses in its own dialog, which opens first. */
export function openPhotoLibrary(): PhotoLibrary {
  let chosen: PickedFile[] = [];
  const allowMore = async () => {
    chosen = [...(await pickMedia({ most: Number.POSITIVE_INFINITY })), ...chosen];
  };
  return {
    requestAccess: async () => true,
    hasAccess: async () => true,
    isLimited: async () => true,
    allowMore,
    async page(offset, count) {
      if (chosen.length === 0) await allowMore();
      return chosen.slice(offset, offset + count).map(({ uri }) => ({ id: uri, uri, isChosen: true }));
    },
    read: async ({ id }) => chosen.find(({ uri }) => uri === id) ?? { uri: id },
  };
}
