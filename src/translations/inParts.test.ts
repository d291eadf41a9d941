/*
 * Checks that inParts calls a later part only when an earlier one lacks the key, while listing
 * keys covers both in order.
 */
import { inParts } from './inParts';

test('a part is read only for a text that those before it lack', () => {
  const later = jest.fn(() => ({ payout: { title: 'Payouts' } }));
  const table = inParts(() => ({ ok: 'OK' }), later);
  expect(table.ok).toBe('OK');
  expect(later).not.toHaveBeenCalled();
  expect(Object.hasOwn(table, 'payout')).toBe(true);
  expect(table.payout).toEqual({ title: 'Payouts' });
  // Plain objects inherit constructor, so only an own-key lookup leaves it out.
  expect(Object.hasOwn(table, 'constructor')).toBe(false);
  expect(Object.keys(table)).toEqual(['ok', 'payout']);
});
