/** A photo or video of a job: stored on the platform, or, with only `uri`, still on its way there. */
export type Media = {
  id?: number;
  url?: string;
  uri?: string;
  type?: 'image' | 'video';
  thumbnail?: string | null;
  video_thumbnail?: string | null;
  video_duration?: number | null;
};

export type StoredMedia = Media & { id: number; url: string };

export type ChecklistItemRecord = {
  id: number;
  description: string;
  checked: 0 | 1 | boolean;
  comment: string | null;
  image_required: 0 | 1;
  note_required: 0 | 1;
  is_subtitle: 0 | 1;
  is_highlighted: 0 | 1;
  photo_url?: string | null;
  cleanerImages?: Media[];
};

/** How much is left of something: a count, typed or pressed, or one of the levels from "full" to "empty"; null until reported. */
export type InventoryItem = { id: number; name: string; tracking_type: string; quantity: number | string | null };

/** Whether a property's key waits in its store. */
export type KeyAvailability = {
  isAvailable: boolean;
  lastUser: string;
  storeData: { storeName: string; storeStreetAddress: string; storeLatitude: number; storeLongitude: number };
};
