import { useState } from 'react';
import { useAdminSession } from '../../../../hooks/useAdminSession';
import { useOnceInFront } from '../../../../hooks/useOnceInFront';
import { usePendingReview } from '../../../../hooks/usePendingReview';
import { navigate } from '../../../../utils/navigation';
import { reviewParams } from '../../../../utils/reviewParams';

/** Opens a pending customer review, unless the cleaner is typing a confirmation code. */
export function useCustomerReview(isBusy: boolean) {
  const { adminSession } = useAdminSession().authState;
  const [asked, setAsked] = useState<object>();
  const { pendingReview } = usePendingReview({ onFetched: () => setAsked({}) });
  useOnceInFront(pendingReview && !adminSession && !isBusy && asked, () => {
    if (pendingReview) navigate({ stack: 'MoreOptionsStack', screen: 'CustomerReviewScreen' }, reviewParams(pendingReview));
  });
}
