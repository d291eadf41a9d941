import { http } from './http';
import type { ProjectType } from './projects';

export async function fetchProjectTypes(): Promise<ProjectType[]> {
  const { data } = await http.get<{ data: { items: ProjectType[] } }>('/api/3.0/project-types', {
    answer: 'record',
    lists: ['data.items'],
  });
  return data.data.items;
}
