import { BCText } from '@brcv/brindlecove-shared-react';
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { StyleSheet, View } from 'react-native';
import { useT } from '../../../hooks/useT';
import { themeColors } from '../../../utils/themeColors';

export function FasterBadge() {
  const t = useT();
  return (
    <View style={styles.badge}>
      <Icon name="bolt" size={10} color="white" />
      <BCText color="white" style={styles.text}>
        {t('instantPayoutsPage.fasterTag')}
      </BCText>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 10,
    borderRadius: 4,
    backgroundColor: themeColors.bidBanners.purple,
  },
  text: { fontSize: 12, lineHeight: 20 },
});
