/** What the reviewers say of a photo of the cleaner's work. */
export const WORK_PHOTOS_STATUSES = { PENDING: 1, APPROVED: 2, REJECTED: 3 };

/** As many may be on a profile, those that wait for their review included. */
export const MAX_WORK_PHOTOS = 6;
