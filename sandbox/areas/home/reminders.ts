/*
 * Turns a project into the reminder that the home screen shows for a first job, with the customer
 * and property looked up in the world.
 */
import type { FirstProjectReminder } from '../../../src/services/reminders';
import { clockOf, dayOf, monthDayOf } from '../../times';
import type { World } from '../../world';
import { customerOf } from '../customers';
import { propertyOf } from '../projects/event';
import type { Project } from '../projects/project';

export function reminderOf(world: World, project: Project): FirstProjectReminder {
  const property = propertyOf(world, project);
  // Today, the start time and the date are all judged where the property is. At 22:00 in New York
  // it is already tomorrow in UTC, which would make `isToday` wrong.
  const zone = property.timezone;
  const { userId, firstName, lastName } = customerOf(world, property.ownerId);
  return {
    customer: { userId, firstName, lastName },
    project: {
      id: project.id,
      assignmentId: project.assignmentId ?? 0,
      isToday: dayOf(project.start, zone) === dayOf(Date.now(), zone),
      startTime: clockOf(project.start, zone),
      formattedStartDate: monthDayOf(project.start, zone),
      property: { alias: property.alias, color: property.color },
      projectType: { key: project.type },
    },
  };
}
