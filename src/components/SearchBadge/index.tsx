import { themeColors } from '../../utils/themeColors';
import { IconNavigatorWithBadge } from '../IconNavigatorWithBadge';

type SearchBadgeProps = { color?: string; shouldHighlightBadge?: boolean };

/** Search icon, with a dot while a search is active but its field is hidden. */
export const SearchBadge = ({ color = themeColors.main, shouldHighlightBadge = false }: SearchBadgeProps) => (
  <IconNavigatorWithBadge name="magnifying-glass" size={20} color={color} badgeSize={12} badgeCount={shouldHighlightBadge} />
);
