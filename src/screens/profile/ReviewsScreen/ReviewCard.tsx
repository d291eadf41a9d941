import { BCText } from '@brcv/brindlecove-shared-react';
import { StyleSheet, View } from 'react-native';
import { ReviewTags } from '../../../components/ReviewTags';
import { StarRating } from '../../../components/StarRating';
import { useFormatDate } from '../../../hooks/useFormatDate';
import { useT } from '../../../hooks/useT';
import { hostLine } from '../../../utils/reviews';
import { capitalize } from '../../../utils/wording';
import { ReplyButton, type ReviewProps } from './ReplyButton';

export function ReviewCard({ review, cleanerLocation, indexReview }: ReviewProps) {
  const t = useT();
  const formatDate = useFormatDate();
  const { rating, location, reviewDate, reviewTags, text } = review;
  const date = reviewDate ? ` - ${capitalize(formatDate(reviewDate, 'MMM YYYY'))}` : '-';
  return (
    <View style={styles.card}>
      <View style={styles.header}>
        <View style={styles.rating}>
          <StarRating rating={rating} />
          <BCText textStyle="caption2">{rating}</BCText>
        </View>
        <BCText textStyle="caption" textAlign="right" style={styles.host}>
          {hostLine(t, location, cleanerLocation) + date}
        </BCText>
      </View>
      <ReviewTags tags={reviewTags} />
      {Boolean(text) && <BCText textStyle="body1">{text}</BCText>}
      <ReplyButton review={review} cleanerLocation={cleanerLocation} indexReview={indexReview} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { minHeight: 80, gap: 8, padding: 12 },
  header: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  rating: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  host: { flexShrink: 1 },
});
