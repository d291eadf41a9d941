/** Resolves to the access token of a new log-in, or `undefined` without one. */
type Question = () => Promise<string | undefined>;

const nobody: Question = async () => undefined;
let ask = nobody;

/** Registers the dialog of the logged-in app. Returns a function that removes it. */
export function registerPasswordQuestion(question: Question) {
  ask = question;
  return () => {
    if (ask === question) ask = nobody;
  };
}

/** Lets the cleaner log in again on the current screen, if the end of the session would cost them unsaved work. */
export const askForPassword: Question = () => ask();
