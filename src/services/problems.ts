/*
 * Lists, loads, reports and changes the problems of a property. Reporting and changing share
 * `send`, which builds one form from the draft and the extra fields of its caller. A report goes
 * to the common address with the project's id, a change to the problem's own address with its
 * stored photos as JSON. New photos are uploaded as files in both cases.
 */
import { appendFile } from '../platform/formFile';
import { http, path, UPLOAD_TIMEOUT } from './http';

/** Stored photo of a problem. The server expects it back with all its fields. */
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
  property: { id?: number; alias: string } | null;
  project: { id: number; assignments?: { id: number }[] } | null;
  tags: ProblemPhoto[] | null;
  reporter: {
    id: number;
    name: string;
    has_profile_image: boolean;
    background_color: string;
    initials: string;
    image_full_url: string | null;
  } | null;
  color: string;
  users: unknown[] | null;
};

/** Photo that is only on this device. */
export type NewPhoto = {
  /**
   * Stays on the device: `send` reads only `value` and `date`.
   */
  key: string;
  /** The file's URI. */
  value: string;
  /** Time when it was taken, as "YYYY-MM-DD HH:mm:ss". */
  date: string | null;
};

/**
 * `reportProblem` doesn't send `tags`; only `changeProblem` does. `project` supplies the
 * `project_id` of a report, but in a change it only becomes part of the file names.
 */
export type ProblemDraft = {
  title: string;
  description: string;
  project: { id: number } | null;
  images: readonly NewPhoto[];
  /** Stored photos. Those with `deleted` will be removed. */
  tags: readonly ProblemPhoto[];
};

const address = '/api/3.0/contractors/problems';
const addressOf = (id: number) => path`/api/3.0/contractors/problems/${id}`;

export type ProblemsPage = { data: ProblemApiModel[]; current_page: number; last_page: number; total: number };

export async function fetchProblems(propertyId: number, status: 'unresolved' | 'unresolved,assigned', page: number): Promise<ProblemsPage> {
  // Asks for ten problems at a time, newest first, so page 2 holds the 11th to the 20th.
  const { data } = await http.get<ProblemsPage>(address, {
    answer: 'record',
    lists: ['data'],
    params: { propertyId, status, paginate: 'true', page, perPage: 10, sort: 'desc', sortKey: 'created_at' },
  });
  return data;
}

export async function fetchProblem(id: number): Promise<ProblemApiModel> {
  const { data } = await http.get<ProblemApiModel>(addressOf(id), { answer: 'recordWithId' });
  return data;
}

export const reportProblem = (draft: ProblemDraft) => send(address, draft, ['project_id', String(draft.project?.id)]);

/** Changes a problem. The server expects all stored photos back, including those to be removed. */
export const changeProblem = (id: number, draft: ProblemDraft) =>
  send(addressOf(id), draft, ...draft.tags.map((photo): Field => ['tags[]', JSON.stringify(photo)]));

/**
 * Pairs in a list, not a record, because the name `tags[]` repeats for each stored photo.
 */
type Field = [name: string, value: string];

async function send(url: string, { title, description, project, images }: ProblemDraft, ...fields: Field[]): Promise<ProblemApiModel> {
  const form = new FormData();
  form.append('title', title);
  if (description) form.append('description', description);
  for (const [name, value] of fields) form.append(name, value);
  // The index ties a file to its date: the second photo becomes `images[1][image]` and
  // `images[1][date]`.
  for (const [i, { value: uri, date }] of images.entries()) {
    // The index keeps the names within one form distinct even if two photos are added in the same
    // millisecond.
    const name = `problem-image#${i}${project?.id ?? ''}${Date.now()}`;
    await appendFile(form, `images[${i}][image]`, { uri, name, type: 'image/jpg' });
    form.append(`images[${i}][date]`, date ?? '');
  }
  const { data } = await http.postForm<ProblemApiModel>(url, form, { answer: 'record', timeout: UPLOAD_TIMEOUT });
  return data;
}
