/*
 * Element with an icon and a title above free content. The title reaches `Line` as a node, so the
 * line is only as wide as the title.
 */
import { BCText } from '@brcv/brindlecove-shared-react';
import type { GlyphName } from '@brcv/brindlecove-shared-react/Icon';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { BoxElementList } from './BoxElementList';
import { ElementIcon } from './ElementIcon';
import { Line } from './Line';

type TextElementProps = { icon: GlyphName; title: string; padding?: number; children: ReactNode };

/**
 * Without `padding`, the frame's default of 13 applies.
 */
export const TextElement = ({ icon, title, padding, children }: TextElementProps) => (
  <BoxElementList padding={padding}>
    <Line icon={<ElementIcon name={icon} />} text={<BCText textStyle="headline1">{title}</BCText>} />
    <View style={styles.text}>{children}</View>
  </BoxElementList>
);

/**
 * The left padding indents the content from the icon's edge.
 */
const styles = StyleSheet.create({ text: { marginTop: 4, paddingLeft: 26 } });
