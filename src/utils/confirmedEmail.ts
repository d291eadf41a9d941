import { z } from 'zod';

const emailConfirmed = z.object({ newEmail: z.string().min(1) });

/** The address that an event of the platform names; undefined when it names none. */
export const readConfirmedEmail = (payload: unknown) => emailConfirmed.safeParse(payload).data?.newEmail;
