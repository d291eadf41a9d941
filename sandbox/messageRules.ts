/** Cleaner and host meet on the platform alone: a message may not tell how to reach somebody elsewhere. */
export const breaksRules = (message: string) => /(\d[\s().-]*){7,}/.test(message) || /\S+@\S+\.\S+/.test(message);
