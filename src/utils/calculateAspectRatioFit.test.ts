/*
 * Checks that pictures shrink to fit bounds of 200 by 100 but never grow.
 */
import { calculateAspectRatioFit } from './calculateAspectRatioFit';

// For 100 by 300 the ratio is 100 / 300, so the width of 33.3 is rounded down to 33.
test.each([
  ['too wide gets the maximum width', 400, 100, { width: 200, height: 50 }],
  ['too high gets the maximum height', 100, 300, { width: 33, height: 100 }],
  ['small enough keeps its size', 60, 40, { width: 60, height: 40 }],
])('a picture that is %s', (_, width, height, fitted) => {
  expect(calculateAspectRatioFit(200, 100, width, height)).toEqual(fitted);
});
