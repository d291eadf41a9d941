import type { PickedFile } from './files';
import { pickMedia } from './files.web';
import type { PhotoLibrary } from './photoLibrary';

/** Browsers show the app only photos that the cleaner selects, so their file dialog opens first. */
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
