import { getDeviceId } from '../utils/getDeviceId';
import { sendOnce } from '../utils/sendOnce';
import { finishLogout } from './auth';
import { http } from './http';

/** Where a code or a link goes. */
export type Contact = { email: string } | { phone_number: string };

/** False when the platform refuses, as it does after too many requests. */
async function requestTo(path: string, contact: Contact): Promise<boolean> {
  const send = async () => {
    const { status } = await http.post(
      path,
      { from_contractor_app: true, ...contact },
      { errorHandle: false, validateStatus: (answered) => answered < 500 },
    );
    return status === 200;
  };
  // After a lost answer only the cleaner sees whether something has come.
  return sendOnce(`${path} to ${Object.values(contact)}`, send, async () => false);
}

/** Sends a code that stands for the password once. */
export const sendSignInCode = (contact: Contact) => requestTo('/api/3.0/free-sign-in/send-code', contact);

/** Fails for a wrong code; a right one stays valid. */
export async function checkSignInCode(code: string): Promise<void> {
  await http.post('/api/3.0/free-sign-in/check-token', { token: code }, { errorHandle: false });
}

/** Gives the access token for a code that was checked. */
export async function logInWithCode(code: string): Promise<string | undefined> {
  await finishLogout();
  const { data } = await http.post<{ access_token?: string }>(
    '/api/3.0/free-sign-in/login',
    { token: code, device_token: await getDeviceId() },
    { answer: 'record', errorHandle: false },
  );
  return data.access_token;
}

/** Sends an e-mail with a link, or a code by SMS, that lets the cleaner set a new password. */
export const sendRecoverLink = (contact: Contact) => requestTo('/api/3.0/password/send-recover-link', contact);

/** Fails for a wrong code; a right one stays valid. */
export async function checkRecoveryCode(code: string): Promise<void> {
  await http.post('/api/3.0/password/check-token', { token: code }, { errorHandle: false });
}

/** Replaces the password. `token` is the link's or the code. The device can log in without a password then. */
export async function confirmNewPassword(token: string, newPassword: string): Promise<void> {
  await finishLogout();
  await http.post('/api/3.0/password/confirm', { token, new_password: newPassword, mobile_device_token: await getDeviceId() });
}
