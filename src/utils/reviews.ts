import type { Place, Reply } from '../services/profile';
import type { Translate } from './translation';

const PREFIX = 'projects_cleaner.cleaner_reviews.rating_tags.';

/** Returns the text of a tag that a host has chosen for a review. */
export function getReviewTagTitle(t: Translate, token: string): string {
  const [first = '', ...others] = token.replace(PREFIX, '').split('_');
  const name = first + others.map((word) => word.charAt(0).toUpperCase() + word.slice(1)).join('');
  return t(`teammateReviews.ratingTags.${name}`);
}

/** Returns the host's location, or the cleaner's if that is unknown. For a city that is also a state, the country replaces the state. */
export function getReviewLocation(location: Place | null = null, cleanerLocation: Place | null = null) {
  const place = location ?? cleanerLocation;
  if (!place) return null;
  const { city, state, country } = place;
  return { city, complement: state === city ? country : state };
}

/** Returns "Vacation Rental Host in Miami, Florida", or an empty string if part of it is unknown. */
export function hostLine(t: Translate, location: Place | null | undefined, cleanerLocation: Place | null) {
  const { city, complement } = getReviewLocation(location, cleanerLocation) ?? {};
  return city && complement ? t('marketplaceReviews.byAHost', { city, state: complement }) : '';
}

/** Whether there is a reply that is approved or waits for approval. A rejected one can be replaced. */
export const isReplied = (reply: Reply | null | undefined): reply is Reply => Boolean(reply && (reply.approved || !reply.rejected_at));
