import { BCCard, BCDivider, BCText } from '@brcv/brindlecove-shared-react';
import { Fragment } from 'react';
import { View } from 'react-native';
import { shallowEqual } from 'react-redux';
import { EmptyScreen } from '../../../components/EmptyScreen';
import { Loader } from '../../../components/Loader';
import { RecordBoundary } from '../../../components/RecordBoundary';
import { useT } from '../../../hooks/useT';
import { noMatches, noReviews } from '../../../images/reviews';
import { restingStyle } from '../../../platform/restingStyle';
import { useAppSelector } from '../../../reducers/store';
import { setTestId } from '../../../utils/testIds';
import { MostSelectedReviewTags } from './MostSelectedReviewTags';
import { ReviewCard } from './ReviewCard';

const GROUP_SIZE = 20;

type ReviewsListProps = { hasActiveFilters: boolean; loadMore: () => void };

export function ReviewsList({ hasActiveFilters, loadMore }: ReviewsListProps) {
  const t = useT();
  const count = useAppSelector((state) => state.review.reviews.length);
  const hasMore = useAppSelector((state) => state.review.reviewsToLoad > 0);
  const { id, reviewsNumber } = useAppSelector((state) => state.contractor);

  if (count === 0) {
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
        {Array.from({ length: Math.ceil(count / GROUP_SIZE) }, (_, group) => group * GROUP_SIZE).map((first) => (
          <ReviewGroup key={first} first={first} />
        ))}
        {hasMore && <LoadMore onPress={loadMore} />}
      </BCCard>
    </>
  );
}

/** Part of the list that renders separately, so that loading more reviews doesn't re-render the ones above. */
function ReviewGroup({ first }: { first: number }) {
  const reviews = useAppSelector((state) => state.review.reviews.slice(first, first + GROUP_SIZE), shallowEqual);
  const cleanerLocation = useAppSelector((state) => state.review.cleanerLocation, shallowEqual);
  return (
    <View style={restingStyle}>
      {reviews.map((review, index) => (
        <Fragment key={review.id}>
          {first + index > 0 && <BCDivider light m="0" />}
          <RecordBoundary of={review}>
            <ReviewCard review={review} cleanerLocation={cleanerLocation} indexReview={first + index} />
          </RecordBoundary>
        </Fragment>
      ))}
    </View>
  );
}

function LoadMore({ onPress }: { onPress: () => void }) {
  const t = useT();
  const isLoading = useAppSelector((state) => state.review.loadingMore);
  return (
    <>
      <BCDivider light m="0" />
      {isLoading ? (
        <Loader fullScreen={false} backgroundColor="transparent" p="3" />
      ) : (
        <BCText role="button" color="main" textAlign="center" p="3" onPress={onPress} {...setTestId('button-load-more')}>
          {t('profileScreen.loadMoreReviews')}
        </BCText>
      )}
    </>
  );
}
