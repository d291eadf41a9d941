import { useState } from 'react';
import {
  type FoundAddress,
  setAddressFallback,
  setAddressFromGoogle,
  setGeneralData,
  type TypedAddress,
} from '../../../../reducers/serviceAreaMKTApplication';
import { type AppThunk, useAppDispatch, useAppSelector } from '../../../../reducers/store';
import { saveServiceArea } from '../../../../services/application';
import { isComplete, leastDistance, noAddress, serviceAreaOf, typedFrom, withField } from './serviceArea';
import { useLookup } from './useLookup';

/** Where the cleaner wants to work, found by the search or typed by hand. Both stay until they log out. */
export function useServiceArea() {
  const dispatch = useAppDispatch();
  const { addressFromGoogle: found, addressFallback: typed } = useAppSelector((state) => state.serviceAreaMKTApplication);
  const [isManual, setIsManual] = useState(false);
  const [hasTried, setHasTried] = useState(false);
  const [distance, setDistance] = useState(leastDistance('mi'));
  const { isLocating, locate } = useLookup(isManual ? typed : null);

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

  const send = async () => {
    if (isManual) await locate(typed);
    await dispatch(saveCurrent(isManual, distance));
  };

  return {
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

/** The address as it stands now: its coordinates may just have come. */
const saveCurrent =
  (isManual: boolean, distance: ReturnType<typeof leastDistance>): AppThunk =>
  async (dispatch, getState) => {
    const { addressFromGoogle: found, addressFallback: typed } = getState().serviceAreaMKTApplication;
    const address = isManual ? typed : found && { ...typedFrom(found), address: found.address };
    if (!address) return;
    const area = serviceAreaOf(address, distance);
    dispatch(setGeneralData(area));
    await saveServiceArea(area);
  };
