import type { OfferAnswer } from '../services/marketplace';
import { dayjs } from '../utils/date';
import { useFromNow } from './useFromNow';
import { useNow } from './useNow';
import { useT } from './useT';

/** How long a host may still answer a bid, or since when no more: its time may run out while it shows. */
export function useExpiry({ expired, expiresAt }: Pick<OfferAnswer, 'expired' | 'expiresAt'>) {
  const t = useT();
  const fromNow = useFromNow();
  const isOver = dayjs(expiresAt).isBefore(useNow());
  return `${t(expired || isOver ? 'expired' : 'expires')} ${fromNow(expiresAt)}`;
}
