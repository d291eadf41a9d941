import { useFormatDate } from '../../../../../hooks/useFormatDate';
import { useT } from '../../../../../hooks/useT';
import { useAppSelector } from '../../../../../reducers/store';
import { inZone } from '../../../../../utils/date';
import type { TimeAndDate, TimeDisplayProps } from './TimeDisplay';

/** Returns the planned start and end, and the actual ones once the job has started. */
export function useBoxHour(): { start: TimeDisplayProps; end: TimeDisplayProps } {
  const t = useT();
  const text = (key: string) => t(`projectDetailsScreen.${key}`);
  const formatDate = useFormatDate();
  const project = useAppSelector((state) => state.project);
  const { isAssignment, assignmentStartedDate, assignmentStartedTime, assignmentCompletedDate, assignmentCompletedTime } = project;
  const hasProjectStarted = Boolean(isAssignment && assignmentStartedDate && assignmentStartedTime);
  const isProjectCompleted = Boolean(isAssignment && assignmentCompletedDate && assignmentCompletedTime);

  const inPropertyZone = (time?: string | null): TimeAndDate => {
    const local = inZone(time ?? Number.NaN, project.propertyTimezone);
    return { time: formatDate(local, 'LT'), date: formatDate(local, `${t('dateFormats.short')} (ddd)`) };
  };
  const { startTime, startDate, endTime, endDate } = project;
  const hasTexts = startTime && startDate && endTime && endDate;
  const plannedStart = hasTexts ? { time: startTime, date: startDate } : inPropertyZone(project.projectStart);
  const plannedEnd = hasTexts ? { time: endTime, date: endDate } : inPropertyZone(project.projectEnd);

  if (!hasProjectStarted) {
    return { start: { label: text('startTime'), ...plannedStart }, end: { label: text('finishBy'), ...plannedEnd } };
  }
  return {
    start: {
      label: text('started'),
      time: assignmentStartedTime,
      date: project.formattedAssignmentStartedDate || plannedStart.date,
      requested: { label: text('requestedStart'), ...plannedStart },
    },
    end: {
      label: text('ended'),
      time: assignmentCompletedTime,
      date: project.formattedAssignmentCompletedDate || plannedEnd.date,
      inProgress: !isProjectCompleted,
      requested: { label: text('requestedEnd'), ...plannedEnd },
    },
  };
}
