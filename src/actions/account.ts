import { updateAccount, updateAddress } from '../reducers/contractor';
import { updateAccountDeleted } from '../reducers/navigation';
import type { AppThunk } from '../reducers/store';
import { type AccountValues, type Address, deleteAccount, saveAccount, saveAccountAddress } from '../services/account';
import { logInAgain, requestAccountToken } from '../services/auth';
import { fetchContractorData } from '../services/contractor';
import { type Contact, sendRecoverLink, sendSignInCode } from '../services/oneTimeCodes';
import { isAdminSession } from '../services/requestDefaults';
import { deviceEvents } from '../utils/deviceEvents';
import { setLocale } from '../utils/locale';
import { isFoundWrong, isRefusal } from '../utils/requestError';
import { sendOnce } from '../utils/sendOnce';
import { cleanerRecord, saveInTurn } from './contractor';
import { reloadTranslated } from './projectTypes';

type Email = string | null | undefined;

/** Prefers the e-mail address. Returns false if the server refuses, and rejects if it can't be reached. */
const requestWith =
  (send: (contact: Contact) => Promise<boolean>) =>
  (email: Email, phone_number?: string | null): AppThunk<boolean> =>
  async () => {
    if (typeof email === 'string') return send({ email });
    return typeof phone_number === 'string' && send({ phone_number });
  };

export const requestOneTimeCode = requestWith(sendSignInCode);

/** Requests a link or code to set a new password. */
export const requestPasswordChange = requestWith(sendRecoverLink);

/** New password whose request got no response. The server may have saved it, and then refuses the old one. */
let unansweredPassword: string | undefined;

const isLetIn = (logIn: Promise<string | undefined>) =>
  logIn.then(Boolean, (error) => {
    if (isFoundWrong(error)) return false;
    throw error;
  });

const isCurrentPassword = (email: string, password: string) => isLetIn(requestAccountToken({ email, password }, { errorHandle: false }));

export const requestAccountUpdate =
  (values: AccountValues): AppThunk<{ message?: string }> =>
  async (dispatch, getState) => {
    const { email, newPassword } = values;
    const { email: formerEmail } = getState().contractor;
    const save = async () => {
      const isPasswordSaved = newPassword !== '' && newPassword === unansweredPassword && (await isCurrentPassword(email, newPassword));
      const answer = await dispatch(() =>
        saveAccount(isPasswordSaved ? { ...values, newPassword: '' } : values).catch((error) => {
          if (!isRefusal(error)) unansweredPassword = newPassword;
          throw error;
        }),
      );
      unansweredPassword = undefined;
      return answer;
    };
    // After a lost response, a new e-mail address on the server shows that the changes were saved. The device needs it to log in again.
    const hasArrived = async () => email !== formerEmail && (await fetchContractorData(null, { errorHandle: false })).email === email && {};
    const answer = await cleanerRecord.change(() => sendOnce('account', save, hasArrived, values));
    await dispatch(applySettings(values));
    return answer;
  };

/** Stores the account's new settings, and switches the app's language, except in an admin session. */
const applySettings =
  (values: AccountValues): AppThunk =>
  async (dispatch, getState) => {
    if (!isAdminSession()) setLocale(values.language);
    if (values.language !== getState().contractor.localeCode) dispatch(reloadTranslated());
    dispatch(updateAccount(values));
    // Distances come in the chosen unit from the server.
    deviceEvents.emit('RefreshHomeInfo');
  };

/** Deletes the account. Returns whether that worked. */
export const requestAccountDeletion =
  (password: string, reason: string): AppThunk<boolean> =>
  async (dispatch, getState) => {
    const { email } = getState().contractor;
    const send = () => deleteAccount(password, reason);
    // The password may just be wrong, but only a deleted account also refuses the device's log-in without a password.
    const isGone = async () => !(await isCurrentPassword(email, password)) && !(await isLetIn(logInAgain())) && 200;
    const status = await cleanerRecord.change(() => sendOnce('deletion', send, isGone, { password, reason }));
    if (status !== 200) return false;
    dispatch(updateAccountDeleted(true));
    return true;
  };

export const saveAddress =
  (address: Address): AppThunk =>
  async (dispatch) => {
    await saveInTurn('address', () => saveAccountAddress(address), address);
    dispatch(updateAddress(address));
  };
