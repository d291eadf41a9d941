import type { ProjectState } from '../../../reducers/project';

const KEYNEST = 13;

/** Whether the cleaner has to collect the property's key at a store. */
export const hasKeyNestPickup = ({ propertyAccessIntegration, isAssignment, accessCode }: ProjectState) =>
  propertyAccessIntegration?.platform_id === KEYNEST && Boolean(isAssignment) && Boolean(accessCode);
