import { createAction, createReducer, isAnyOf } from '@reduxjs/toolkit';
import { replaceFields } from './replaceFields';

type Coordinate = number | string;

/** Values that the service area step saves. */
export type ServiceAreaData = {
  /** Missing if the address couldn't be located. */
  latitude?: Coordinate;
  longitude?: Coordinate;
  state: string;
  address: string;
  country: string;
  city: string;
  zip_code: string | null;
  distance_measure: string;
  willing_to_travel: number;
};

/** Address chosen from the search results. */
export type FoundAddress = {
  address: string;
  route?: string;
  latitude: Coordinate;
  longitude: Coordinate;
  zipCode?: string;
  state?: string;
  country?: string;
  city?: string;
};

/** Address entered by hand. It has no coordinates until they are looked up. */
export type TypedAddress = {
  address: string;
  unit?: string;
  city: string;
  state: string;
  country: string;
  zip_code: string;
  latitude?: Coordinate;
  longitude?: Coordinate;
};

export const setGeneralData = createAction('SET_GENERAL_DATA', (generalData: ServiceAreaData | null) => ({ payload: { generalData } }));
export const setAddressFromGoogle = createAction('SET_GOOGLE_DATA', (addressFromGoogle: FoundAddress | null) => ({
  payload: { addressFromGoogle },
}));
export const setAddressFallback = createAction('SET_ADDREESS_FALLBACK', (addressFallback: TypedAddress | null) => ({
  payload: { addressFallback },
}));

type ServiceAreaState = {
  /** The service area that was sent last. No screen reads it. */
  generalData: ServiceAreaData | null;
  addressFromGoogle: FoundAddress | null;
  addressFallback: TypedAddress | null;
};

const initialState: ServiceAreaState = { generalData: null, addressFromGoogle: null, addressFallback: null };

const isFieldUpdate = isAnyOf(setGeneralData, setAddressFromGoogle, setAddressFallback);

export const serviceAreaMKTApplication = createReducer(initialState, (on) => {
  on.addMatcher(isFieldUpdate, (state, { payload }) => replaceFields(state, payload));
});
