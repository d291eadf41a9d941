import { BCText } from '@brcv/brindlecove-shared-react';
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { StyleSheet, View } from 'react-native';
import { useT } from '../../hooks/useT';
import { BADGES, getBadgeObject } from '../../utils/projectBadges';
import { themeColors } from '../../utils/themeColors';
import { Picture } from '../Picture';

const SAME_DAY = BADGES.GUEST_ARRIVE_SAME_DAY;

/** Icons of a project's badges. Only the badge for guests who arrive on the same day has a label, and it comes first. */
export function Badges({ badges }: { badges: readonly string[] }) {
  const t = useT();
  const values = new Set(badges.includes(SAME_DAY) ? [SAME_DAY, ...badges] : badges);
  return (
    <View style={styles.row}>
      {Array.from(values, (value) => {
        const { label, color, icon, image } = getBadgeObject(value, t) ?? {};
        if (value === SAME_DAY) {
          return (
            <View key={value} style={styles.named}>
              {icon && <Icon name={icon} color={color} size={15} style={styles.circle} />}
              <BCText textStyle="body2" style={styles.label}>
                {label}
              </BCText>
            </View>
          );
        }
        if (icon) return <Icon key={value} name={icon} color={color} size={16} style={styles.chip} />;
        return (
          image && (
            <View key={value} style={styles.chip}>
              <Picture source={image} style={styles.image} />
            </View>
          )
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 6, marginTop: 8 },
  chip: {
    width: 32,
    height: 32,
    lineHeight: 32,
    borderRadius: 16,
    overflow: 'hidden',
    textAlign: 'center',
    backgroundColor: themeColors.grey,
  },
  image: { width: 14, height: 14, margin: 9 },
  named: { flexDirection: 'row', alignItems: 'center', maxWidth: '100%', padding: 3, borderRadius: 16, backgroundColor: themeColors.grey },
  circle: {
    width: 26,
    height: 26,
    lineHeight: 26,
    borderRadius: 13,
    overflow: 'hidden',
    textAlign: 'center',
    backgroundColor: themeColors.white,
  },
  label: { flexShrink: 1, marginHorizontal: 6 },
});
