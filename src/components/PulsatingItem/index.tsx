import { View } from 'react-native';
import { Pulse } from '../Pulse';

type PulsatingItemProps = { min?: number; max?: number; color?: string };

/** Pulsating dot that marks something as in progress. */
export const PulsatingItem = ({ min = 10, max = 16, color = '#1592E5' }: PulsatingItemProps) => (
  <Pulse min={min} max={max}>
    <View style={{ width: min, height: min, borderRadius: 100, backgroundColor: color }} />
  </Pulse>
);
