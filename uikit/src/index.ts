export { BCCard } from './BCCard';
export { BCContainerWithDefaultProps as BCContainer } from './BCContainer';
export { BCDivider } from './BCDivider';
export { BCScreenContainer } from './BCScreenContainer';
export { BCText, type BCTextProps } from './BCText';
