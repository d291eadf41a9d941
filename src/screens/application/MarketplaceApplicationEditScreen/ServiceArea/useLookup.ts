import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useDebounce } from '../../../../hooks/useDebounce';
import { useSnackbarContext } from '../../../../hooks/useSnackbarContext';
import { setAddressFallback, type TypedAddress } from '../../../../reducers/serviceAreaMKTApplication';
import { type AppThunk, useAppDispatch } from '../../../../reducers/store';
import { fetchAddressCoordinates } from '../../../../services/account';
import { logError } from '../../../../utils/logError';
import { isRefusal } from '../../../../utils/requestError';
import { isComplete } from './serviceArea';

type Lookup = { place: string; done: Promise<void> };

const placeOf = ({ city, state, country }: TypedAddress) => JSON.stringify([city, state, country]);
const isLocated = ({ latitude, longitude }: TypedAddress) => latitude !== undefined && longitude !== undefined;

/** Finds out where a typed address lies, as soon as it has been complete and unchanged for a moment. Each place is asked for until it has an answer. */
export function useLookup(typed: TypedAddress | null) {
  const dispatch = useAppDispatch();
  const { openSnackbar } = useSnackbarContext();
  const [isLocating, setIsLocating] = useState(false);
  const last = useRef<Lookup>(undefined);
  const settled = useDebounce(typed, 800);

  const ask = async (address: TypedAddress) => {
    setIsLocating(true);
    let canTryAgain = false;
    const found = await fetchAddressCoordinates(address).catch((error) => {
      logError(error);
      canTryAgain = !isRefusal(error);
    });
    if (found && found.status !== 200) openSnackbar({ message: 'Falhou oh' });
    if (found) dispatch(setCoordinates(placeOf(address), found.latitude, found.longitude));
    if (last.current?.place !== placeOf(address)) return;
    setIsLocating(false);
    // At the next press the connection may be there.
    if (canTryAgain) last.current = undefined;
  };

  /** Ends once the address is located, or nobody could locate it. */
  const locate = async (address: TypedAddress | null) => {
    if (!isComplete(address) || isLocated(address)) return;
    const place = placeOf(address);
    if (last.current?.place !== place) {
      const lookup: Lookup = { place, done: Promise.resolve() };
      last.current = lookup;
      lookup.done = ask(address);
    }
    await last.current.done;
  };

  const locateSettled = useEffectEvent(() => locate(settled));
  // biome-ignore lint/correctness/useExhaustiveDependencies: whenever the cleaner has stopped typing
  useEffect(() => void locateSettled(), [settled]);

  return { isLocating, locate };
}

/** What the cleaner has typed meanwhile stays; in another town the coordinates count for nothing. */
const setCoordinates =
  (place: string, latitude: number, longitude: number): AppThunk =>
  async (dispatch, getState) => {
    const { addressFallback: typed } = getState().serviceAreaMKTApplication;
    if (typed && placeOf(typed) === place) dispatch(setAddressFallback({ ...typed, latitude, longitude }));
  };
