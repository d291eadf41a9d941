import { BCCard, BCText } from '@brcv/brindlecove-shared-react';
import { useState } from 'react';
import { LayoutAnimation, StyleSheet, View } from 'react-native';
import { UnderlinedText } from '../../../components/ParsedText';
import { Tag } from '../../../components/Tag';
import { useFetch } from '../../../hooks/useFetch';
import { useT } from '../../../hooks/useT';
import { fetchReferenceTags, type ReferenceTag } from '../../../services/profile';
import { getReviewTagTitle } from '../../../utils/reviews';
import { themeColors } from '../../../utils/themeColors';

type MostSelectedReviewTagsProps = { contractorId: number | string; hasActiveFilters: boolean };

const SHORT_LIST = 3;

/** Most frequent praise and criticism in all reviews. Hidden while the reviews are filtered. */
export function MostSelectedReviewTags({ contractorId, hasActiveFilters }: MostSelectedReviewTagsProps) {
  const t = useT();
  const { data: items = [] } = useFetch('references-grouped-tags', { fetcher: () => fetchReferenceTags(contractorId) });
  const [isExpanded, setIsExpanded] = useState(false);
  if (items.length === 0 || hasActiveFilters) return null;

  const praising = items.filter(({ positive }) => positive === 1);
  const critical = items.filter(({ positive }) => positive === 0);
  const shown = isExpanded ? items.length : SHORT_LIST;
  const toggleExpandReviewTags = () => {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setIsExpanded(!isExpanded);
  };
  return (
    <BCCard mb="3" p="3">
      <View style={styles.columns}>
        <Column title={t('teammateReviews.ratingTags.categoryPositive')} color={themeColors.success} items={praising.slice(0, shown)} />
        <Column title={t('teammateReviews.ratingTags.categoryNegative')} color={themeColors.warning} items={critical.slice(0, shown)} />
      </View>
      {Math.max(praising.length, critical.length) > SHORT_LIST && (
        <UnderlinedText role="button" color="main" textAlign="center" mt="2" onPress={toggleExpandReviewTags}>
          {t(isExpanded ? 'textCollapsible.showLess' : 'textCollapsible.showMore')}
        </UnderlinedText>
      )}
    </BCCard>
  );
}

function Column({ title, color, items }: { title: string; color: string; items: ReferenceTag[] }) {
  const t = useT();
  return (
    <View style={styles.column}>
      <BCText textStyle="title4">{title}</BCText>
      {items.map(({ tag, count }) => (
        <View key={tag} style={styles.item}>
          <Tag text={getReviewTagTitle(t, tag)} textColor={themeColors.white} bgColor={color} style={styles.tag} />
          <BCText textStyle="title4" style={styles.count}>
            {count}
          </BCText>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  columns: { flexDirection: 'row', gap: 12 },
  column: { flex: 1, gap: 8 },
  item: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  tag: { flexShrink: 1, maxWidth: '90%' },
  count: { fontSize: 14 },
});
