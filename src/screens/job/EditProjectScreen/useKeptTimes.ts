import { z } from 'zod';
import { isStartChanged, keepCompletion } from '../../../actions/projects';
import { useKeptDraft } from '../../../hooks/useKeptDraft';
import type { ProjectState } from '../../../reducers/project';
import { useAppDispatch } from '../../../reducers/store';
import { dayjs } from '../../../utils/date';

/** Parsed with `dayjs`, because `Date` doesn't support all of the server's formats. */
const storedTime = z.custom<ProjectState['startedAt']>().transform((time) => dayjs(time));

/** The changes that are sent when the job is completed. */
const changes = z.object({
  startedAt: storedTime.nullable(),
  recordedStart: storedTime.nullable(),
  finishedAt: storedTime.nullable(),
  changeReason: z.string().optional(),
});

/** Keeps a draft of an hourly job's changed times and their reason. Leaving `MarkAsCompletedScreen` only clears the end time. */
export function useKeptTimes(project: ProjectState) {
  const dispatch = useAppDispatch();
  const { assignmentId, completed, finishedAt, changeReason } = project;
  useKeptDraft({
    name: `completion_${assignmentId}`,
    schema: changes,
    read: () => !completed && Boolean(isStartChanged(project) || finishedAt || changeReason) && project,
    restore: (kept) => void dispatch(keepCompletion(kept)),
  });
}
