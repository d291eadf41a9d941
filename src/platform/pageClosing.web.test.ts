/*
 * Checks which page's start time decides whether a request failed during a reload. Each case
 * replaces properties of `window` to place the app in a frame or on its own.
 */
import { wasDuringReload } from './pageClosing.web';

const MINUTE = 60_000;
/**
 * The outer page was requested two minutes ago and the frame just now, so a failure one minute ago
 * lies only within the outer page's loading.
 */
const page = { performance: { timeOrigin: Date.now() - 2 * MINUTE } };
const otherSite = {
  get performance(): never {
    // Throws on access, so the third case also proves that the other site's page isn't read.
    throw new DOMException('Blocked', 'SecurityError');
  },
};

test.each([
  ['during a reload of the page around the frame', { type: 'navigate', frameElement: {}, parent: page }, true],
  ['before a reload of only the frame', { type: 'reload', frameElement: {}, parent: page }, false],
  ['before a reload in a frame of another site', { type: 'navigate', frameElement: null, parent: otherSite }, false],
])('recognizes a request that failed %s', (_, { type, ...place }, expected) => {
  const performance = { timeOrigin: Date.now(), getEntriesByType: () => [{ type }] };
  for (const [name, value] of Object.entries({ performance, ...place })) Object.defineProperty(window, name, { value, configurable: true });
  expect(wasDuringReload(Date.now() - MINUTE)).toBe(expected);
});
