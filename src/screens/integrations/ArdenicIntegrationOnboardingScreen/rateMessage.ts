import type { GlyphName } from '@brcv/brindlecove-shared-react/Icon';
import type { ArdenicPriceRange } from '../../../services/ardenic';
import { themeColors } from '../../../utils/themeColors';

/** The server accepts hourly rates per person within these bounds. */
const MIN = 10;
const MAX = 999.999;

/** `hasError` is unused. It is also true for unusual rates that the server accepts. */
export type RateMessage = { hasError: boolean; text: string; icon?: GlyphName; color: string };

const { pink } = themeColors.ardenic;
const error = (text: string): RateMessage => ({ hasError: true, text, color: pink });

const neutral: RateMessage = { hasError: false, text: 'page3.errors.noValue', icon: 'circle-info', color: pink };
const fair: RateMessage = { hasError: false, text: 'page3.errors.averageValue', icon: 'trophy', color: themeColors.secondary };
const aboveAverage: RateMessage = { hasError: true, text: 'page3.errors.valueAboveAverage', icon: 'frown', color: themeColors.midGrey };
const belowAverage: RateMessage = { hasError: true, text: 'page3.errors.valueBelowAverage', icon: 'meh', color: themeColors.midGrey };

/** Compares a rate with the average range. `text` is a key below `ardenic.integration`. */
export function judgeRate(rate: number | undefined, averages?: ArdenicPriceRange): RateMessage {
  if (rate === undefined) return neutral;
  const { lowerAverage = Number.NaN, upperAverage = Number.NaN } = averages ?? {};
  if (rate >= lowerAverage && rate <= upperAverage) return fair;
  if (rate > MAX) return error('tooHigh');
  if (rate < MIN) return error('tooLow');
  if (rate > upperAverage) return aboveAverage;
  return rate < lowerAverage ? belowAverage : neutral;
}

/** Returns why the server would refuse the rate, if it would. */
export function findRateError(rate: number): RateMessage | undefined {
  if (!rate) return error('required');
  if (rate < MIN) return error('tooLow');
  return rate > MAX ? error('tooHigh') : undefined;
}
