/** Parts above and below the cards of the details. */
export { BoxHeaderInfoProperty } from './BoxHeaderInfoProperty';
export { BoxHour } from './BoxHour';
export { ButtonAssignRotamint } from './ButtonAssignRotamint';
export { ButtonStartProject, type ButtonStartProjectProps } from './ButtonStartProject';
export { ButtonsManageProject, type ButtonsManageProjectProps } from './ButtonsManageProject';
export { RotamintAssigneesCard, type RotamintAssigneesCardProps } from './RotamintAssigneesCard';
