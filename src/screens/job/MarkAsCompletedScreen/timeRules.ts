import type { ProjectState } from '../../../reducers/project';
import { type Dayjs, dayjs, inZone } from '../../../utils/date';
import type { Translate } from '../../../utils/translation';

/** Why a time can't be right yet, or nothing. Days and hours are those of the property. */
export function futureTimeError(time: ProjectState['startedAt'], timezone: string | null | undefined, t: Translate) {
  const dayOf = (moment: typeof time) => inZone(moment, timezone).format('YYYY-MM-DD');
  if (dayOf(time) > dayOf(dayjs())) return t('errors.selectDateInThePast');
  return dayjs(time).isAfter(dayjs(), 'minute') ? t('errors.selectTimeInThePast') : '';
}

export type BrokenRule = { title?: string; message: string };

type HourlyTimes = Pick<ProjectState, 'startedAt' | 'finishedAt' | 'minHourlyAssignmentDuration' | 'maxHourlyAssignmentDuration'>;

/** What forbids the length of a job that is paid by the hour; without a maximum there is no limit. */
export function validateHourlyProject(project: HourlyTimes, t: Translate): BrokenRule | undefined {
  const { minHourlyAssignmentDuration: minutes, maxHourlyAssignmentDuration: most } = project;
  const start = dayjs(project.startedAt);
  const isLaterThan = (other: Dayjs) => dayjs(project.finishedAt).isAfter(other, 'minute');

  if (!isLaterThan(start)) return { message: t('markAsCompletedScreen.beginAfterEnd') };
  if (minutes && !isLaterThan(start.add(minutes, 'minute'))) return { message: t('markAsCompletedScreen.minProjectTime', { minutes }) };
  if (most && isLaterThan(start.add(most, 'minute')))
    return { title: t('markAsCompletedScreen.maxProjectTimeTitle'), message: t('markAsCompletedScreen.maxProjectTimeDescription') };
}
