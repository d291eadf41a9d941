import type { Media } from '../../services/job';

export type { Media };

export const MEDIA_TYPE = { image: 'image', video: 'video' } as const;

export const isVideo = (media?: Media) => media?.type === MEDIA_TYPE.video;

/** Returns the thumbnail of a video, or the URL of a photo. */
export const stillPictureOf = (media: Media) => (isVideo(media) ? (media.thumbnail ?? media.video_thumbnail) : media.url) ?? undefined;
