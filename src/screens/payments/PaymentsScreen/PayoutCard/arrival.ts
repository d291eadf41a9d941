import type { Payout } from '../../../../services/payments';
import { dayjs } from '../../../../utils/date';

/** Whether the arrival date is still unknown, because Stripe hasn't announced it. */
export const isStillProcessing = ({ arrival_date }: Pick<Payout, 'arrival_date'>) => arrival_date?.toLowerCase() === 'still processing';

/** Whether the money is still to arrive. A date without a time means midnight in the device's time zone. */
export const isEstimated = ({ arrival_date }: Pick<Payout, 'arrival_date'>) =>
  Boolean(arrival_date) && !dayjs(arrival_date).isBefore(dayjs());
