import { Asset, AssetField, getPermissionsAsync, MediaType, presentPermissionsPicker, Query } from 'expo-media-library';
import type { PickedFile } from './files';
import { permissions } from './permissions';

export type LibraryPhoto = {
  id: string;
  uri: string;
  /** The cleaner has chosen it already, as in a browser, which shows the app no other photos. */
  isChosen?: boolean;
};

export type PhotoLibrary = {
  /** Asks for what the app needs to look into the library. */
  requestAccess: () => Promise<boolean>;
  /** Whether it may look into it now, without a question. */
  hasAccess: () => Promise<boolean>;
  /** Whether the app may see only some photos; nothing where the phone can't tell. */
  isLimited: () => Promise<boolean | undefined>;
  /** Lets the cleaner allow more of them. */
  allowMore: () => Promise<void>;
  /** The newest photos but the first `offset`; fewer than `count` at the end. */
  page: (offset: number, count: number) => Promise<LibraryPhoto[]>;
  /** All that is needed to prepare a photo. */
  read: (photo: LibraryPhoto) => Promise<Pick<PickedFile, 'uri' | 'width' | 'height' | 'exif'> & { mimeType?: string }>;
};

/** The photos on this phone. */
export const openPhotoLibrary = (): PhotoLibrary => phone;

const phone: PhotoLibrary = {
  async requestAccess() {
    const camera = await permissions.camera.request();
    return camera === 'granted' && (await permissions.photoLibrary.request()) === 'granted';
  },
  hasAccess: async () => (await permissions.camera.status()) === 'granted' && (await permissions.photoLibrary.status()) === 'granted',
  async isLimited() {
    const { accessPrivileges } = await getPermissionsAsync(false, ['photo', 'video']);
    return accessPrivileges === 'none' || !accessPrivileges ? undefined : accessPrivileges === 'limited';
  },
  allowMore: () => presentPermissionsPicker(['photo']),
  async page(offset, count) {
    // What came by a message or a download often doesn't tell when it was taken: by that alone it would stand behind thousands of others.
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
