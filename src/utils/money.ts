/** Thousands parted by commas; the decimals of an amount stay as they are. */
export const applyPriceMask = (amount: string) => amount.replace(/\d(?=(\d{3})+(?!\d))/g, '$&,');

/** An amount as the cleaner reads it behind its sign: "1,234.50". What the platform has already written out stays as it came. */
export function formatMoney(amount: number | string): string {
  const value = Number(amount);
  return Number.isNaN(value) ? String(amount) : applyPriceMask(value.toFixed(2));
}

/** What a payment came to, just as the platform has written it behind its sign; either may be missing. */
export const asSent = (currency?: string | null, amount?: number | string | null) =>
  (amount ?? '') === '' ? '' : `${currency ?? ''}${amount}`;

/** A bound or an estimate: a whole amount stands there without decimals. */
export function formatBound(amount: number | string): string {
  const value = Number(amount);
  return Number.isInteger(value) ? applyPriceMask(String(value)) : formatMoney(amount);
}
