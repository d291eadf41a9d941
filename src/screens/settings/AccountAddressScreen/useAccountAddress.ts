import { useEffect, useEffectEvent, useState } from 'react';
import { saveAddress } from '../../../actions/account';
import { useDebounce } from '../../../hooks/useDebounce';
import { useLocate } from '../../../hooks/useLocate';
import { useSnackbarContext } from '../../../hooks/useSnackbarContext';
import { useT } from '../../../hooks/useT';
import type { FoundAddress } from '../../../reducers/serviceAreaMKTApplication';
import { useAppDispatch, useAppSelector } from '../../../reducers/store';
import type { Address } from '../../../services/account';
import { redirectToLink } from '../../../services/magicLinks';

export type ManualAddress = { street: string; city: string; state: string; country: string };

const isWhole = (fields: object) => Object.values(fields).every((field: string) => field.trim() !== '');

type Coordinates = Pick<Address, 'latitude' | 'longitude'>;
const nowhere: Coordinates = { latitude: null, longitude: null };

/** The place chosen in the search, or the address typed by hand. Each is saved with its own parts and coordinates. */
export function useAccountAddress() {
  const t = useT();
  const dispatch = useAppDispatch();
  const { openSnackbar } = useSnackbarContext();
  const contractor = useAppSelector((state) => state.contractor);
  const [found, setFound] = useState<FoundAddress>(() => storedAddress(contractor));
  const [typed, type] = useState<ManualAddress>({ street: '', city: '', state: '', country: '' });
  const [cantFindAddress, setCantFindAddress] = useState(false);
  const [hasTried, setHasTried] = useState(false);
  const [located, setLocated] = useState(nowhere);
  const locate = useLocate();

  const settled = useDebounce(typed, 800);
  const showSettled = useEffectEvent(async () => {
    if (isWhole(settled)) setLocated((await locate(settled)) ?? nowhere);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: whenever the cleaner has stopped typing
  useEffect(() => void showSettled(), [settled]);

  const { address, city = '', state = '', country = '' } = found;
  const foundPlace = { streetAddress: address, city, state, country };
  const isFoundWhole = isWhole(foundPlace);

  /** Waits for a look-up that is due: an address never goes with the coordinates of another one. */
  const currentAddress = async (): Promise<Address> => {
    if (!cantFindAddress) return { ...foundPlace, ...coordinatesOf(found) };
    const { street, ...place } = typed;
    return { streetAddress: street, ...place, ...((await locate(typed)) ?? nowhere) };
  };

  const handleSaveAddress = async () => {
    const canSave = cantFindAddress ? isWhole(typed) : isFoundWhole;
    setHasTried(!canSave);
    if (!canSave) return;
    await dispatch(saveAddress(await currentAddress()));
    openSnackbar({ type: 'success', message: t('successMessages.settingsUpdated') });
    await redirectToLink('/contractor/stripe-express/account-link?redirect=true');
  };

  return {
    found,
    setFound,
    isFoundWhole,
    typed,
    type,
    cantFindAddress,
    toggleCantFindAddress: () => setCantFindAddress(!cantFindAddress),
    hasTried,
    coordinates: cantFindAddress ? located : coordinatesOf(found),
    handleSaveAddress,
  };
}

type StoredAddress = Partial<Coordinates> & { streetAddress: string; city?: string; state?: string; country?: string };

const storedAddress = ({ streetAddress, city, state, country, latitude, longitude }: StoredAddress): FoundAddress => ({
  address: streetAddress ?? '',
  city: city ?? '',
  state: state ?? '',
  country: country ?? '',
  latitude: latitude ?? 0,
  longitude: longitude ?? 0,
});

/** Somebody without an address has zeros. */
const coordinatesOf = ({ latitude, longitude }: FoundAddress): Coordinates =>
  Number(latitude) || Number(longitude) ? { latitude: Number(latitude), longitude: Number(longitude) } : nowhere;
