/*
 * Loads the project types; settings in the caller's `config` are spread last and so override the
 * ones given here.
 */
import { type ErrorHandling, http } from './http';
import type { ProjectType } from './projects';

export async function fetchProjectTypes(config?: ErrorHandling): Promise<ProjectType[]> {
  const { data } = await http.get<{ data: { items: ProjectType[] } }>('/api/3.0/project-types', {
    answer: 'record',
    lists: ['data.items'],
    ...config,
  });
  return data.data.items;
}
