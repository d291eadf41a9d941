import { updateAccount, updateAddress } from '../reducers/contractor';
import type { AppThunk } from '../reducers/store';
import { type AccountValues, type Address, saveAccount, saveAccountAddress } from '../services/account';
import { requestNewAccountToken } from '../services/auth';
import { type Contact, sendRecoverLink, sendSignInCode } from '../services/oneTimeCodes';
import { getLocaleId, setLocale } from '../utils/locale';
import { isFoundWrong, isRefusal } from '../utils/requestError';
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

/** The new password that was sent without an answer. The platform may have it already, and would then refuse the old one. */
let unanswered: string | undefined;

const isCurrentPassword = (email: string, password: string) =>
  requestNewAccountToken({ email, password }, { errorHandle: false }).then(Boolean, (error) => {
    if (isFoundWrong(error)) return false;
    throw error;
  });

/** Saves the account's settings; the app speaks the chosen language at once. */
export const requestAccountUpdate =
  (values: AccountValues): AppThunk<{ message?: string }> =>
  async (dispatch) => {
    const { email, newPassword } = values;
    const isChanged = newPassword !== '' && newPassword === unanswered && (await isCurrentPassword(email, newPassword));
    const answer = await saveAccount(isChanged ? { ...values, newPassword: '' } : values).catch((error) => {
      if (!isRefusal(error)) unanswered = newPassword;
      throw error;
    });
    unanswered = undefined;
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
