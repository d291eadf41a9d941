/** Number format of an amount. */
export type Marks = { precision: number; separator: string; delimiter: string };

/**
 * Converts a price to its digits in units of the last decimal place, e.g. "1234" for 12.34. The prices 85, "85" and "85.00" are the same
 * amount.
 */
export function digitsOf(price: string | number | null | undefined, { precision, separator, delimiter }: Marks): string {
  const text = typeof price === 'number' ? price.toFixed(precision) : withoutGroups(price ?? '', delimiter).replace(separator, '.');
  const [whole = '', decimals = ''] = text.split('.');
  const exact = decimals.length > precision ? Number(text).toFixed(precision) : whole + decimals.padEnd(precision, '0');
  return onlyDigits(exact);
}

/** Returns the digits of a text without leading zeros, or "0" if there are none. */
export const onlyDigits = (text: string) => text.replace(/\D/g, '').replace(/^0+/, '') || '0';

/** Formats an amount with all its decimals, and with delimiters between groups of three digits. */
export function writeAmount(digits: string, { precision, separator, delimiter }: Marks): string {
  const padded = digits.padStart(precision + 1, '0');
  const end = padded.length - precision;
  const whole = padded.slice(0, end).replace(/\B(?=(\d{3})+$)/g, delimiter);
  return precision > 0 ? whole + separator + padded.slice(end) : whole;
}

/** Removes delimiters, but only before exactly three digits: even if "." separates thousands, the server's "85.50" has decimals. */
const withoutGroups = (text: string, delimiter: string) =>
  text.split(delimiter).reduce((read, part) => read + (/^\d{3}(?!\d)/.test(part) ? '' : delimiter) + part);
