import { BCCheckbox, BCText } from '@brcv/brindlecove-shared-react';
import { StyleSheet } from 'react-native';
import type { ChannelValue } from '../../../services/notificationSettings';

type ChannelBoxProps = { value?: ChannelValue; change: (value: boolean) => void; label?: string; testId?: string };

/** Checkbox for a channel, or a dash if the notification doesn't support it. */
export const ChannelBox = ({ value, change, label, testId }: ChannelBoxProps) =>
  value === null || value === '-' ? (
    <BCText style={styles.dash}>-</BCText>
  ) : (
    <BCCheckbox aria-label={label} small value={value === true} onPress={() => change(!value)} testId={testId} />
  );

/** As high as a checkbox, so that the labels below are aligned. */
const styles = StyleSheet.create({ dash: { height: 18, lineHeight: 18 } });
