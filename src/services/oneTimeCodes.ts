import { getDeviceId } from '../utils/getDeviceId';
import { sendOnce } from '../utils/sendOnce';
import { finishLogout } from './auth';
import { http } from './http';

/** Recipient of a code or link. */
export type Contact = { email: string } | { phone_number: string };

/** Returns false if the server refuses, e.g. after too many requests. */
async function requestTo(path: string, contact: Contact): Promise<boolean> {
  const send = async () => {
    const { status } = await http.post(
      path,
      { from_contractor_app: true, ...contact },
      { errorHandle: false, validateStatus: (answered) => answered < 500 },
    );
    return status === 200;
  };
  // After a lost response, only the cleaner can see whether a message has arrived.
  return sendOnce(`${path} to ${Object.values(contact)}`, send, async () => false);
}

/** Sends a code for a single log-in without a password. */
export const sendSignInCode = (contact: Contact) => requestTo('/api/3.0/free-sign-in/send-code', contact);

/** Rejects if the code is wrong. A correct one stays valid. */
export async function checkSignInCode(code: string): Promise<void> {
  await http.post('/api/3.0/free-sign-in/check-token', { token: code }, { errorHandle: false });
}

/** Returns the access token for a checked code. */
export async function logInWithCode(code: string): Promise<string | undefined> {
  await finishLogout();
  const { data } = await http.post<{ access_token?: string }>(
    '/api/3.0/free-sign-in/login',
    { token: code, device_token: await getDeviceId() },
    { answer: 'record', errorHandle: false },
  );
  return data.access_token;
}

/** Sends a link by e-mail, or a code by SMS, to set a new password. */
export const sendRecoverLink = (contact: Contact) => requestTo('/api/3.0/password/send-recover-link', contact);

/** Rejects if the code is wrong. A correct one stays valid. */
export async function checkRecoveryCode(code: string): Promise<void> {
  await http.post('/api/3.0/password/check-token', { token: code }, { errorHandle: false });
}

/** Sets a new password. `token` is the code, or comes from the link. The device can then log in without a password. */
export async function confirmNewPassword(token: string, newPassword: string): Promise<void> {
  await finishLogout();
  await http.post('/api/3.0/password/confirm', { token, new_password: newPassword, mobile_device_token: await getDeviceId() });
}
