/** Adds commas between the thousands. Decimals stay as they are. */
export const applyPriceMask = (amount: string) => amount.replace(/\d(?=(\d{3})+(?!\d))/g, '$&,');

/** Formats an amount without its currency: "1,234.50". Text that the server has already formatted stays as it is. */
export function formatMoney(amount: number | string): string {
  const value = Number(amount);
  return Number.isNaN(value) ? String(amount) : applyPriceMask(value.toFixed(2));
}

/** Returns an amount exactly as the server sent it, with its currency. Either may be missing. */
export const asSent = (currency?: string | null, amount?: number | string | null) =>
  (amount ?? '') === '' ? '' : `${currency ?? ''}${amount}`;

/** Formats a limit or an estimate. Whole amounts have no decimals. */
export function formatBound(amount: number | string): string {
  const value = Number(amount);
  return Number.isInteger(value) ? applyPriceMask(String(value)) : formatMoney(amount);
}
