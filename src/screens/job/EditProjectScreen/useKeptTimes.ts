import { z } from 'zod';
import { isStartChanged, keepCompletion } from '../../../actions/projects';
import { useKeptDraft } from '../../../hooks/useKeptDraft';
import type { ProjectState } from '../../../reducers/project';
import { useAppDispatch } from '../../../reducers/store';
import { dayjs } from '../../../utils/date';

/** Read as everywhere else: the phone's own dates don't know every spelling of the platform's. */
const moment = z.custom<ProjectState['startedAt']>().transform((time) => dayjs(time));

/** What the cleaner has changed, until it goes out with the job's completion. */
const changes = z.object({
  startedAt: moment.nullable(),
  recordedStart: moment.nullable(),
  finishedAt: moment.nullable(),
  changeReason: z.string().optional(),
});

/** Keeps the changed times of a job that is paid by the hour, also while the cleaner has gone back from its report for something missing. */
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
