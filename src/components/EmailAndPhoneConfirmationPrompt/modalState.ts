/** Dialogs of screens that require a confirmed e-mail address and phone number. */
export const EmailAndPhoneConfirmationModalState = {
  /** Dialog that lists what isn't confirmed yet. */
  CONFIRMATION_MISSING: 'confirmationMissing',
  EMAIL: 'email',
  PHONE: 'phone',
} as const;

export type ConfirmationSheet = 'email' | 'phone';
