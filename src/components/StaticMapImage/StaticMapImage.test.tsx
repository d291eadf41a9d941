import { render, screen } from '@testing-library/react-native';
import { Image } from 'react-native';
import { StaticMapImage } from '.';
import { drawCircle, zoomForCircle } from './mapImage';

test('the URL contains the place and its marker unencoded', () => {
  render(<StaticMapImage coordinates={{ latitude: 40.5, longitude: -3.25 }} width={390} withMarker />);
  const { uri } = screen.UNSAFE_getByType(Image).props.source;
  expect(uri).toMatch(
    /\/maps\/api\/staticmap\?center=40\.5,-3\.25&scale=2&zoom=10&size=341x200&markers=color:red\|40\.5,-3\.25&key=[^&]*$/,
  );
});

test.each([
  [0, -3.25],
  [40.5, 0],
  [null, -3.25],
  ['40.5&key=other', -3.25],
])('nothing is rendered at %p, %p', (latitude, longitude) => {
  render(<StaticMapImage coordinates={{ latitude, longitude }} />);
  expect(screen.toJSON()).toBeNull();
});

test.each([
  ['km', 2, 2],
  ['mi', 0.5, 0.80467],
  ['', 2, 6],
])('the circle for "%s" %p has a radius of %p km', (unit, radius, kilometres) => {
  const points = drawCircle(40.5, -3.25, unit, radius)
    .slice(1)
    .split('|')
    .map((point) => point.split(',').map(Number));
  expect(points).toHaveLength(46);
  expect(((points[0]?.[0] ?? 0) - 40.5) * (Math.PI / 180) * 6371).toBeCloseTo(kilometres, 4);
  expect(points[45]?.[0]).toBeCloseTo(points[0]?.[0] ?? 0, 9);
  expect(points[45]?.[1]).toBeCloseTo(points[0]?.[1] ?? 0, 9);
});

test.each([
  ['mi', 5, 10],
  ['mi', 50, 7],
  ['km', 8, 10],
  ['km', 80, 7],
])('the zoom fits the circle of %s %p as closely as possible', (unit, radius, zoom) => {
  expect(zoomForCircle(40, unit, radius, 200)).toBe(zoom);
  const pixels = (2 * radius * (unit === 'mi' ? 1609.344 : 1000)) / ((156_543 * Math.cos((40 * Math.PI) / 180)) / 2 ** zoom);
  expect(pixels).toBeLessThanOrEqual(200);
  expect(pixels).toBeGreaterThan(100);
});
