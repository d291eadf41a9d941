import { useState } from 'react';
import { z } from 'zod';
import { useBids } from '../../../hooks/useBids';
import { useT } from '../../../hooks/useT';
import { useUnsavedChangesGuard } from '../../../hooks/useUnsavedChangesGuard';
import type { SelectedMarketplaceRequest } from '../../../reducers/selectedMarketplaceRequest';
import { useAppSelector } from '../../../reducers/store';
import type { ChargeType } from '../../../services/marketplace';
import { ChargeTypes, CLEANER_SHARE } from '../../../utils/bidding';
import { formatBound } from '../../../utils/money';
import { useSalesTax } from './useSalesTax';

const typedValues = z
  .object({ price: z.string(), chargeType: z.enum(ChargeTypes), message: z.string(), saveMessage: z.boolean() })
  .partial();

type Typed = z.infer<typeof typedValues>;

/** Returns the state of the bid form. Fields that the cleaner hasn't changed contain the offer's values. */
export function useBidForm(offerId: number | undefined, offer: SelectedMarketplaceRequest | undefined) {
  const t = useT();
  const { minBidValue, maxBidValue } = useBids({ isFromMarketplace: true });
  const autoBidMessage = useAppSelector((state) => state.contractor.autoBidMessage);
  const [typed, setTyped] = useState<Typed>({});

  const price = typed.price ?? offer?.bidValue ?? '0.00';
  const chargeType = typed.chargeType ?? offer?.chargeType ?? undefined;
  const message = typed.message ?? (offer?.message || autoBidMessage || '');
  const saveMessage = typed.saveMessage ?? true;
  const share = (Number(price) * CLEANER_SHARE).toFixed(2);
  const type = (values: Typed) => setTyped((current) => ({ ...current, ...values }));

  /** Whether to ask before discarding the bid: only for a typed message or price, not for a charge type alone. */
  const isWorthKeeping =
    Boolean(typed.message) || (typed.price !== undefined && Number(price) > 0 && Number(price) !== Number(offer?.bidValue));
  useUnsavedChangesGuard(isWorthKeeping, { name: `bid_${offerId}`, schema: typedValues, read: () => typed, restore: type });

  const currency = offer?.currency ?? '';
  const findPriceError = () => {
    if (price === '') return t('marketplaceFlow.bidding.priceErrors.required');
    if (Number(price) < minBidValue)
      return t('marketplaceFlow.bidding.priceErrors.lowerThanMinimum', { currency, minPrice: formatBound(minBidValue) });
    if (Number(price) > maxBidValue) return t('errors.priceFieldMaxAmount', { currency, maxAmount: formatBound(maxBidValue) });
    return undefined;
  };

  return {
    price,
    chargeType,
    message,
    share,
    ...useSalesTax(offer, price, share),
    priceError: findPriceError(),
    revenue: offer && monthlyRevenue(Number(share), chargeType, offer),
    saveMessage,
    setPrice: (text: string) => type({ price: text }),
    setChargeType: (value: ChargeType) => type({ chargeType: value }),
    setMessage: (text: string) => type({ message: text }),
    toggleSaveMessage: () => type({ saveMessage: !saveMessage }),
  };
}

export type BidForm = ReturnType<typeof useBidForm>;

type Workload = Pick<SelectedMarketplaceRequest, 'projectsPerMonth' | 'estimatedProjectTime'>;

function monthlyRevenue(share: number, chargeType: ChargeType | undefined, { projectsPerMonth, estimatedProjectTime }: Workload) {
  const perProject = chargeType === ChargeTypes.HOURLY ? (share * (estimatedProjectTime ?? 0)) / 60 : share;
  return perProject * (projectsPerMonth ?? 0);
}
