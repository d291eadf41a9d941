/*
 * Draws an icon in the elements' usual size and grey, unless the caller passes its own.
 */
import { type GlyphName, Icon } from '@brcv/brindlecove-shared-react/Icon';
import { themeColors } from '../../../../../utils/themeColors';

type ElementIconProps = { name: GlyphName; size?: number; color?: string };

export const ElementIcon = ({ name, size = 16, color = themeColors.grayIconProject }: ElementIconProps) => (
  <Icon name={name} size={size} color={color} />
);
