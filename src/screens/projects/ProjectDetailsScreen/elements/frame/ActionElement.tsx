import { BCActionInput, type BCActionInputProps, BCText } from '@brcv/brindlecove-shared-react';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { themeColors } from '../../../../../utils/themeColors';
import { BoxElementList } from './BoxElementList';

type ActionElementProps = Omit<BCActionInputProps, 'text'> & {
  text: ReactNode;
  /** A mark right behind the text. */
  pill?: ReactNode;
  /** How things stand, at the end of the row; below the text where that leaves no room. */
  state?: string;
  stateColor?: string;
  isFirstElement?: boolean;
  /** What belongs to the row and stands below it. */
  children?: ReactNode;
};

/** An element that leads to where its matter is worked on. The row reacts to the finger up to the lines around it. */
export const ActionElement = ({
  text,
  pill,
  state,
  stateColor = themeColors.grayIconProject,
  isFirstElement,
  children,
  style,
  ...row
}: ActionElementProps) => (
  <BoxElementList isFirstElement={isFirstElement} padding={0}>
    <BCActionInput {...row} style={[styles.row, style]}>
      <View style={styles.content}>
        <BCText style={styles.text}>{text}</BCText>
        {pill && <View style={styles.pill}>{pill}</View>}
        {state && (
          <BCText textStyle="caption" style={[styles.state, { color: stateColor }]}>
            {state}
          </BCText>
        )}
      </View>
    </BCActionInput>
    {children}
  </BoxElementList>
);

const styles = StyleSheet.create({
  row: { paddingVertical: 13 },
  content: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8, marginLeft: 4, marginRight: 8 },
  text: { flexShrink: 1 },
  // The pill's own margin above would push it below the middle.
  pill: { marginBottom: 4 },
  state: { marginLeft: 'auto' },
});
