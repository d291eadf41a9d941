import { BCAvatar, BCText } from '@brcv/brindlecove-shared-react';
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { Pressable, StyleSheet, View } from 'react-native';
import { useT } from '../../../hooks/useT';
import { setTestId } from '../../../utils/testIds';
import { themeColors } from '../../../utils/themeColors';
import type { ReviewRoute } from './reviewForm';
import type { ReviewForm } from './useReviewForm';

export function RatingQuestion({ customer, form }: { customer: ReviewRoute['customer']; form: ReviewForm }) {
  const t = useT();
  const { rating, rate, problem } = form;
  const isMissing = problem === 'rating';
  return (
    <View style={styles.row}>
      <BCAvatar size={100} source={{ uri: customer.image_full_url }} name={customer.full_name} />
      <View style={styles.stars}>
        <StarsRating rating={rating} rate={rate} color={isMissing ? themeColors.red : themeColors.yellowStarReview} />
        <BCText textAlign="center" color={isMissing ? 'red' : 'text'} style={styles.words}>
          {isMissing ? t('CustomerReview.starsRating.error') : rating > 0 && t(`CustomerReview.starsRating.rating${rating}`)}
        </BCText>
      </View>
    </View>
  );
}

type StarsRatingProps = { rating: number; rate: (stars: number) => void; color: string };

const StarsRating = ({ rating, rate, color }: StarsRatingProps) => (
  <View style={styles.fiveStars}>
    {[1, 2, 3, 4, 5].map((star) => (
      <Pressable
        key={star}
        {...setTestId(`customer-review-star-${star}`)}
        role="radio"
        aria-checked={star === rating}
        style={styles.star}
        onPress={() => rate(star)}
      >
        <Icon name={star <= rating ? 'star' : 'star-regular'} size={28} color={color} />
      </Pressable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center', gap: 12 },
  stars: { gap: 8 },
  fiveStars: { flexDirection: 'row' },
  star: { width: 38, height: 44, alignItems: 'center', justifyContent: 'center' },
  words: { minHeight: 24 },
});
