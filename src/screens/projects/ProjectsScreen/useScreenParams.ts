import { useNavigation } from '@react-navigation/native';
import { z } from 'zod';
import { useRouteParams } from '../../../hooks/useRouteParams';

export const PROJECTS_TAB_INDEX = { SCHEDULE: 0, REQUESTS: 1, ACCEPTED: 2 } as const;

const ids = z.array(z.union([z.number(), z.string()])).catch([]);

const screenParams = z.object({
  tabToShow: z.enum(['SCHEDULE', 'REQUESTS', 'ACCEPTED']).optional().catch(undefined),
  /** What a notification is about: the lists show only that. */
  offerIds: ids,
  assignmentIds: ids,
  projectIds: ids,
  /** Whether a tapped notification has led here, and still waits for its projects. */
  isFromParser: z.boolean().catch(false),
});

export type ProjectsParams = Partial<z.infer<typeof screenParams>> & { fromHome?: boolean; visit?: object };

/** What the projects tab was opened with. Links and push messages can send anything. */
export function useScreenParams() {
  const navigation = useNavigation();
  const params = useRouteParams<'CalendarScreen'>() ?? nothing;
  // Another record each time that something leads here, also about the same projects.
  const visit = params.visit ?? params;
  return {
    ...screenParams.parse(params),
    visit,
    /** What the screen itself changes is no other visit. */
    changeParams: (changes: Partial<z.infer<typeof screenParams>>) => navigation.setParams({ ...changes, visit }),
  };
}

const nothing: ProjectsParams = {};
