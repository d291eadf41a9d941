/*
 * Loads a cleaner's reviews, score and praise, and sends replies to reviews. `loadReviews` and
 * `loadReview` ask the same address; the parameters decide whether a page or a single review is
 * wanted. The score and the tags are looked up by the cleaner's id and lie in a `data` field
 * inside the body, which may be missing.
 */
import { http, path } from './http';

export type Place = { city?: string | null; state?: string | null; country?: string | null };

export type Reply = { reply_text: string; approved: boolean; approved_at?: string | null; rejected_at?: string | null };

export type Review = {
  id: number;
  rating: number;
  text?: string | null;
  reviewDate?: string | null;
  location: Place | null;
  reviewTags: { tag_token: string; positive: boolean }[] | null;
  reply: Reply | null;
};

export type ReviewsAnswer = {
  reviews: Review[];
  pagination: { page: number; total: number; per_page: number };
  cleanerLocation: Place | null;
};

/** Without `starRatings`, all reviews are returned; without `order`, the newest come first. */
export type ReviewsQuery = { query?: string; starRatings?: number[]; order?: 'ASC' };

const REVIEWS_OF_PAGE = 5;

export async function loadReviews(page: number, { query, starRatings, order }: ReviewsQuery): Promise<ReviewsAnswer> {
  // Filters that aren't set are left out, as is an empty `query`. For page 1 with the query
  // "Kitchen" and the ratings 4 and 5, the request has `page` 1, `per_page` 5, `query` "kitchen"
  // and `starRatings` "4,5".
  const params = {
    page,
    per_page: REVIEWS_OF_PAGE,
    ...(query && { query: query.toLowerCase() }),
    ...(starRatings && { starRatings: starRatings.join(',') }),
    ...(order && { order }),
  };
  const { data } = await http.get<ReviewsAnswer>('/api/3.0/contractors/reviews', { answer: 'record', lists: ['reviews'], params });
  // Fails here, so that callers can read `pagination` without checking it first.
  if (!data.pagination) throw new Error('The list of reviews has no pagination.');
  return data;
}

export async function loadReview(reviewId: string | number): Promise<{ review?: Review; cleanerLocation: Place | null }> {
  const { data } = await http.get<ReviewsAnswer>('/api/3.0/contractors/reviews', {
    answer: 'record',
    lists: ['reviews'],
    params: { reviewId },
  });
  // The answer is still a list. If it is empty, `review` is undefined while `cleanerLocation` is
  // returned as usual.
  return { review: data.reviews[0], cleanerLocation: data.cleanerLocation };
}

/**
 * Returns nothing of the stored reply, so a caller that needs its approval state has to load the
 * review again.
 */
export async function replyToReview(reviewId: number, text: string): Promise<void> {
  await http.post('/api/3.0/reply/create', { contractor_references_id: reviewId, reply_text: text });
}

/** The cleaner's score on the marketplace. */
export type ScoreMetricsAnswer = {
  score_level?: 'preferred_access' | 'better_access' | 'standard_access' | 'limited_access' | 'no_access';
  score_state?: string | null;
  customers_retained?: number;
  customers_retained_state?: string | null;
  customers_percentage?: number;
  response_time?: number;
  response_time_state?: string | null;
  response_percentage?: number;
  last_score_metric_date?: string | null;
  last_score_metric_level?: string | null;
  next_update?: string | null;
};

export async function fetchScoreMetrics(contractorId: number | string): Promise<ScoreMetricsAnswer | undefined> {
  const { data } = await http.get<{ data?: ScoreMetricsAnswer }>(path`/api/3.0/cleaners/${contractorId}/score-metrics`, {
    answer: 'record',
  });
  // Undefined if the body has no score, which callers must tell apart from a failed request: that
  // one rejects.
  return data.data;
}

/** Praise or criticism, and how often customers have chosen it. */
export type ReferenceTag = { tag: string; positive: 0 | 1; count: number };

export async function fetchReferenceTags(contractorId: number | string): Promise<ReferenceTag[]> {
  const { data } = await http.get<{ data?: { items?: ReferenceTag[] } }>(
    path`/api/3.0/marketplace-cleaner-profile/${contractorId}/references-grouped-tags`,
    { answer: 'record' },
  );
  // An answer without `data` or without `items` counts as no tags, so callers can always loop over
  // the result.
  return data.data?.items ?? [];
}
