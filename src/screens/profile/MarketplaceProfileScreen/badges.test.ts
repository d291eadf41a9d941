/*
 * Checks how held badges, expiry dates and document statuses combine into the badge status, the
 * button key and the status text.
 */
import { actionFor, getBadgeItems, getBadgeStatusTextAndIcon } from './badges';

/**
 * A day has 86,400,000 ms, so 1 gives this time tomorrow and -1 an expired date. Being relative to
 * now, the dates don't go stale.
 */
const expiry = (name: string, days: number) => ({
  badgeType: { name },
  expires_at: new Date(Date.now() + days * 86_400_000).toISOString(),
});

// LICENSE is held without a date and so stays ok. BACKGROUND_CHECK has a date but isn't held, so
// it is required and its date is ignored; its rejected documents change only the button. The
// results follow the fixed badge order, not the input's.
test('the status of a badge depends on its expiry date, not on its documents', () => {
  const badges = getBadgeItems({
    badges: ['BONDING', 'LIABILITY_INSURANCE', 'LICENSE'],
    badgesInfo: [expiry('BONDING', 1), expiry('LIABILITY_INSURANCE', -1), expiry('BACKGROUND_CHECK', 1)],
    badgesStatus: { BACKGROUND_CHECK: 'REJECTED' },
  });
  expect(badges.map(({ type, status, expiresAt }) => [type, status, expiresAt !== undefined])).toEqual([
    ['BONDING', 'ok', true],
    ['LIABILITY_INSURANCE', 'renew', true],
    ['BACKGROUND_CHECK', 'required', false],
    ['LICENSE', 'ok', false],
  ]);
  expect(badges.map(actionFor)).toEqual(['getBadgeButton', 'renewButton', 'checkStatus', 'getBadgeButton']);
});

// A rejected background check gives null, which the optional chaining turns into the expected
// undefined.
test.each([
  ['PENDING', 'BACKGROUND_CHECK', 'waitingForPersonalInformation'],
  ['PENDING', 'LICENSE', 'pendingReview'],
  ['REJECTED', 'BACKGROUND_CHECK', undefined],
  ['REJECTED', 'LICENSE', 'rejectedFiles'],
  [undefined, 'LICENSE', undefined],
] as const)('the status text is right for %s (%s)', (apiStatus, type, text) => {
  expect(getBadgeStatusTextAndIcon({ apiStatus, type })?.text).toBe(text);
});
