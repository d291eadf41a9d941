/** Photo, or thumbnail of a video, that shows during the upload. Identified by its `uri`. */
export type LocalMedia = {
  uri: string;
  width?: number | null;
  height?: number | null;
  mimeType?: string;
  date?: string | null;
  base64?: string | null;
  type?: 'image' | 'video';
};

export const withoutUri = <Item extends { uri?: string }>(media: Item[], uri: string) => media.filter((one) => one.uri !== uri);
