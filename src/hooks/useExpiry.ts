import type { OfferAnswer } from '../services/marketplace';
import { dayjs } from '../utils/date';
import { useFromNow } from './useFromNow';
import { useNow } from './useNow';
import { useT } from './useT';

/** Returns how long a host can still answer a bid, e.g. "Expires in 2 hours". The text changes when the time runs out. */
export function useExpiry({ expired, expiresAt }: Pick<OfferAnswer, 'expired' | 'expiresAt'>) {
  const t = useT();
  const fromNow = useFromNow();
  const isOver = dayjs(expiresAt).isBefore(useNow());
  return `${t(expired || isOver ? 'expired' : 'expires')} ${fromNow(expiresAt)}`;
}
