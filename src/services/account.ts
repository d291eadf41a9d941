import { http, path } from './http';

export type AccountValues = {
  email: string;
  phoneNumber?: string;
  password: string;
  /** Empty to keep the current password. */
  newPassword: string;
  usesMilitaryTime: number | boolean;
  firstDayOfWeek: number | string;
  usesMiles: number | string;
  /** A locale code. */
  language: string;
};

export async function saveAccount(values: AccountValues): Promise<{ message?: string }> {
  const form = new FormData();
  const fields = {
    email: values.email,
    phone_number: values.phoneNumber ?? '',
    ...(values.newPassword !== '' && { old_password: values.password, new_password: values.newPassword }),
    preferred_time_format: values.usesMilitaryTime,
    preferred_first_weekday: values.firstDayOfWeek,
    preferred_unit_of_length: values.usesMiles,
    preferred_locale: values.language,
  };
  for (const [name, value] of Object.entries(fields)) form.append(name, String(value));
  const { data } = await http.postForm<{ message?: string } | null>('/api/3.0/cleaner/settings/account/update', form, {
    errorHandle: false,
  });
  return data || {};
}

/** Returns the HTTP status. Only 200 means that the account was deleted. */
export async function deleteAccount(password: string, reason: string): Promise<number> {
  return (await http.post('/api/3.0/cleaner/settings/account/delete', { password, reason }, { errorHandle: false })).status;
}

export type Address = {
  streetAddress: string;
  city: string;
  state: string;
  country: string;
  /** Null if the address couldn't be located. */
  latitude: number | null;
  longitude: number | null;
};

export async function saveAccountAddress({ streetAddress, latitude, longitude, ...place }: Address): Promise<void> {
  await http.post('/api/3.0/cleaner/address/update', {
    street_address: streetAddress,
    ...place,
    ...(latitude !== null && longitude !== null && { latitude: String(latitude), longitude: String(longitude) }),
  });
}

/** Returns the coordinates of a city. Rejects if the server doesn't know the city. */
export async function fetchAddressCoordinates({ city, state, country }: Pick<Address, 'city' | 'state' | 'country'>) {
  const { data } = await http.get<{ data?: { latitude: number; longitude: number } }>(
    path`/api/3.0/get-coordinates/${state}/${city}/${country}`,
    { answer: 'record' },
  );
  if (!data.data?.latitude) throw new Error('The town is unknown');
  return data.data;
}
