import { updateAccount, updateAddress } from '../reducers/contractor';
import { updateAccountDeleted } from '../reducers/navigation';
import type { AppThunk } from '../reducers/store';
import { type AccountValues, type Address, deleteAccount, saveAccount, saveAccountAddress } from '../services/account';
import { logInAgain, requestNewAccountToken } from '../services/auth';
import { fetchContractorData } from '../services/contractor';
import { type Contact, sendRecoverLink, sendSignInCode } from '../services/oneTimeCodes';
import { deviceEvents } from '../utils/deviceEvents';
import { getLocaleId, setLocale } from '../utils/locale';
import { isFoundWrong, isRefusal } from '../utils/requestError';
import { sendOnce } from '../utils/sendOnce';
import { currentLocale } from '../utils/translation';
import { cleanerRecord, saveInTurn } from './contractor';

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

const isLetIn = (logIn: Promise<string | undefined>) =>
  logIn.then(Boolean, (error) => {
    if (isFoundWrong(error)) return false;
    throw error;
  });

const isCurrentPassword = (email: string, password: string) => isLetIn(requestNewAccountToken({ email, password }, { errorHandle: false }));

/** Saves the account's settings; the app speaks the chosen language at once. Gives nothing once the cleaner has logged out. */
export const requestAccountUpdate =
  (values: AccountValues): AppThunk<{ message?: string } | undefined> =>
  async (dispatch, getState) => {
    const { email, newPassword } = values;
    const { id, email: formerEmail } = getState().contractor;
    const save = async () => {
      const isChanged = newPassword !== '' && newPassword === unanswered && (await isCurrentPassword(email, newPassword));
      const answer = await saveAccount(isChanged ? { ...values, newPassword: '' } : values).catch((error) => {
        if (!isRefusal(error)) unanswered = newPassword;
        throw error;
      });
      unanswered = undefined;
      return answer;
    };
    // With the address all the rest has arrived. The phone has to know it: with the former one the device isn't let in again.
    const hasArrived = async () => email !== formerEmail && (await fetchContractorData(null, { errorHandle: false })).email === email && {};
    const answer = await cleanerRecord.change(() => sendOnce('account', save, hasArrived, values));
    if (getState().contractor.id !== id) return undefined;
    if (getLocaleId(values.language) !== getLocaleId(currentLocale())) {
      setLocale(values.language);
      // The platform names the projects' types and days.
      deviceEvents.emit('ReloadList');
    }
    dispatch(updateAccount(values));
    // The platform tells distances in the chosen unit.
    deviceEvents.emit('RefreshHomeInfo');
    return answer;
  };

/** Gives whether the account is gone, and with it all that the cleaner who is logged in could do here. */
export const requestAccountDeletion =
  (password: string, reason: string): AppThunk<boolean> =>
  async (dispatch, getState) => {
    const { id, email } = getState().contractor;
    const send = () => deleteAccount(password, reason);
    // A wrong password opens nothing either, but the device would still be let in.
    const isGone = async () => !(await isCurrentPassword(email, password)) && !(await isLetIn(logInAgain())) && 200;
    const status = await cleanerRecord.change(() => sendOnce('deletion', send, isGone, { password, reason }));
    if (status !== 200 || getState().contractor.id !== id) return false;
    dispatch(updateAccountDeleted(true));
    return true;
  };

export const saveAddress =
  (address: Address): AppThunk =>
  async (dispatch) => {
    await saveInTurn('address', () => saveAccountAddress(address), address);
    dispatch(updateAddress(address));
  };
