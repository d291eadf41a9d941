/*
 * Names the project statuses and gives each a colour; both tables are checked against
 * `ProjectStatus`, so a new status there doesn't compile until it has a colour.
 */
import type { ProjectStatus } from '../services/projects';
import { themeColors } from './themeColors';

export const PROJECT_STATUS = {
  requested: 'requested',
  notStarted: 'not_started',
  inProgress: 'in_progress',
  completed: 'completed',
} as const satisfies Record<string, ProjectStatus>;

export const projectStatusColors: Readonly<Record<ProjectStatus, string>> = {
  requested: themeColors.projectStatus.requested,
  not_started: themeColors.projectStatus.notStarted,
  in_progress: themeColors.projectStatus.inProgress,
  completed: themeColors.projectStatus.completed,
};
