import { Asset, AssetField, getPermissionsAsync, MediaType, presentPermissionsPicker, Query } from 'expo-media-library';
import type { PickedFile } from './files';
import { permissions } from './permissions';

export type LibraryPhoto = {
  id: string;
  uri: string;
  /** Whether the cleaner has already selected it, as in a browser, where the app sees no other photos. */
  isChosen?: boolean;
};

export type PhotoLibrary = {
  /** Asks for all permissions that the app needs to show the library. */
  requestAccess: () => Promise<boolean>;
  /** Checks these permissions without asking. */
  hasAccess: () => Promise<boolean>;
  /** Whether the app may see only some photos. Undefined if the device can't tell. */
  isLimited: () => Promise<boolean | undefined>;
  /** Lets the cleaner allow more photos. */
  allowMore: () => Promise<void>;
  /** Returns `count` photos after the first `offset`, newest first. At the end of the library there are fewer. */
  page: (offset: number, count: number) => Promise<LibraryPhoto[]>;
  read: (photo: LibraryPhoto) => Promise<Pick<PickedFile, 'uri' | 'width' | 'height' | 'exif'> & { mimeType?: string }>;
};

export const openPhotoLibrary = (): PhotoLibrary => phone;

const phone: PhotoLibrary = {
  async requestAccess() {
    const camera = await permissions.camera.request();
    return camera === 'granted' && (await permissions.photoLibrary.request()) === 'granted';
  },
  hasAccess: async () => (await permissions.camera.status()) === 'granted' && (await permissions.photoLibrary.status()) === 'granted',
  async isLimited() {
    const { accessPrivileges } = await getPermissionsAsync(false, ['photo']);
    return accessPrivileges === 'none' || !accessPrivileges ? undefined : accessPrivileges === 'limited';
  },
  allowMore: () => presentPermissionsPicker(['photo']),
  async page(offset, count) {
    // Photos from messages or downloads often have no creation time. Sorted by that, they would come after thousands of others.
    const photos = new Query()
      .eq(AssetField.MEDIA_TYPE, MediaType.IMAGE)
      .orderBy({ key: AssetField.MODIFICATION_TIME, ascending: false })
      .orderBy({ key: AssetField.CREATION_TIME, ascending: false });
    const found = await photos.offset(offset).limit(count).exeForMetadata();
    return found.map(({ id }) => ({ id, uri: id }));
  },
  async read({ id }) {
    const asset = new Asset(id);
    const [uri, shape, exif] = await Promise.all([asset.getUri(), asset.getShape(), asset.getExif()]);
    return { uri, ...shape, exif };
  },
};
