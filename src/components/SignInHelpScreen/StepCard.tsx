import { BCCard, BCText } from '@brcv/brindlecove-shared-react';
import type { TextStyleName } from '@brcv/brindlecove-shared-react/theme';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

type StepCardProps = { title: string; titleStyle?: TextStyleName; children?: ReactNode; style?: StyleProp<ViewStyle> };

export const StepCard = ({ title, titleStyle = 'title1', children, style }: StepCardProps) => (
  <BCCard p="3" style={[styles.card, style]}>
    <BCText textStyle={titleStyle}>{title}</BCText>
    {children}
  </BCCard>
);

const styles = StyleSheet.create({ card: { gap: 16, borderRadius: 25 } });
