/*
 * Checks how service areas go from the cleaner's record into the form and back to the server,
 * where metres become whole miles or kilometres and then metres again. The same record is passed
 * in both directions, because sentArea compares the form's distance with the stored one. The other
 * tests cover which characters a name may contain and which fields checkValues requires.
 */
import { initialContractor } from '../../../reducers/contractorRecord';
import { areasOf, checkValues, type EditorValues, hasSpecialCharacter, newArea, sentArea, startValues } from './values';

const stored = { id: 3, street: '1 A St', city: 'Miami', state: 'FL', country: 'US', zip_code: '', latitude: 25, longitude: -80 };
/**
 * Without a distance the record has no service areas, so areasOf falls back to the home address.
 */
const cleaner = (usesMiles: number, max_distance_meters?: number) => ({
  ...initialContractor,
  usesMiles,
  streetAddress: '9 Home Rd',
  serviceAreas: max_distance_meters ? [{ ...stored, max_distance_meters }] : [],
});

test('distances are whole miles or km, and the default area is the home address', () => {
  const [area = newArea('mi')] = areasOf(cleaner(1, 5 * 1609 + 1));
  // 8046 m / 1609 is slightly more than 5 and is rounded down. The edited value 10 no longer
  // matches that 5, so sentArea converts it to 16090 m.
  expect(area.willingToTravel).toBe(5);
  expect(sentArea({ ...area, willingToTravel: 10 }, cleaner(1, 5 * 1609 + 1))).toMatchObject({
    id: 3,
    street: '1 A St',
    latitude: 25,
    max_distance_meters: 10 * 1609,
  });
  expect(areasOf(cleaner(0, 8000))[0]?.willingToTravel).toBe(8);
  expect(areasOf(cleaner(0))).toEqual([expect.objectContaining({ id: null, streetAddress: '9 Home Rd', willingToTravel: 8 })]);
});

test.each([1, 0])('an unchanged distance is sent without rounding (usesMiles: %s)', (usesMiles) => {
  // Shown as 15 miles or 24 km, which would convert back to 24135 or 24000 m if sentArea didn't
  // reuse the stored distance.
  const known = cleaner(usesMiles, 24_140);
  expect(areasOf(known).map((area) => sentArea(area, known).max_distance_meters)).toEqual([24_140]);
});

test('a typed address has its own coordinates or none', () => {
  // These coordinates don't belong to the typed address, so they must not be sent with it, even
  // when no others are known.
  const typed = { ...newArea('mi'), latitude: 25, longitude: -80, cantFindAddress: true, manualAddressCity: 'Boston' };
  expect(sentArea(typed, cleaner(1), { latitude: 42, longitude: -71 })).toMatchObject({ city: 'Boston', latitude: 42, longitude: -71 });
  expect(sentArea(typed, cleaner(1))).toMatchObject({ latitude: null, longitude: null });
});

test.each(['Anne-Marie', "O'Neil", 'Łucja de Souza'])('%s is a name', (name) => expect(hasSpecialCharacter(name)).toBe(false));
test.each(['R2', 'Jr.', 'snake_case'])("%s isn't a name", (name) => expect(hasSpecialCharacter(name)).toBe(true));

test('marketplace cleaners have more required fields', async () => {
  const values: EditorValues = {
    ...startValues(cleaner(1)),
    firstName: 'Ana',
    serviceAreas: [
      { ...newArea('mi'), willingToTravel: '' },
      { ...newArea('mi'), streetAddress: 'Lake', cantFindAddress: true, manualAddressCity: 'Miami' },
      { ...newArea('mi'), streetAddress: 'Lake' },
    ],
  };
  const check = async (isMarketplaceCleaner: boolean) => {
    const { errors } = await checkValues(isMarketplaceCleaner)(values, undefined, { fields: {}, shouldUseNativeValidation: false });
    const areas = Array.isArray(errors.serviceAreas) ? errors.serviceAreas : [];
    return [Object.keys(errors), ...areas.map((area) => Object.keys(area))];
  };
  const typed = ['manualAddressStreet', 'manualAddressState', 'manualAddressCountry'];
  // The third area has a street but no city, so it counts as not selected from the search. The
  // postal code of a typed address is optional.
  expect(await check(true)).toEqual([['lastName', 'bio', 'serviceAreas'], ['willingToTravel', 'streetAddress'], typed, ['streetAddress']]);
  expect(await check(false)).toEqual([['lastName', 'serviceAreas'], ['streetAddress'], typed, ['streetAddress']]);
});
