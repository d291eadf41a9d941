import { useNavigation } from '@react-navigation/native';
import { z } from 'zod';
import { useRouteParams } from '../../../hooks/useRouteParams';

export const PROJECTS_TAB_INDEX = { SCHEDULE: 0, REQUESTS: 1, ACCEPTED: 2 } as const;

const ids = z.array(z.union([z.number(), z.string()])).catch([]);

const screenParams = z.object({
  tabToShow: z.enum(['SCHEDULE', 'REQUESTS', 'ACCEPTED']).optional().catch(undefined),
  /** Ids from a notification. The lists only show these offers and assignments; `projectIds` is for `useNotifiedProject`. */
  offerIds: ids,
  assignmentIds: ids,
  projectIds: ids,
  /** Whether a tapped notification has opened the screen, and its project hasn't been shown yet. */
  isFromParser: z.boolean().catch(false),
});

export type ProjectsParams = Partial<z.infer<typeof screenParams>> & { fromHome?: boolean; visit?: object };

/** Returns the parameters of the projects tab. Validates them, because links and push messages can contain anything. */
export function useScreenParams() {
  const navigation = useNavigation();
  const params = useRouteParams<'CalendarScreen'>() ?? nothing;
  // A new object each time the screen is opened, even for the same projects.
  const visit = params.visit ?? params;
  return {
    ...screenParams.parse(params),
    visit,
    /** Changes the parameters without starting a new visit. */
    changeParams: (changes: Partial<z.infer<typeof screenParams>>) => navigation.setParams({ ...changes, visit }),
  };
}

const nothing: ProjectsParams = {};
