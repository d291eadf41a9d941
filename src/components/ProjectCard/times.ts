import type { CalendarEvent } from '../../services/projects';
import { PROJECT_STATUS } from '../../utils/projectStatus';

export const hasStarted = ({ status }: CalendarEvent) => status === PROJECT_STATUS.inProgress || status === PROJECT_STATUS.completed;

/** Returns when the work starts or has started, e.g. "Thu, Mar 5 • 9:00 AM". */
export const startOf = (event: CalendarEvent, usesMilitaryTime?: boolean) =>
  hasStarted(event)
    ? join(event.formattedAssignmentStartDateString, event.formattedAssignmentStartTimeString, usesMilitaryTime)
    : join(event.formattedProjectStartDateString, event.projectStartTimeString, usesMilitaryTime);

/** Returns when the work should end or has ended. */
export const endOf = (event: CalendarEvent, usesMilitaryTime?: boolean) =>
  event.status === PROJECT_STATUS.completed
    ? join(event.formattedAssignmentCompleteDateString, event.formattedAssignmentCompleteTimeString, usesMilitaryTime)
    : join(event.formattedProjectEndDateString, event.projectEndTimeString, usesMilitaryTime);

const join = (date?: string, time?: string, usesMilitaryTime?: boolean) =>
  [date, usesMilitaryTime && time ? toMilitaryTime(time) : time].filter(Boolean).join(' • ');

/** The server sends times like "2:05 PM". Other formats stay unchanged. */
function toMilitaryTime(time: string) {
  const [, hour, minutes, half] = /^(\d{1,2}):(\d{2}) ([AP])M$/i.exec(time) ?? [];
  if (!hour) return time;
  const hours = (Number(hour) % 12) + (half?.toUpperCase() === 'P' ? 12 : 0);
  return `${String(hours).padStart(2, '0')}:${minutes}`;
}
