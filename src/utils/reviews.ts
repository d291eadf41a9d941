import type { Place, Reply } from '../services/profile';
import type { Translate } from './translation';

const PREFIX = 'projects_cleaner.cleaner_reviews.rating_tags.';

/** What a host has chosen to say about a cleaner, in words. */
export function getReviewTagTitle(t: Translate, token: string): string {
  const [first = '', ...others] = token.replace(PREFIX, '').split('_');
  const name = first + others.map((word) => word.charAt(0).toUpperCase() + word.slice(1)).join('');
  return t(`teammateReviews.ratingTags.${name}`);
}

/** Where the host lets homes; when nobody knows, near the cleaner. A city that is its own state goes with its country. */
export function getReviewLocation(location: Place | null = null, cleanerLocation: Place | null = null) {
  const place = location ?? cleanerLocation;
  if (!place) return null;
  const { city, state, country } = place;
  return { city, complement: state === city ? country : state };
}

/** "Vacation Rental Host in Miami, Florida", or nothing when either is unknown. */
export function hostLine(t: Translate, location: Place | null | undefined, cleanerLocation: Place | null) {
  const { city, complement } = getReviewLocation(location, cleanerLocation) ?? {};
  return city && complement ? t('marketplaceReviews.byAHost', { city, state: complement }) : '';
}

/** Whether there is a reply that shows or waits. One that was refused makes room for another. */
export const isReplied = (reply: Reply | null | undefined): reply is Reply => Boolean(reply && (reply.approved || !reply.rejected_at));
