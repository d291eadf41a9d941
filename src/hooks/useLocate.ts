import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { type Address, fetchAddressCoordinates } from '../services/account';
import { logError } from '../utils/logError';
import { isRefusal, readRequestError } from '../utils/requestError';
import { useDebounce } from './useDebounce';
import { useT } from './useT';

type Place = Pick<Address, 'city' | 'state' | 'country'>;
type Located = Awaited<ReturnType<typeof fetchAddressCoordinates>>;
type Lookup = { place: string; found: Promise<Located | undefined> };

type LocateOptions = {
  /** Called with the coordinates of the latest town, or undefined if they weren't found. */
  onAnswer: (place: Place, found: Located | undefined) => void;
  /** Replaces the usual messages if the town isn't found. */
  failureMessage?: string;
};

const placeOf = ({ city, state, country }: Place) => JSON.stringify([city, state, country]);
export const isSamePlace = (one: Place, other: Place) => placeOf(one) === placeOf(other);

/**
 * Looks up the coordinates of a typed town once it has stayed unchanged for a moment. `typed` is null while it is incomplete. `locate`
 * looks a town up immediately. Repeated look-ups of the same town share one request.
 */
export function useLocate(typed: Place | null, { onAnswer, failureMessage }: LocateOptions) {
  const t = useT();
  const [isLocating, setIsLocating] = useState(false);
  const last = useRef<Lookup>(undefined);
  const wanted = useRef('');
  const settled = useDebounce(typed, 800);

  const ask = async (place: Place) => {
    try {
      return await fetchAddressCoordinates(place);
    } catch (error) {
      const hasFailed = readRequestError(error) !== undefined;
      // A failed request has already shown its message.
      logError(error, { userMessage: failureMessage ?? (hasFailed ? undefined : t('generalError')) });
      // Allow another request, because the connection may be back by then.
      if (hasFailed && !isRefusal(error)) last.current = undefined;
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
  // biome-ignore lint/correctness/useExhaustiveDependencies: `settled` triggers the effect when the cleaner has stopped typing
  useEffect(() => locateSettled(), [settled]);

  return { isLocating, locate };
}
