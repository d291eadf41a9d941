import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { saveAddress } from '../../../actions/account';
import { useLocate } from '../../../hooks/useLocate';
import { useT } from '../../../hooks/useT';
import type { FoundAddress } from '../../../reducers/serviceAreaMKTApplication';
import { useAppDispatch, useAppSelector } from '../../../reducers/store';
import type { Address } from '../../../services/account';
import { redirectToLink } from '../../../services/magicLinks';
import { showSnackbar } from '../../../utils/snackbar';

export type ManualAddress = { street: string; city: string; state: string; country: string };

const FAILURE = 'Failed to fetch coodinates from address. Please try again or type in a new address';

const isWhole = (fields: object) => Object.values(fields).every((field: string) => field.trim() !== '');

type Coordinates = Pick<Address, 'latitude' | 'longitude'>;
const nowhere: Coordinates = { latitude: null, longitude: null };

/** Manages an address from the search and one entered manually. Each is saved with its own coordinates. */
export function useAccountAddress() {
  const t = useT();
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const contractor = useAppSelector((state) => state.contractor);
  const [picked, setFound] = useState<FoundAddress>();
  const [typed, type] = useState<ManualAddress>({ street: '', city: '', state: '', country: '' });
  const [cantFindAddress, setCantFindAddress] = useState(false);
  const [hasTried, setHasTried] = useState(false);
  const [located, setLocated] = useState(nowhere);
  const { locate } = useLocate(isWhole(typed) ? typed : null, {
    onAnswer: (_, answer) => setLocated(answer ?? nowhere),
    failureMessage: FAILURE,
  });

  const stored = storedAddress(contractor);
  const found = picked ?? stored;
  const foundPlace = placeOf(found);
  const isFoundWhole = isWhole(foundPlace);
  const { street, ...town } = typed;
  const isTyped = cantFindAddress && Object.values(typed).some((text) => text !== '');
  const given = isTyped ? { streetAddress: street, ...town } : foundPlace;

  /** Waits for a pending look-up, so that an address is never saved with the coordinates of another one. */
  const currentAddress = async (): Promise<Address> => {
    if (!cantFindAddress) return { ...foundPlace, ...coordinatesOf(found) };
    const { latitude, longitude } = (await locate(typed)) ?? nowhere;
    return { streetAddress: street, ...town, latitude, longitude };
  };

  const handleSaveAddress = async () => {
    const canSave = cantFindAddress ? isWhole(typed) : isFoundWhole;
    setHasTried(!canSave);
    if (!canSave) return;
    await dispatch(saveAddress(await currentAddress()));
    showSnackbar({ type: 'success', message: t('successMessages.settingsUpdated') });
    // Don't interrupt a cleaner who has left the screen without waiting.
    if (navigation.isFocused()) await redirectToLink('/contractor/stripe-express/account-link?redirect=true');
  };

  return {
    found,
    setFound,
    isUnsaved: JSON.stringify(given) !== JSON.stringify(placeOf(stored)),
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

const placeOf = ({ address, city = '', state = '', country = '' }: FoundAddress) => ({ streetAddress: address, city, state, country });

/** Without an address, both coordinates are 0. */
const coordinatesOf = ({ latitude, longitude }: FoundAddress): Coordinates =>
  Number(latitude) || Number(longitude) ? { latitude: Number(latitude), longitude: Number(longitude) } : nowhere;
