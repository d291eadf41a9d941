import { useEffect, useEffectEvent, useState } from 'react';
import { calculateTaxes } from '../../../actions/marketplaceRequest';
import type { SelectedMarketplaceRequest } from '../../../reducers/selectedMarketplaceRequest';
import { useAppDispatch } from '../../../reducers/store';

/** Milliseconds without a change of the price before the tax is requested. */
const PAUSE = 700;

type TaxedOffer = Pick<SelectedMarketplaceRequest, 'isUSTaxableOffer' | 'bidValue' | 'stateTaxFee' | 'propertyId'>;

/** Calculates the sales tax on the cleaner's share of the current price. `salesTax` is -1 if that failed. */
export function useSalesTax(offer: TaxedOffer | undefined, price: string | number, share: string) {
  const dispatch = useAppDispatch();
  const [answer, setAnswer] = useState<{ share: string; tax: number }>();

  const isTaxed = Boolean(offer?.isUSTaxableOffer) && Number(price) >= 10;
  const stored = Number(price) === Number(offer?.bidValue) ? readAmount(offer?.stateTaxFee) : undefined;
  const known = stored ?? (answer?.share === share ? answer.tax : undefined);
  const loadingTaxes = isTaxed && known === undefined;

  const calculate = useEffectEvent(() => dispatch(calculateTaxes(share, offer?.propertyId ?? 0)));
  useEffect(() => {
    if (!loadingTaxes) return;
    let isCurrent = true;
    const timer = setTimeout(async () => {
      const tax = await calculate();
      if (isCurrent) setAnswer({ share, tax: readAmount(tax) ?? -1 });
    }, PAUSE);
    return () => {
      isCurrent = false;
      clearTimeout(timer);
    };
  }, [loadingTaxes, share]);

  return { salesTax: isTaxed ? (known ?? 0) : 0, loadingTaxes };
}

/** Returns an amount as a number. The server sends numbers or strings, and a bid may lack its tax. */
function readAmount(value: unknown) {
  const amount = Number.parseFloat(String(value));
  return Number.isNaN(amount) ? undefined : amount;
}
