import type { FoundAddress, ServiceAreaData, TypedAddress } from '../../../../reducers/serviceAreaMKTApplication';
import { type DistanceUnit, travelLimits } from '../../../../utils/travelDistance';

/** `value` as it is typed. */
export type Distance = { unit: DistanceUnit; value: number | string };

export const leastDistance = (unit: Distance['unit']): Distance => ({ unit, value: travelLimits[unit].min });

/** How far the cleaner will travel with what is typed: the limit, where that lies beyond. */
export const radiusOf = ({ unit, value }: Distance) => Math.min(Math.max(Number(value), travelLimits[unit].min), travelLimits[unit].max);

export const noAddress: TypedAddress = { address: '', unit: '', city: '', state: '', country: '', zip_code: '' };

export const requiredFields = ['address', 'city', 'state', 'country'] as const;

export const isComplete = (typed: TypedAddress | null): typed is TypedAddress =>
  typed !== null && requiredFields.every((field) => typed[field].trim() !== '');

export const isLocated = ({ latitude, longitude }: TypedAddress) => latitude !== undefined && longitude !== undefined;

/** The typed address with one field changed. In another town it lies elsewhere. */
export function withField(typed: TypedAddress, field: keyof TypedAddress, value: string): TypedAddress {
  const changed = { ...typed, [field]: value };
  if (field === 'city' || field === 'state' || field === 'country') {
    delete changed.latitude;
    delete changed.longitude;
  }
  return changed;
}

/** The found place, to be corrected by hand. */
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

/** What the step saves. An address that nobody could locate goes without coordinates. */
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
