import type { FoundAddress, ServiceAreaData, TypedAddress } from '../../../../reducers/serviceAreaMKTApplication';
import { type DistanceUnit, travelLimits } from '../../../../utils/travelDistance';

/** `value` is the typed number, which may be outside the limits. */
export type Distance = { unit: DistanceUnit; value: number | string };

export const leastDistance = (unit: Distance['unit']): Distance => ({ unit, value: travelLimits[unit].min });

/** Returns the typed distance, clamped to the limits. */
export const radiusOf = ({ unit, value }: Distance) => Math.min(Math.max(Number(value), travelLimits[unit].min), travelLimits[unit].max);

export const noAddress: TypedAddress = { address: '', unit: '', city: '', state: '', country: '', zip_code: '' };

export const requiredFields = ['address', 'city', 'state', 'country'] as const;

export const isComplete = (typed: TypedAddress | null): typed is TypedAddress =>
  typed !== null && requiredFields.every((field) => typed[field].trim() !== '');

export const isLocated = ({ latitude, longitude }: TypedAddress) => latitude !== undefined && longitude !== undefined;

/** Returns the address with one field changed. A new city, state or country removes the coordinates. */
export function withField(typed: TypedAddress, field: keyof TypedAddress, value: string): TypedAddress {
  const changed = { ...typed, [field]: value };
  if (field === 'city' || field === 'state' || field === 'country') {
    delete changed.latitude;
    delete changed.longitude;
  }
  return changed;
}

/** Converts a search result to an address that can be edited by hand. */
export const typedFrom = ({
  address,
  latitude,
  longitude,
  city = '',
  state = '',
  country = '',
  zipCode = '',
}: FoundAddress): TypedAddress => ({
  ...noAddress,
  address: address.split(', ')[0] ?? address,
  city,
  state,
  country,
  zip_code: zipCode,
  latitude,
  longitude,
});

/** Returns the data to save. It has no coordinates if the address couldn't be located. */
export const serviceAreaOf = (typed: TypedAddress, distance: Distance): ServiceAreaData => ({
  address: typed.address,
  city: typed.city,
  state: typed.state,
  country: typed.country,
  zip_code: typed.zip_code || null,
  latitude: typed.latitude,
  longitude: typed.longitude,
  distance_measure: distance.unit,
  willing_to_travel: radiusOf(distance),
});
