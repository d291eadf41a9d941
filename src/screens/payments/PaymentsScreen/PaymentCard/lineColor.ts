import { themeColors } from '../../../../utils/themeColors';

const { green, gray, red } = themeColors.paymentCardLine;

/** How a payment stands, at a glance. */
export function getLineColor(status: string | null) {
  if (status === 'succeeded' || status === 'paid') return green;
  return status === 'voided' ? gray : red;
}
