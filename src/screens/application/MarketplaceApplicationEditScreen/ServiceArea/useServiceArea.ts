import { useState } from 'react';
import { isSamePlace, useLocate } from '../../../../hooks/useLocate';
import {
  type FoundAddress,
  setAddressFallback,
  setAddressFromGoogle,
  setGeneralData,
  type TypedAddress,
} from '../../../../reducers/serviceAreaMKTApplication';
import { type AppThunk, useAppDispatch, useAppSelector } from '../../../../reducers/store';
import { saveServiceArea } from '../../../../services/application';
import { isComplete, isLocated, leastDistance, noAddress, serviceAreaOf, typedFrom, withField } from './serviceArea';

/** Manages the address that sets the service area, found by the search or typed by hand. Both stay in the store until the log-out. */
export function useServiceArea() {
  const dispatch = useAppDispatch();
  const { addressFromGoogle: found, addressFallback: typed } = useAppSelector((state) => state.serviceAreaMKTApplication);
  const [isManual, setIsManual] = useState(false);
  const [hasTried, setHasTried] = useState(false);
  const [distance, setDistance] = useState(leastDistance('mi'));
  const answers = JSON.stringify([found, typed, distance]);
  const [firstAnswers] = useState(answers);
  const unlocated = isManual && isComplete(typed) && !isLocated(typed) ? typed : null;
  const { isLocating, locate } = useLocate(unlocated, {
    onAnswer: (place, located) => {
      if (located) dispatch(setCoordinates(place, located.latitude, located.longitude));
    },
  });

  const choose = (address: FoundAddress) => {
    dispatch(setAddressFromGoogle(address));
    dispatch(setAddressFallback(typedFrom(address)));
  };
  const type = (field: keyof TypedAddress, value: string) => dispatch(setAddressFallback(withField(typed ?? noAddress, field, value)));

  const toggleManual = () => {
    setIsManual(!isManual);
    setHasTried(false);
  };

  const used = isManual ? typed : found && typedFrom(found);
  const isReady = isManual ? isComplete(typed) : Boolean(found?.city);

  /** Saves the address as it was when the cleaner pressed "Next". A typed one may have to be located first. */
  const send = async () => {
    const address = isManual ? typed : found && { ...typedFrom(found), address: found.address };
    if (!address) return;
    const { latitude, longitude } = (unlocated && (await locate(unlocated))) || address;
    const area = serviceAreaOf({ ...address, latitude, longitude }, distance);
    dispatch(setGeneralData(area));
    // Dispatched, because the store drops it if the cleaner has logged out since.
    await dispatch(() => saveServiceArea(area));
  };

  return {
    isEdited: answers !== firstAnswers,
    found,
    typed: typed ?? noAddress,
    used,
    choose,
    type,
    isManual,
    toggleManual,
    distance,
    setDistance,
    isLocating,
    isReady,
    hasTried,
    setHasTried,
    send,
  };
}

/** Adds the coordinates to the typed address, unless the cleaner has changed the city, state or country since. */
const setCoordinates =
  (place: Parameters<typeof isSamePlace>[0], latitude: number, longitude: number): AppThunk =>
  async (dispatch, getState) => {
    const { addressFallback: typed } = getState().serviceAreaMKTApplication;
    if (typed && isSamePlace(typed, place)) dispatch(setAddressFallback({ ...typed, latitude, longitude }));
  };
