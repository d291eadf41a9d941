/** How an amount is written. */
export type Marks = { precision: number; separator: string; delimiter: string };

/**
 * An amount as the field keeps it: its digits, counted in units of the last decimal place ("1234" for 12.34).
 * A price is read by its value: 85, "85" and "85.00" are the same amount.
 */
export function digitsOf(price: string | number | null | undefined, { precision, separator, delimiter }: Marks): string {
  const text = typeof price === 'number' ? price.toFixed(precision) : withoutGroups(price ?? '', delimiter).replace(separator, '.');
  const [whole = '', decimals = ''] = text.split('.');
  const exact = decimals.length > precision ? Number(text).toFixed(precision) : whole + decimals.padEnd(precision, '0');
  return onlyDigits(exact);
}

/** The digits of a text without leading zeros; "0" when nothing is left. */
export const onlyDigits = (text: string) => text.replace(/\D/g, '').replace(/^0+/, '') || '0';

/** The amount as text, with all its decimals and the delimiter between groups of three. */
export function writeAmount(digits: string, { precision, separator, delimiter }: Marks): string {
  const padded = digits.padStart(precision + 1, '0');
  const end = padded.length - precision;
  const whole = padded.slice(0, end).replace(/\B(?=(\d{3})+$)/g, delimiter);
  return precision > 0 ? whole + separator + padded.slice(end) : whole;
}

/** Only before exactly three digits is it a delimiter: with "." between thousands, a server's "85.50" still has decimals. */
const withoutGroups = (text: string, delimiter: string) =>
  text.split(delimiter).reduce((read, part) => read + (/^\d{3}(?!\d)/.test(part) ? '' : delimiter) + part);
