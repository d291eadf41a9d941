import { themeColors } from '../../utils/themeColors';
import { IconNavigatorWithBadge } from '../IconNavigatorWithBadge';

type SearchBadgeProps = { color?: string; shouldHighlightBadge?: boolean };

/** The way to the search field, with a dot while a search is on that the field doesn't show. */
export const SearchBadge = ({ color = themeColors.main, shouldHighlightBadge = false }: SearchBadgeProps) => (
  <IconNavigatorWithBadge name="magnifying-glass" size={20} color={color} badgeSize={12} badgeCount={shouldHighlightBadge} />
);
