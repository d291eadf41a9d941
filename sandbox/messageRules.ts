/** Whether a message contains contact details. Cleaners and hosts may only communicate within Zelmo. */
export const breaksRules = (message: string) => /(\d[\s().-]*){7,}/.test(message) || /\S+@\S+\.\S+/.test(message);
