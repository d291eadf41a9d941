/** The shared components, for screens. Components import a sibling from its own module. */
export { IconNavigatorWithBadge } from './IconNavigatorWithBadge';
