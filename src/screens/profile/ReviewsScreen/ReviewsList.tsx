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
  const { reviews, reviewsToLoad, loadingMore, cleanerLocation } = useAppSelector((state) => state.review);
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

  const hasMore = reviewsToLoad > 0;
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
        {hasMore &&
          (loadingMore ? (
            <Loader fullScreen={false} backgroundColor="transparent" p="3" />
          ) : (
            <BCText role="button" color="main" textAlign="center" p="3" onPress={loadMore} {...setTestId('button-load-more')}>
              {t('profileScreen.loadMoreReviews')}
            </BCText>
          ))}
      </BCCard>
    </>
  );
}
