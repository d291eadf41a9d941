import type { ProjectState } from '../../../reducers/project';

const KEYNEST = 13;

/** Whether the cleaner picks up the property's key in one of KeyNest's stores. */
export const hasKeyNestPickup = ({ propertyAccessIntegration, isAssignment, accessCode }: ProjectState) =>
  propertyAccessIntegration?.platform_id === KEYNEST && Boolean(isAssignment) && Boolean(accessCode);
