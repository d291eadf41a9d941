import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { useDebounce } from '../../../hooks/useDebounce';
import { useT } from '../../../hooks/useT';
import { showAlert } from '../../../platform/alert';
import type { FoundAddress } from '../../../reducers/serviceAreaMKTApplication';
import { getPlaceDetailsFromId, type Prediction, searchForPlaces } from '../../../services/places';
import { newestWins } from '../../../utils/latest';
import { logError } from '../../../utils/logError';

type Search = { busy?: 'PLACES' | 'DETAILS'; hasFailed?: boolean };

/** Searches for addresses while the cleaner types, and loads the details of the selected one. */
export function useAddressSearch(setDetails: (address: FoundAddress) => void, close: () => void) {
  const t = useT();
  const [text, setText] = useState('');
  const settled = useDebounce(text, 800);
  const [predictions, setPredictions] = useState<Prediction[]>([]);
  const [{ busy, hasFailed }, setSearch] = useState<Search>({});
  const [last, setLast] = useState<{ placeId: string; place: FoundAddress }>();
  const [startSearch] = useState(newestWins);
  const [startChoice] = useState(newestWins);

  const search = async (input: string) => {
    const isNewest = startSearch();
    const isLongEnough = input.trim().length > 2;
    if (isLongEnough) setSearch({ busy: 'PLACES' });
    const found = isLongEnough ? await searchForPlaces(input).catch(logError) : [];
    if (!isNewest()) return;
    setPredictions(found ?? []);
    setSearch({ hasFailed: !found });
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: only a new text may start a search
  useEffect(() => void search(settled), [settled]);

  const handBack = (placeId: string, place: FoundAddress) => {
    setLast({ placeId, place });
    setDetails(place);
    close();
  };

  const getPlaceDetails = async ({ placeId, mainText, secondaryText }: Prediction) => {
    // The details are already known, but may be needed for another field.
    if (placeId === last?.placeId) return handBack(placeId, last.place);
    Keyboard.dismiss();
    const isWanted = startChoice();
    setSearch({ busy: 'DETAILS' });
    const details = await getPlaceDetailsFromId(placeId).catch(logError);
    if (!isWanted()) return;
    setSearch({});
    if (!details) {
      const message = t('marketplaceNewRequestScreen.addressValidationError');
      showAlert({ title: t('error.title'), message, buttons: [{ id: 'ok', label: t('ok') }] });
      return;
    }
    handBack(placeId, { ...details, address: secondaryText ? `${mainText}, ${secondaryText}` : mainText });
  };

  /** Closes the search, and ignores details that are still being loaded. */
  const cancel = () => {
    startChoice();
    if (busy === 'DETAILS') setSearch({});
    close();
  };

  return { text, setText, predictions, busy, hasFailed, searchAgain: () => search(text), getPlaceDetails, cancel };
}
