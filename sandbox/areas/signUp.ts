/*
 * Lets a cleaner create an account, with or without a host's invitation. The app can first
 * exchange an invitation code for the invitation's details and check whether an address is free;
 * neither changes the world. The last route adds the account and connects it to the host if the
 * token that came with those details is sent along. The codes reach the cleaner through the
 * initial outbox, which is made from the same invitations.
 */
import type { FastifyInstance } from 'fastify';
import type { Sandbox, Sent } from '../sandbox';
import type { World } from '../world';
import { createAccount } from './accounts';
import { newApplication } from './application';
import { connect, customerOf, nameOf, pictureOf } from './customers';
import { firstScore } from './profile';

export const signUpWorld = () => ({
  /** Invitations from hosts to cleaners. */
  invitations: [
    {
      code: '246810',
      id: 61,
      name: 'Rosa Maria Diaz',
      email: 'rosa@example.com',
      invitation_token: 'invitation-61',
      /** The host, by `userId`. */
      customerId: 2301,
    },
    {
      code: '135790',
      id: 62,
      name: 'Maria Santos',
      email: 'cleaner@example.com',
      invitation_token: 'invitation-62',
      customerId: 2315,
    },
  ],
});

/** Returns the initial outbox: the e-mails with the invitation codes. */
export const sentInvitations = (world: World): Sent[] =>
  world.invitations.map(({ code, email, name, customerId }) => ({
    to: email,
    kind: 'email',
    text: `Dear ${name}, ${nameOf(customerOf(world, customerId))} wants to work with you. Your invitation code is ${code}.`,
    code,
  }));

type NewAccount = { first_name: string; last_name: string; email: string; password: string; locale: string; invitation_token?: string };

export function signUp(fastify: FastifyInstance, sandbox: Sandbox) {
  const open = { config: { open: true } };
  const isTaken = (email: string) => sandbox.world.accounts.some((one) => one.email.toLowerCase() === email.toLowerCase());

  fastify.get<{ Params: { code: string } }>('/api/3.0/invites/verify-code/:code', open, ({ params }, reply) => {
    const found = sandbox.world.invitations.find((one) => one.code === params.code);
    if (!found) return reply.code(403).send({});
    // Leaves the code and the host's id out of the response, which names the host instead. The
    // rest includes `invitation_token`, which the app needs for creating the account.
    const { code, customerId, ...invitation } = found;
    const inviter = customerOf(sandbox.world, customerId);
    return { ...invitation, inviter_name: nameOf(inviter), inviter_image_url: pictureOf(inviter) };
  });

  fastify.post<{ Body: { email: string } }>('/api/3.0/auth/check-email', open, ({ body }, reply) =>
    isTaken(body.email) ? reply.code(422).send({ errors: { email: ['The email has already been taken.'] } }) : {},
  );

  fastify.post<{ Body: NewAccount }>('/api/1.0/contractors/new', open, ({ body }, reply) => {
    // Checked again, since this route can be called without `check-email`. Here the error is a
    // plain message with status 400, not a list by field with 422.
    if (isTaken(body.email)) return reply.code(400).send({ message: 'The email has already been taken.' });
    const { accounts } = sandbox.world;
    // One above the highest id, so 3 and 8 lead to 9. This needs at least one account, because
    // `Math.max()` of nothing is -Infinity.
    const id = Math.max(...accounts.map((one) => one.id)) + 1;
    const person = { firstName: body.first_name, lastName: body.last_name, email: body.email, phone: '' };
    // The first 19 characters of the ISO text end with the seconds, which drops the milliseconds
    // and the "Z". The time is in UTC.
    const created_at = new Date().toISOString().slice(0, 19).replace('T', ' ');
    const created = createAccount(id, person, body.password);
    // Later spreads win, so `beginner` has to follow `created.contractor` to replace its values.
    accounts.push({
      ...created,
      ...newApplication(),
      ...firstScore(),
      workPhotos: [],
      contractor: { ...created.contractor, ...beginner, created_at, locale_code: body.locale },
    });
    // An absent or unknown token finds nothing, and the account is then created without a host.
    const invitation = sandbox.world.invitations.find((one) => one.invitation_token === body.invitation_token);
    if (invitation) connect(sandbox.world, id, invitation.customerId, false);
    return reply.code(201).send({});
  });
}

/** How a new cleaner's record differs from that of an experienced one. */
const beginner = {
  projects_completed: 0,
  image_full_url: '',
  is_marketplace_cleaner: false,
  has_verified_id: false,
  stripe_id: null,
  badges: [],
  is_stripe_account_enabled: false,
  business_name: '',
  short_bio: '',
  street_address: '',
  state: '',
  city: '',
  finishedApplication: false,
  finishedAccountSetup: false,
  emailConfirmed: false,
  phoneConfirmed: false,
  service_areas: [],
  completed_onboarding: false,
  has_accepted_terms_of_service: false,
};
