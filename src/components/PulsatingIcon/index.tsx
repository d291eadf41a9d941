import { type GlyphName, Icon } from '@brcv/brindlecove-shared-react/Icon';
import { Pulse } from '../Pulse';

type PulsatingIconProps = { min?: number; max?: number; color?: string; icon?: GlyphName; mt?: number };

export const PulsatingIcon = ({ min = 10, max = 16, color = '#1592E5', icon = 'location-pin', mt }: PulsatingIconProps) => (
  <Pulse min={min} max={max} mt={mt}>
    <Icon name={icon} size={min} color={color} />
  </Pulse>
);
