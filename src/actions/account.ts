import { updateAccount, updateAddress } from '../reducers/contractor';
import type { AppThunk } from '../reducers/store';
import { type AccountValues, type Address, saveAccount, saveAccountAddress } from '../services/account';
import { type Contact, sendRecoverLink, sendSignInCode } from '../services/oneTimeCodes';
import { getLocaleId, setLocale } from '../utils/locale';
import { currentLocale } from '../utils/translation';

type Email = string | null | undefined;

/** An e-mail wins over a phone number. False when the platform refuses; fails when it can't be reached. */
const requestWith =
  (send: (contact: Contact) => Promise<boolean>) =>
  (email: Email, phone_number?: string | null): AppThunk<boolean> =>
  async () => {
    if (typeof email === 'string') return send({ email });
    return typeof phone_number === 'string' && send({ phone_number });
  };

/** Asks for a code that stands for the password once. */
export const requestOneTimeCode = requestWith(sendSignInCode);

/** Asks for a link or a code with which a new password can be set. */
export const requestPasswordChange = requestWith(sendRecoverLink);

/** Saves the account's settings; the app speaks the chosen language at once. */
export const requestAccountUpdate =
  (values: AccountValues): AppThunk<{ message?: string }> =>
  async (dispatch) => {
    const answer = await saveAccount(values);
    if (getLocaleId(values.language) !== getLocaleId(currentLocale())) setLocale(values.language);
    dispatch(updateAccount(values));
    return answer;
  };

export const saveAddress =
  (address: Address): AppThunk =>
  async (dispatch) => {
    await saveAccountAddress(address);
    dispatch(updateAddress(address));
  };
