import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { StyleSheet, View } from 'react-native';
import { useT } from '../../../hooks/useT';
import type { ReviewsQuery } from '../../../services/profile';
import { themeColors } from '../../../utils/themeColors';
import { Chip } from './Chip';

type FilterChipsProps = { filters: ReviewsQuery; openFilters: () => void; dismissOrder: () => void; dismissStarRatings: () => void };

export function FilterChips({ filters: { order, starRatings }, openFilters, dismissOrder, dismissStarRatings }: FilterChipsProps) {
  const t = useT();
  if (!order && !starRatings) return null;
  return (
    <View style={styles.row}>
      {order && <Chip text={t('marketplaceReviews.dateLeastRecent')} onChipPress={openFilters} onDismiss={dismissOrder} />}
      {starRatings && (
        <Chip
          icon={<Icon name="star" size={12} color={themeColors.white} />}
          text={[...starRatings].sort((one, other) => other - one).join(',')}
          onChipPress={openFilters}
          onDismiss={dismissStarRatings}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, paddingHorizontal: 12, paddingTop: 8 } });
