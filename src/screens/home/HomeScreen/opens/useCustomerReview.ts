import { useState } from 'react';
import { useOnceInFront } from '../../../../hooks/useOnceInFront';
import { usePendingReview } from '../../../../hooks/usePendingReview';
import { navigate } from '../../../../utils/navigation';
import { reviewParams } from '../../../../utils/reviewParams';

/** Opens a pending customer review, unless the cleaner is typing a confirmation code. */
export function useCustomerReview(isBusy: boolean) {
  const [fetched, setFetched] = useState<object>();
  const { pendingReview } = usePendingReview({ onFetched: () => setFetched({}) });
  useOnceInFront(pendingReview && !isBusy && fetched, () => {
    if (pendingReview) navigate({ stack: 'MoreOptionsStack', screen: 'CustomerReviewScreen' }, reviewParams(pendingReview));
  });
}
