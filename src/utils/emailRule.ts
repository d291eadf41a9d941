import { z } from 'zod';

/** Rule for a required e-mail address. The messages are translation keys. */
export const emailRule = (invalid = 'yupErrors.email') => z.string().trim().min(1, 'yupErrors.required').pipe(z.email(invalid));
