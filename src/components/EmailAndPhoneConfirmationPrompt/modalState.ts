/** What a screen shows that lets nobody go on with an unconfirmed e-mail address or phone number. */
export const EmailAndPhoneConfirmationModalState = {
  /** The dialog that lists what is missing. */
  CONFIRMATION_MISSING: 'confirmationMissing',
  EMAIL: 'email',
  PHONE: 'phone',
} as const;

/** The sheets that the prompt itself opens. */
export type ConfirmationSheet = 'email' | 'phone';
