import { http } from './http';

/** One stored photo of a problem; the platform wants it back whole. */
export type ProblemPhoto = { [field: string]: unknown; value: string; deleted?: boolean };

export type ProblemApiModel = {
  id: number;
  title: string;
  description: string | null;
  status: string;
  is_inventory: boolean;
  created_at: string;
  created_at_date: string;
  created_at_date_month_only: string;
  created_at_date_day_only: string;
  created_at_time: string;
  property: { id?: number; alias: string };
  project: { id: number; assignments?: { id: number }[] } | null;
  tags: ProblemPhoto[] | null;
  reporter: {
    id: number;
    name: string;
    has_profile_image: boolean;
    background_color: string;
    initials: string;
    image_full_url: string | null;
  };
  color: string;
  users: unknown[] | null;
};

export type ProblemsPage = { data: ProblemApiModel[]; current_page: number; last_page: number; total: number };

/** One page of a property's problems with one of the statuses, the newest first. */
export async function fetchProblems(propertyId: number, status: 'unresolved' | 'unresolved,assigned', page: number): Promise<ProblemsPage> {
  const { data } = await http.get<ProblemsPage>('/api/3.0/contractors/problems', {
    answer: 'record',
    params: { propertyId, status, paginate: 'true', page, perPage: 10, sort: 'desc', sortKey: 'created_at' },
  });
  return data;
}
