import { type GlyphName, Icon } from '@brcv/brindlecove-shared-react/Icon';
import { themeColors } from '../../utils/themeColors';

type OfferCardIconProps = { color?: string; size?: number };

const iconOf =
  (name: GlyphName) =>
  ({ color = themeColors.greyCard, size = 18 }: OfferCardIconProps) => <Icon name={name} color={color} size={size} />;

export const ClockIcon = iconOf('clock');
export const MarkerIcon = iconOf('location-dot');
export const BedroomIcon = iconOf('door-open');
export const BedIcon = iconOf('bed');
export const BathIcon = iconOf('bath');
export const CalendarIcon = iconOf('calendar-days');
export const SizeIcon = iconOf('ruler-combined');
