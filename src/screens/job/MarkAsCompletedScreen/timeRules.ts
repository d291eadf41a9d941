import type { ProjectState } from '../../../reducers/project';
import { inZone, minutesBetween, now } from '../../../utils/date';
import type { Translate } from '../../../utils/translation';

/** Returns an error for a time in the future, or an empty string. Uses the property's time zone. */
export function futureTimeError(time: ProjectState['startedAt'], timezone: string | null | undefined, t: Translate) {
  const dayOf = (value: typeof time) => inZone(value, timezone).format('YYYY-MM-DD');
  if (dayOf(time) > dayOf(now())) return t('errors.selectDateInThePast');
  return minutesBetween(now(), time) > 0 ? t('errors.selectTimeInThePast') : '';
}

export type BrokenRule = { title?: string; message: string };

type HourlyTimes = Pick<ProjectState, 'startedAt' | 'finishedAt' | 'minHourlyAssignmentDuration' | 'maxHourlyAssignmentDuration'>;

/** Returns the rule that an hourly job's duration breaks, if any. Both limits are optional. */
export function validateHourlyProject(project: HourlyTimes, t: Translate): BrokenRule | undefined {
  const { minHourlyAssignmentDuration: minutes, maxHourlyAssignmentDuration: most } = project;
  const spent = minutesBetween(project.startedAt, project.finishedAt);

  if (spent <= 0) return { message: t('markAsCompletedScreen.beginAfterEnd') };
  if (minutes && spent <= minutes) return { message: t('markAsCompletedScreen.minProjectTime', { minutes }) };
  if (most && spent > most)
    return { title: t('markAsCompletedScreen.maxProjectTimeTitle'), message: t('markAsCompletedScreen.maxProjectTimeDescription') };
}
