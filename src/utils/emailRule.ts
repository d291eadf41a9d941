import { z } from 'zod';

/** For an e-mail address that has to be given. The messages are keys of texts. */
export const emailRule = (invalid = 'yupErrors.email') => z.string().trim().min(1, 'yupErrors.required').pipe(z.email(invalid));
