import { BCCard, BCDivider, BCText } from '@brcv/brindlecove-shared-react';
import { Fragment } from 'react';
import { EmptyScreen } from '../../../components/EmptyScreen';
import { Loader } from '../../../components/Loader';
import { useT } from '../../../hooks/useT';
import { noMatches, noReviews } from '../../../images/reviews';
import { useAppSelector } from '../../../reducers/store';
import { setTestId } from '../../../utils/testIds';
import { MostSelectedReviewTags } from './MostSelectedReviewTags';
import { ReviewCard } from './ReviewCard';

type ReviewsListProps = { hasActiveFilters: boolean; loadMore: () => void };

export function ReviewsList({ hasActiveFilters, loadMore }: ReviewsListProps) {
  const t = useT();
  // Each for itself: that more is being loaded is no reason to draw them all anew.
  const reviews = useAppSelector((state) => state.review.reviews);
  const cleanerLocation = useAppSelector((state) => state.review.cleanerLocation);
  const hasMore = useAppSelector((state) => state.review.reviewsToLoad > 0);
  const { id, reviewsNumber } = useAppSelector((state) => state.contractor);

  if (reviews.length === 0) {
    return reviewsNumber === 0 ? (
      <EmptyScreen imageUri={noReviews} title={t('profileScreen.noReviews')} subTitle={t('profileScreen.afterFinishing')} />
    ) : (
      <EmptyScreen
        imageUri={noMatches}
        title={t('profileScreen.filtersDidntMatch')}
        titleStyle="body1"
        subTitle={t('profileScreen.pleaseReview')}
      />
    );
  }

  return (
    <>
      <MostSelectedReviewTags contractorId={id} hasActiveFilters={hasActiveFilters} />
      <BCCard mb="5">
        {reviews.map((review, index) => (
          <Fragment key={review.id}>
            <ReviewCard review={review} cleanerLocation={cleanerLocation} indexReview={index} />
            {(hasMore || index < reviews.length - 1) && <BCDivider light m="0" />}
          </Fragment>
        ))}
        {hasMore && <LoadMore onPress={loadMore} />}
      </BCCard>
    </>
  );
}

function LoadMore({ onPress }: { onPress: () => void }) {
  const t = useT();
  const isLoading = useAppSelector((state) => state.review.loadingMore);
  if (isLoading) return <Loader fullScreen={false} backgroundColor="transparent" p="3" />;
  return (
    <BCText role="button" color="main" textAlign="center" p="3" onPress={onPress} {...setTestId('button-load-more')}>
      {t('profileScreen.loadMoreReviews')}
    </BCText>
  );
}
