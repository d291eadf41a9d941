/**
 * Maps upper-case currency codes to symbols for display. Several currencies share a symbol, such
 * as "$", so a symbol can't be turned back into its code.
 */
const symbols: Readonly<Record<string, string>> = {
  AUD: '$',
  BRL: 'R$',
  CAD: '$',
  CHF: 'CHF',
  CLP: '$',
  COP: '$',
  CRC: '₡',
  CZK: 'Kč',
  DKK: 'kr',
  DOP: 'RD$',
  EUR: '€',
  GBP: '£',
  HKD: '$',
  HUF: 'Ft',
  ILS: '₪',
  INR: '₹',
  JPY: '¥',
  KRW: '₩',
  MXN: '$',
  MYR: 'RM',
  NOK: 'kr',
  NZD: '$',
  PEN: 'S/',
  PHP: '₱',
  PLN: 'zł',
  RON: 'lei',
  SEK: 'kr',
  SGD: '$',
  THB: '฿',
  TRY: '₺',
  USD: '$',
  UYU: '$U',
  ZAR: 'R',
};

/** Returns the symbol of a currency, or its code if it has none. */
export function currencySymbol(code: string): string {
  const upperCase = code.toUpperCase();
  // For example, "eur" gives "€", and the unlisted "xyz" gives "XYZ".
  return Object.hasOwn(symbols, upperCase) ? (symbols[upperCase] ?? upperCase) : upperCase;
}
