/**
 * Holds the fixed strings of the sign-up: ids by which tests find its elements, and the names of
 * its analytics events. The events exist in two sets with the same keys, one for each kind of
 * sign-up, so a screen can pick a set once and use it throughout.
 */
export const signUpTestIds = {
  MARKETPLACE_INFO_PROMPT: 'marketplace-info-prompt',
  FIRST_NAME: 'signup-first-name',
  LAST_NAME: 'signup-last-name',
  EMAIL: 'signup-email',
  PASSWORD: 'signup-password',
  SIGN_UP_BUTTON: 'signup-button',
  PRIVACY_POLICY: 'privacy-policy',
  PRIVACY_POLICY_LINK: 'privacy-policy-link',
  CLEANER_INFO_OPTION_BASE: 'cleaner-info-option',
  CLEANER_INFO_TEAM_SIZE: 'how-many-cleaners',
  HEAR_ABOUT_US_PROMPT: 'how-did-you-hear-about-us-prompt',
  HEAR_ABOUT_US_OPTION: 'how-did-you-hear-about-us-option',
  HOW_WOULD_YOU_LIKE_TO_CONTINUE: 'button-how-would-you-like-to-continue',
  ONBOARDING_TAKE_A_TOUR: 'onboarding-take-a-tour',
  ONBOARDING_EXPLORE_BY_MYSELF: 'onboarding-explore-by-myself',
  ONBOARDING_INVITE_CUSTOMERS: 'onboarding-invite-customers',
};

type SignUpForm = { firstName: string; lastName: string; email: string };

/**
 * Puts the journey in front of every event name, as in "Cleaner Sign Up - Click on Email". The
 * members are plain strings except `ClickSignUp`, which has to be called with the form. It copies
 * three named fields instead of spreading the form, so a further field isn't sent unless it is
 * added there.
 */
const eventsOf = (journey: string) => ({
  PageViewStart: `${journey} - Page View - Start`,
  PageViewFinish: `${journey} - Page View - Finish`,
  ClickFirstName: `${journey} - Click on First Name`,
  ClickLastName: `${journey} - Click on Last Name`,
  ClickEmail: `${journey} - Click on Email`,
  ClickPassword: `${journey} - Click on Password`,
  ClickBiometric: `${journey} - Click on Log In with Biometric authentication`,
  ClickOnAgreePrivacyPolicy: `${journey} - Click on I agree to the Privacy Policy`,
  /** Returns the event with its properties, which never include the password. */
  ClickSignUp: ({ firstName, lastName, email }: SignUpForm, isBiometricLoginEnabled: boolean) => ({
    eventName: `${journey} - Click on Sign Up`,
    properties: {
      'First Name': firstName,
      'Last Name': lastName,
      Email: email,
      'Log In with Biometric authentication': isBiometricLoginEnabled ? 'Enabled' : 'Disabled',
    },
  }),
});

/** Analytics events of the sign-up. Cleaners invited by a host are counted separately. */
export const SignUpEvents = eventsOf('Cleaner Sign Up');
/**
 * This journey begins with the same words as the other, so a search for names starting with
 * "Cleaner Sign Up" finds both sets; "Cleaner Sign Up - " finds only the uninvited.
 */
export const SignUpEventsInvited = eventsOf('Cleaner Sign Up Invited');
