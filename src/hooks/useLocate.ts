import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { type Address, fetchAddressCoordinates } from '../services/account';
import { logError } from '../utils/logError';
import { isRefusal } from '../utils/requestError';
import { useDebounce } from './useDebounce';

type Place = Pick<Address, 'city' | 'state' | 'country'>;
type Located = Awaited<ReturnType<typeof fetchAddressCoordinates>>;
type Lookup = { place: string; found: Promise<Located | undefined> };

type LocateOptions = {
  /** Hears where the town lies that was last asked for, or that nobody could locate it. */
  onAnswer: (place: Place, found: Located | undefined) => void;
  /** Besides the common message of a failed request. */
  failureMessage?: string;
};

const placeOf = ({ city, state, country }: Place) => JSON.stringify([city, state, country]);
export const isSamePlace = (one: Place, other: Place) => placeOf(one) === placeOf(other);

/**
 * Finds out where a typed town lies, as soon as it has been whole and unchanged for a moment; until then `typed` is null.
 * Whoever can't wait for that calls `locate`. Each town is asked for once.
 */
export function useLocate(typed: Place | null, { onAnswer, failureMessage }: LocateOptions) {
  const [isLocating, setIsLocating] = useState(false);
  const last = useRef<Lookup>(undefined);
  const wanted = useRef('');
  const settled = useDebounce(typed, 800);

  const ask = async (place: Place) => {
    try {
      return await fetchAddressCoordinates(place);
    } catch (error) {
      logError(error, { userMessage: failureMessage });
      // Another time the connection may be there.
      if (!isRefusal(error)) last.current = undefined;
      return undefined;
    }
  };

  const locate = async (place: Place) => {
    const name = placeOf(place);
    wanted.current = name;
    if (last.current?.place !== name) last.current = { place: name, found: ask(place) };
    setIsLocating(true);
    const found = await last.current.found;
    if (wanted.current === name) {
      setIsLocating(false);
      onAnswer(place, found);
    }
    return found;
  };

  const locateSettled = useEffectEvent(() => {
    if (settled) locate(settled);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: whenever the cleaner has stopped typing
  useEffect(() => locateSettled(), [settled]);

  return { isLocating, locate };
}
