import type { Payout } from '../../../../services/payments';
import { dayjs } from '../../../../utils/date';

/** Stripe hasn't said yet when the money arrives. */
export const isStillProcessing = ({ arrival_date }: Pick<Payout, 'arrival_date'>) => arrival_date?.toLowerCase() === 'still processing';

/** Whether the money is still to come. A day without a time begins at midnight on the cleaner's own calendar. */
export const isEstimated = ({ arrival_date }: Pick<Payout, 'arrival_date'>) =>
  Boolean(arrival_date) && !dayjs(arrival_date).isBefore(dayjs());
