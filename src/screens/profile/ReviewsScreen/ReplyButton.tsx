import { BCText } from '@brcv/brindlecove-shared-react';
import { StyleSheet } from 'react-native';
import { ReviewReply } from '../../../components/ReviewReply';
import { useT } from '../../../hooks/useT';
import type { Place, Review } from '../../../services/profile';
import { navigate } from '../../../utils/navigation';
import { isReplied } from '../../../utils/reviews';
import { setTestId } from '../../../utils/testIds';

export type ReviewProps = { review: Review; cleanerLocation: Place | null; indexReview: number };

export function ReplyButton({ review, cleanerLocation, indexReview }: ReviewProps) {
  const t = useT();
  if (isReplied(review.reply)) return <ReviewReply reply={review.reply} />;
  return (
    <BCText
      {...setTestId(`button-reply-review-${indexReview}`)}
      role="link"
      textStyle="caption2"
      color="main"
      py="1"
      style={styles.link}
      onPress={() => navigate('ReplyToReviewsScreen', { review, cleanerLocation })}
    >
      {t('buttons.reply')}
    </BCText>
  );
}

const styles = StyleSheet.create({ link: { alignSelf: 'flex-start' } });
