/** Gives the access token of a new log-in; nothing when the cleaner doesn't want one. */
type Question = () => Promise<string | undefined>;

const nobody: Question = async () => undefined;
let ask = nobody;

/** The logged-in app offers its dialog here; gives the way to take it back. */
export function offerPasswordQuestion(question: Question) {
  ask = question;
  return () => {
    if (ask === question) ask = nobody;
  };
}

/** Has the cleaner log in again right where they are, when something would go with the session. */
export const askForPassword: Question = () => ask();
