const MIN_LENGTH = 8;

export const PASSWORD_REQUIREMENTS_REGEX = new RegExp(`^.{${MIN_LENGTH},}$`);

export const isPasswordValid = (password: string) => PASSWORD_REQUIREMENTS_REGEX.test(password);

/** Returns the rules as texts, each with whether the password meets it. */
export const testPassword = (password: string) => [
  {
    textKey: 'signUpScreen.passwordRequirementsCard.minRequiredLength',
    values: { length: MIN_LENGTH },
    fulfilled: password.length >= MIN_LENGTH,
  },
];
