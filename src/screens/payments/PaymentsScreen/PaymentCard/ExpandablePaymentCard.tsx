import { BCCard } from '@brcv/brindlecove-shared-react';
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { type ReactElement, useState } from 'react';
import { LayoutAnimation, StyleSheet, TouchableOpacity, View } from 'react-native';
import { themeColors } from '../../../../utils/themeColors';

type ExpandablePaymentCardProps = {
  /** The item that the card shows. The list reuses cards for other items, which have to start collapsed. */
  subject: unknown;
  isExpandable?: boolean;
  lineColor?: string;
  LeftComponent: ReactElement;
  RightComponent: ReactElement;
  DetailsComponent: ReactElement;
};

export function ExpandablePaymentCard({
  subject,
  isExpandable = true,
  lineColor = themeColors.main,
  LeftComponent,
  RightComponent,
  DetailsComponent,
}: ExpandablePaymentCardProps) {
  const [unfolded, setUnfolded] = useState<unknown>();
  const isExpanded = unfolded === subject;

  const toggle = () => {
    LayoutAnimation.configureNext(LayoutAnimation.create(200, 'easeInEaseOut', 'opacity'));
    setUnfolded(isExpanded ? undefined : subject);
  };

  return (
    <BCCard style={styles.card}>
      <TouchableOpacity
        accessibilityRole="button"
        aria-expanded={isExpandable ? isExpanded : undefined}
        disabled={!isExpandable}
        style={styles.row}
        onPress={toggle}
      >
        <View style={styles.left}>{LeftComponent}</View>
        <View style={[styles.line, { backgroundColor: lineColor }]} />
        <View style={styles.right}>{RightComponent}</View>
        {isExpandable && (
          <View style={styles.chevron}>
            <Icon name={isExpanded ? 'chevron-up' : 'chevron-down'} size={16} color={themeColors.lightGreySecondary} />
          </View>
        )}
      </TouchableOpacity>
      {isExpanded && <View style={styles.details}>{DetailsComponent}</View>}
    </BCCard>
  );
}

const styles = StyleSheet.create({
  card: { marginBottom: 8 },
  row: { flexDirection: 'row', paddingVertical: 8 },
  left: { flex: 4, justifyContent: 'center', paddingHorizontal: 4 },
  line: { width: 3 },
  right: { flex: 6, paddingLeft: 12 },
  chevron: { width: 40, alignItems: 'center', justifyContent: 'center' },
  details: { padding: 12, borderTopWidth: 1, borderTopColor: themeColors.grey },
});
