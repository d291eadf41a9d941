import { themeColors } from '../../../../utils/themeColors';

const { green, gray, red } = themeColors.paymentCardLine;

export function getLineColor(status: string | null) {
  if (status === 'succeeded' || status === 'paid') return green;
  return status === 'voided' ? gray : red;
}
