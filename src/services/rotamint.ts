import { rotamintUrl } from '../utils/config';
import { createClient } from './http';

export const ZelmoClientName = 'ZELMO';

/** Credentials for a project in Rotamint, the sibling scheduling app. */
export type RotamintIntegration = { user_id: number; access_token: string };

export type RotamintAssignee = { id: number; first_name: string; last_name: string | null; photo_url?: string | null };
export type RotamintEmployee = { id: number; first_name: string; last_name: string | null; full_photo_url?: string | null };
export type RotamintCrew = { id: number; name: string; members: { id: number }[] };

export type RotamintAssignees = { assignees: RotamintAssignee[] };
export type RotamintEmployees = { employees?: RotamintEmployee[]; crews?: RotamintCrew[]; company_name?: string };

export type RotamintProject = { assignmentId: number; userId: number; accessToken: string };

/** Client for Rotamint's API. It never sends the cleaner's access token for Zelmo. */
const rotamint = createClient({ baseURL: rotamintUrl });

type Question = {
  /** Name of a list that the response must contain. The response to a change isn't read. */
  list?: string;
  change?: object;
};

async function ask<Answer>(operation: string, project: RotamintProject, { list, change }: Question): Promise<Answer> {
  const { assignmentId, userId, accessToken } = project;
  const { data } = await rotamint.post<Answer>(
    `/api/v1/externalclient/${operation}`,
    { assignment_id: assignmentId, user_id: userId, client_name: ZelmoClientName, ...change },
    { headers: { Authorization: `Bearer ${accessToken}` }, ...(list && { answer: 'record', lists: [list] }) },
  );
  return data;
}

export const fetchAssignees = (project: RotamintProject) =>
  ask<RotamintAssignees>('fetch-project-assignees', project, { list: 'assignees' });

export const fetchEmployees = (project: RotamintProject) => ask<RotamintEmployees>('fetch-employees', project, { list: 'employees' });

/** An empty list removes everybody from the project. */
export const assignEmployees = (project: RotamintProject, assigneeIds: number[]) =>
  ask<unknown>('assign-from-external-client', project, { change: { assignee_ids: assigneeIds } });
