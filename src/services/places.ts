/*
 * Turns typed text into address suggestions, and a chosen suggestion into a `FoundAddress`. Both
 * requests go through `ask`, which puts the operation into the path and throws on a refusing
 * status. `searchForPlaces` yields the `placeId` that `getPlaceDetailsFromId` takes.
 * `parseDetails` then flattens the component list without a request of its own.
 */
import axios from 'axios';
import type { FoundAddress } from '../reducers/serviceAreaMKTApplication';
import { googleApiKey, googleMapsUrl } from '../utils/config';

export type Prediction = { placeId: string; mainText: string; secondaryText: string };

type PredictionAnswer = { place_id: string; structured_formatting: { main_text: string; secondary_text?: string } };
type AddressComponent = { types: string[]; long_name: string; short_name: string };
export type PlaceAnswer = {
  address_components: AddressComponent[];
  geometry: { location: { lat: number; lng: number } };
  formatted_address: string;
};

/** Client for Google's address search. It never sends the cleaner's access token. */
const places = axios.create({ baseURL: googleMapsUrl, timeout: 30_000, timeoutErrorMessage: 'Network Error.' });

/** Google reports errors in the `status` of a successful response. */
async function ask<Answer>(operation: string, params: Record<string, string>): Promise<Answer> {
  const { data } = await places.get<Answer & { status: string }>(`/maps/api/place/${operation}/json`, { params });
  // No matches is a normal outcome, so a search that finds nothing gives an empty list and not an
  // error.
  if (data.status !== 'OK' && data.status !== 'ZERO_RESULTS') throw new Error(`The place search answered ${data.status}`);
  return data;
}

/** Returns addresses that start with the text. */
export async function searchForPlaces(input: string): Promise<Prediction[]> {
  const query = { input, key: googleApiKey, types: 'address', inputtype: 'textquery', language: 'en' };
  const { predictions } = await ask<{ predictions: PredictionAnswer[] }>('autocomplete', query);
  return predictions.map(({ place_id, structured_formatting: { main_text, secondary_text = '' } }) => ({
    placeId: place_id,
    mainText: main_text,
    secondaryText: secondary_text,
  }));
}

export async function getPlaceDetailsFromId(placeId: string): Promise<FoundAddress> {
  // `parseDetails` needs the components, geometry and formatted address from this list. Without
  // `geometry`, reading the location would throw.
  const fields = 'address_component,name,geometry,formatted_address';
  const { result } = await ask<{ result: PlaceAnswer }>('details', { place_id: placeId, fields, language: 'en', key: googleApiKey });
  return parseDetails(result);
}

/**
 * The order of this list has no effect, since `parseDetails` follows the order of the components.
 * With Brooklyn (`sublocality_level_1`) before New York (`locality`), the city is Brooklyn.
 */
const cityTypes = [
  'locality',
  'postal_town',
  'sublocality',
  'sublocality_level_1',
  'administrative_area_level_2',
  'administrative_area_level_3',
];

/** Only the first type of each component counts. The first component that may name the city is used. */
export function parseDetails({ address_components, geometry, formatted_address }: PlaceAnswer): FoundAddress {
  // If a type occurs twice, the last component wins, whereas the city is taken from the first
  // match.
  const last = (type: string) => address_components.findLast(({ types }) => types[0] === type);
  return {
    address: formatted_address,
    route: last('route')?.long_name ?? '',
    latitude: geometry.location.lat,
    longitude: geometry.location.lng,
    zipCode: last('postal_code')?.long_name ?? '',
    state: last('administrative_area_level_1')?.short_name ?? '',
    country: last('country')?.long_name ?? '',
    city: address_components.find(({ types }) => cityTypes.includes(types[0] ?? ''))?.long_name ?? '',
  };
}
