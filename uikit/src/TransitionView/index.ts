export { TransitionView } from './TransitionView';
