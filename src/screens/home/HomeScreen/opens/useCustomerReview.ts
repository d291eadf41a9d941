import { useState } from 'react';
import { useAdminSession } from '../../../../hooks/useAdminSession';
import { useOnceInFront } from '../../../../hooks/useOnceInFront';
import { usePendingReview } from '../../../../hooks/usePendingReview';
import type { PendingReview } from '../../../../services/customers';
import { navigate } from '../../../../utils/navigation';

/** Asks for a customer's review when one is due. Whoever types a code is left in peace. */
export function useCustomerReview(isBusy: boolean) {
  const { adminSession } = useAdminSession().authState;
  const [asked, setAsked] = useState<object>();
  const { pendingReview } = usePendingReview({ onFetched: () => setAsked({}) });
  useOnceInFront(pendingReview && !adminSession && !isBusy && asked, () => {
    if (pendingReview) navigate({ stack: 'MoreOptionsStack', screen: 'CustomerReviewScreen' }, reviewParams(pendingReview));
  });
}

function reviewParams({ first_completed_assignment, ...customer }: PendingReview) {
  const { charge_type, contractor_price, project } = first_completed_assignment;
  return {
    customer: { ...customer, full_name: `${customer.first_name} ${customer.last_name}` },
    property: { ...project.property, charge_type, cleaner_price: contractor_price },
    project: { project_type_id: project.project_type_id },
  };
}
