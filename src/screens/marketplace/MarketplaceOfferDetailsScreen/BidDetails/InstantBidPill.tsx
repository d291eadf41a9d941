import { BCText } from '@brcv/brindlecove-shared-react';
import { StyleSheet, View } from 'react-native';
import { InstantBidIcon } from '../../../../components/InstantBidIcon';
import { useT } from '../../../../hooks/useT';
import { themeColors } from '../../../../utils/themeColors';

/** The platform has sent this bid for the cleaner. */
export function InstantBidPill() {
  const t = useT();
  return (
    <View style={styles.pill}>
      <InstantBidIcon />
      <BCText textStyle="body2" style={styles.text}>
        {t('marketplaceOffers.instantBids.instantBid')}
      </BCText>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    flexShrink: 1,
    gap: 6,
    padding: 4,
    paddingRight: 10,
    borderRadius: 999,
    backgroundColor: themeColors.grey,
  },
  text: { flexShrink: 1 },
});
