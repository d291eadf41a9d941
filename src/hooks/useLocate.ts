import { useRef } from 'react';
import { type Address, fetchAddressCoordinates } from '../services/account';
import { logError } from '../utils/logError';
import { isRefusal } from '../utils/requestError';

type Place = Pick<Address, 'city' | 'state' | 'country'>;
type Coordinates = { latitude: number; longitude: number };
type Lookup = { place: string; found: Promise<Coordinates | undefined> };

const FAILURE = 'Failed to fetch coodinates from address. Please try again or type in a new address';

/** Finds out where a typed town lies. Each is asked for once, whoever waits for it; nothing comes of one that nobody could locate. */
export function useLocate() {
  const last = useRef<Lookup>(undefined);

  const ask = async (place: Place) => {
    try {
      const { latitude, longitude } = await fetchAddressCoordinates(place);
      return { latitude, longitude };
    } catch (error) {
      logError(error, { userMessage: FAILURE });
      // Another time the connection may be there.
      if (!isRefusal(error)) last.current = undefined;
      return undefined;
    }
  };

  return ({ city, state, country }: Place) => {
    const place = JSON.stringify([city, state, country]);
    if (last.current?.place !== place) last.current = { place, found: ask({ city, state, country }) };
    return last.current.found;
  };
}
