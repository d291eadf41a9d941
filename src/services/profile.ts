import { http, path } from './http';

type Place = { city?: string | null; state?: string | null; country?: string | null };

export type Review = {
  id: number;
  rating: number;
  text?: string | null;
  reviewDate?: string | null;
  location: Place | null;
  reviewTags: { tag_token: string; positive: boolean }[];
  reply: { reply_text: string; approved: boolean; approved_at?: string | null; rejected_at?: string | null } | null;
};

export type ReviewsAnswer = {
  reviews: Review[];
  pagination: { page: number; total: number; per_page: number };
  cleanerLocation: Place | null;
};

/** How well the cleaner does on the marketplace, and since when. */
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
  return data.data;
}

/** How often customers have named something that they liked or disliked. */
export type ReferenceTag = { tag: string; positive: 0 | 1; count: number };

export async function fetchReferenceTags(contractorId: number | string): Promise<ReferenceTag[]> {
  const { data } = await http.get<{ data: { items: ReferenceTag[] } }>(
    path`/api/3.0/marketplace-cleaner-profile/${contractorId}/references-grouped-tags`,
    { answer: 'record' },
  );
  return data.data.items;
}
