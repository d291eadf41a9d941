import { z } from 'zod';

/** Unlike `z.email()`, also accepts e.g. "&" and "ñ" before the "@". */
export const isEmail = (text: string) => z.regexes.rfc5322Email.test(text);

/** Rule for a required e-mail address. The messages are translation keys. */
export const emailRule = (invalid = 'yupErrors.email') =>
  z.string().trim().min(1, 'yupErrors.required').pipe(z.string().refine(isEmail, invalid));
