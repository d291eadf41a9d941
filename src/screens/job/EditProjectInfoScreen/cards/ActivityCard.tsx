import { BCCard, BCText } from '@brcv/brindlecove-shared-react';
import { type GlyphName, Icon } from '@brcv/brindlecove-shared-react/Icon';
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { setTestId } from '../../../../utils/testIds';
import { themeColors } from '../../../../utils/themeColors';

type ActivityCardProps = {
  icon: GlyphName;
  title: string;
  testId: string;
  /** Whether this part prevents the job from being completed. */
  error?: boolean;
  onPress: () => void;
  children: ReactNode;
};

/** Card for one part of the job, with its progress. */
export const ActivityCard = ({ icon, title, testId, error = false, onPress, children }: ActivityCardProps) => (
  <BCCard style={[styles.card, error && styles.wrong]}>
    <View style={styles.header}>
      <Icon name={icon} size={16} color={themeColors.text} />
      <BCText textStyle="title4" style={styles.title}>
        {title}
      </BCText>
    </View>
    <TouchableOpacity {...setTestId(testId)} accessibilityRole="button" style={styles.body} onPress={onPress}>
      {children}
    </TouchableOpacity>
  </BCCard>
);

export const AllDone = ({ label }: { label: string }) => <Mark icon="circle-check" size={30} color={themeColors.main} label={label} />;

/** Shown while there are no entries. */
export const PlusMark = ({ label }: { label: string }) => (
  <Mark icon="circle-plus-light" size={24} color={themeColors.main} label={label} labelColor={themeColors.main} />
);

type MarkProps = { icon: GlyphName; size: number; color: string; label: string; labelColor?: string };

export const Mark = ({ icon, size, color, label, labelColor = 'text' }: MarkProps) => (
  <View style={styles.mark}>
    <Icon name={icon} size={size} color={color} />
    <BCText textStyle="body2" textAlign="center" color={labelColor}>
      {label}
    </BCText>
  </View>
);

const styles = StyleSheet.create({
  card: { width: '48%', minHeight: 120, marginBottom: 16, paddingVertical: 10, paddingHorizontal: 8 },
  wrong: { borderWidth: 1, borderColor: themeColors.red },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6, marginHorizontal: -4 },
  title: { flexShrink: 1 },
  body: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  mark: { alignItems: 'center', gap: 4 },
});
