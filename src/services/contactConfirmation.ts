import { http } from './http';

/** Sends an e-mail with a link that confirms the address. */
export async function sendEmailConfirmation(email: string): Promise<void> {
  await http.post('/api/3.0/email-confirmation/send-email', { email });
}

/** Sends a code by SMS. `phoneNumber` is in international format, with a plus sign. */
export async function sendPhoneConfirmation(phoneNumber: string): Promise<void> {
  await http.post('/api/3.0/phone-confirmation/send', { phone_number: phoneNumber, useSixNumbers: true }, { errorHandle: false });
}

/** Rejects if the code is wrong. */
export async function confirmPhoneNumber(code: string): Promise<void> {
  await http.post('/api/3.0/phone-confirmation/confirm', { 'confirmation-token': code }, { errorHandle: false });
}
