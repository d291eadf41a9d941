/*
 * Checks how `parseDetails` picks the city and fills missing parts, using hand-built answers that
 * need no request.
 */
import { parseDetails } from './places';

/**
 * `parseDetails` reads only `types[0]`, so the type under test has to come first; `political` in
 * second place has no effect.
 */
const component = (type: string, long_name: string, short_name = long_name) => ({ types: [type, 'political'], long_name, short_name });
const place = (...address_components: ReturnType<typeof component>[]) =>
  parseDetails({ address_components, geometry: { location: { lat: 40.6, lng: -73.9 } }, formatted_address: 'somewhere' });

test('the first component that can be a city is the city, and missing fields are empty', () => {
  const found = place(
    component('sublocality_level_1', 'Brooklyn'),
    component('locality', 'New York'),
    component('administrative_area_level_1', 'New York', 'NY'),
    component('country', 'United States', 'US'),
  );
  expect(found).toMatchObject({ city: 'Brooklyn', state: 'NY', country: 'United States', zipCode: '', route: '', latitude: 40.6 });
});
