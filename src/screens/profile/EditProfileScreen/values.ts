import type { FieldError, FieldErrors, Resolver } from 'react-hook-form';
import type { ContractorState } from '../../../reducers/contractor';
import { yesOrNo } from '../../../reducers/serverFields';
import type { ServiceArea } from '../../../services/contractor';
import type { SentArea } from '../../../services/profileUpdate';
import { type DistanceUnit, travelLimits } from '../../../utils/travelDistance';

/** Service area in the form, with an address from the search or a manually entered one. */
export type AreaValues = Record<'streetAddress' | 'city' | 'state' | 'country' | 'zipCode', string> &
  Record<'manualAddressStreet' | 'manualAddressCity' | 'manualAddressState' | 'manualAddressCountry' | 'manualAddressZipCode', string> & {
    id: number | null;
    cantFindAddress: boolean;
    latitude: number | null;
    longitude: number | null;
    /** In miles or kilometres, see `unitOf`. Empty while the cleaner types. */
    willingToTravel: number | '';
  };

export type EditorValues = Record<'firstName' | 'lastName' | 'bio' | 'businessName' | 'website', string> &
  Record<'facebook' | 'instagram' | 'tiktok' | 'twitter', string> & {
    /** Local URI of a new picture, or empty if the picture is unchanged. */
    photoUrl: string;
    /** Whether the next request has to report that the video was removed. */
    deleteVideo: boolean;
    serviceAreas: AreaValues[];
  };

export const MAX_AREAS = 3;

const METRES = { mi: 1609, km: 1000 };

export const unitOf = ({ usesMiles }: Pick<ContractorState, 'usesMiles'>): DistanceUnit => (yesOrNo(usesMiles) ? 'mi' : 'km');

export const newArea = (unit: DistanceUnit): AreaValues => ({
  id: null,
  streetAddress: '',
  city: '',
  state: '',
  country: '',
  zipCode: '',
  cantFindAddress: false,
  manualAddressStreet: '',
  manualAddressCity: '',
  manualAddressState: '',
  manualAddressCountry: '',
  manualAddressZipCode: '',
  latitude: null,
  longitude: null,
  willingToTravel: travelLimits[unit].min,
});

/** Returns the cleaner's service areas, or their home address if there are none. */
export function areasOf(contractor: ContractorState): AreaValues[] {
  const unit = unitOf(contractor);
  if (contractor.serviceAreas.length > 0) return contractor.serviceAreas.map((area) => storedArea(area, unit));
  const { streetAddress, city, state, country, latitude, longitude } = contractor;
  return [{ ...newArea(unit), streetAddress, city: city ?? '', state, country, latitude, longitude }];
}

const storedArea = (area: ServiceArea, unit: DistanceUnit): AreaValues => ({
  ...newArea(unit),
  id: area.id,
  streetAddress: area.street ?? '',
  city: area.city ?? '',
  state: area.state ?? '',
  country: area.country ?? '',
  zipCode: area.zip_code ?? '',
  latitude: area.latitude,
  longitude: area.longitude,
  willingToTravel: shownDistance(area, unit),
});

const shownDistance = ({ max_distance_meters }: ServiceArea, unit: DistanceUnit) => Math.floor(max_distance_meters / METRES[unit]);

type Known = Pick<ContractorState, 'usesMiles' | 'serviceAreas'>;

/** Converts an area for the server. `typedPlace` has the coordinates of a manually entered address, if known. */
export function sentArea(area: AreaValues, known: Known, typedPlace?: Pick<SentArea, 'latitude' | 'longitude'>): SentArea {
  const { id, cantFindAddress, latitude, longitude } = area;
  return {
    ...(id !== null && { id }),
    street: cantFindAddress ? area.manualAddressStreet : area.streetAddress,
    city: cantFindAddress ? area.manualAddressCity : area.city,
    state: cantFindAddress ? area.manualAddressState : area.state,
    country: cantFindAddress ? area.manualAddressCountry : area.country,
    zip_code: cantFindAddress ? area.manualAddressZipCode : area.zipCode,
    latitude: cantFindAddress ? (typedPlace?.latitude ?? null) : latitude,
    longitude: cantFindAddress ? (typedPlace?.longitude ?? null) : longitude,
    max_distance_meters: sentDistance(area, known),
  };
}

/** Returns an unchanged distance as it was stored. The form rounds it down, so sending that value would shorten it each time. */
function sentDistance({ id, willingToTravel }: AreaValues, known: Known) {
  const unit = unitOf(known);
  const untouched = known.serviceAreas.find((area) => area.id === id && shownDistance(area, unit) === willingToTravel);
  return untouched?.max_distance_meters ?? Number(willingToTravel) * METRES[unit];
}

/** Includes changes that are pending review, because the next request replaces the previous one. */
export const startValues = (contractor: ContractorState): EditorValues => ({
  photoUrl: '',
  firstName: contractor.firstName,
  lastName: contractor.lastName,
  bio: contractor.shortBio ?? '',
  businessName: contractor.businessName ?? '',
  website: contractor.website ?? '',
  facebook: contractor.facebook ?? '',
  instagram: contractor.instagram ?? '',
  tiktok: contractor.tiktok ?? '',
  twitter: contractor.twitter ?? '',
  ...contractor.requestedProfile,
  deleteVideo: false,
  serviceAreas: areasOf(contractor),
});

const special = /[!@#$%^&*()_+=/[\]{};:\\|,.<>?~\d]/;

/** Names must match the cleaner's ID document. */
export const hasSpecialCharacter = (name: string) => special.test(name);

const wrong = (message: string): FieldError => ({ type: 'validate', message });

type Errors<Values extends object> = Partial<Record<keyof Values, FieldError>>;

const missing = <Values extends object>(values: Values, names: (keyof Values)[]): Errors<Values> =>
  Object.fromEntries(
    names.filter((name) => !String(values[name]).trim()).map((name) => [name, wrong('fieldIsRequired')]),
  ) as Errors<Values>;

function errorsOfArea(area: AreaValues, isMarketplaceCleaner: boolean): Errors<AreaValues> {
  const distance = missing(area, isMarketplaceCleaner ? ['willingToTravel'] : []);
  const { cantFindAddress, streetAddress, city } = area;
  if (cantFindAddress)
    return { ...distance, ...missing(area, ['manualAddressStreet', 'manualAddressCity', 'manualAddressState', 'manualAddressCountry']) };
  return streetAddress && city ? distance : { ...distance, streetAddress: wrong('errors.selectAddressOrAddManually') };
}

/** Validates the form. The error messages are translation keys. */
export const checkValues =
  (isMarketplaceCleaner: boolean): Resolver<EditorValues> =>
  (values) => {
    const areas = values.serviceAreas.map((area) => errorsOfArea(area, isMarketplaceCleaner));
    const errors: FieldErrors<EditorValues> = missing(values, [
      'firstName',
      'lastName',
      ...(isMarketplaceCleaner ? (['bio'] as const) : []),
    ]);
    if (areas.some((found) => Object.keys(found).length > 0)) errors.serviceAreas = areas;
    return Object.keys(errors).length > 0 ? { values: {}, errors } : { values, errors: {} };
  };
