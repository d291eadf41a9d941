import { BCActionInput, type BCActionInputProps, BCText } from '@brcv/brindlecove-shared-react';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { themeColors } from '../../../../../utils/themeColors';
import { BoxElementList } from './BoxElementList';

type ActionElementProps = Omit<BCActionInputProps, 'text'> & {
  text: ReactNode;
  /** Label directly after the text. */
  pill?: ReactNode;
  /** Status at the end of the row, or below the text if there isn't enough space. */
  state?: string;
  stateColor?: string;
  isFirstElement?: boolean;
  /** Content below the row. */
  children?: ReactNode;
};

/** Element that opens another screen. The whole row can be pressed, up to the lines around it. */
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
  // Balances the pill's own top margin, so that it is centred.
  pill: { marginBottom: 4 },
  state: { marginLeft: 'auto' },
});
