import { z } from 'zod';

const emailConfirmed = z.object({ newEmail: z.string().min(1) });

/** Returns the address from a server event, or `undefined` if it contains none. */
export const readConfirmedEmail = (payload: unknown) => emailConfirmed.safeParse(payload).data?.newEmail;
