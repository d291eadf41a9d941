import { BCCheckbox, BCText } from '@brcv/brindlecove-shared-react';
import { StyleSheet } from 'react-native';
import type { ChannelValue } from '../../../services/notificationSettings';

type ChannelBoxProps = { value?: ChannelValue; change: (value: boolean) => void; testId?: string };

/** Whether something comes that way; a dash where it never does. */
export const ChannelBox = ({ value, change, testId }: ChannelBoxProps) =>
  value === null || value === '-' ? (
    <BCText style={styles.dash}>-</BCText>
  ) : (
    <BCCheckbox small value={value === true} onPress={() => change(!value)} testId={testId} />
  );

/** As high as a box, so that what stands below is in line. */
const styles = StyleSheet.create({ dash: { height: 18, lineHeight: 18 } });
