import type { Translate } from './translation';

/** Returns the distance to a property, in whole miles or kilometres. */
export function getDistanceText(t: Translate, distance: number, isDistanceInMiles?: boolean) {
  const unitOf = (count: number) => t(`marketplaceFlow.distance${isDistanceInMiles ? 'Miles' : 'Km'}`, { count });
  if (distance < 1) return `< 1 ${unitOf(1)}`;
  const rounded = Math.round(distance);
  return `${rounded} ${unitOf(rounded)}`;
}
