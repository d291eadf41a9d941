/*
 * Lets people sign in with a one-time code and replace a forgotten password. Both paths have the
 * same steps: one route sends a secret, another tells whether it is valid, and a last one uses it
 * up and acts on it. The purposes 'sign-in' and 'recovery' are passed along with each secret to
 * tell the two paths apart. The check is a separate request, so the last route tests the secret
 * again and doesn't depend on the check having happened.
 */
import type { FastifyInstance } from 'fastify';
import { findSecret, giveCode, giveLinkToken, maySendTo, useUpSecret } from '../oneTimeSecrets';
import type { Sandbox } from '../sandbox';
import { giveToken } from '../session';
import type { World } from '../world';

type Contact = { email?: string; phone_number?: string };
type Code = { token: string };

const refusal = { message: 'Too many requests. Please try again tomorrow.' };
const wrongCode = { message: 'The code is wrong or no longer valid.' };

/**
 * An e-mail address takes precedence when both are given. The comparison is exact, so another
 * spelling or number format finds no account.
 */
const accountWith = ({ accounts }: World, { email, phone_number }: Contact) =>
  accounts.find((one) => (email ? one.email === email : one.contractor.phoneNumber === phone_number));

/** Log-in with a code instead of the password, and password recovery. Unknown addresses get the same response, but no message. */
export function oneTimeCodes(fastify: FastifyInstance, sandbox: Sandbox) {
  // Passed to the POST routes below, whose callers have no session yet.
  const open = { config: { open: true } };

  fastify.post<{ Body: Contact }>('/api/3.0/free-sign-in/send-code', open, ({ body }, reply) => {
    const { world } = sandbox;
    const to = body.email ?? body.phone_number ?? '';
    // Comes before the search for the account, so a refusal for too many requests reads the same
    // whether or not the address is known.
    if (!maySendTo(world, 'sign-in', to)) return reply.code(429).send(refusal);
    const account = accountWith(world, body);
    if (!account) return {};
    const code = giveCode(world, { purpose: 'sign-in', accountId: account.id, to });
    sandbox.send({ to, kind: body.email ? 'email' : 'sms', text: `Your code to sign in to Zelmo is ${code}.`, code });
    return {};
  });
  fastify.post<{ Body: Code }>('/api/3.0/free-sign-in/check-token', open, ({ body }, reply) =>
    findSecret(sandbox.world, 'sign-in', body.token) ? {} : reply.code(422).send(wrongCode),
  );
  fastify.post<{ Body: Code }>('/api/3.0/free-sign-in/login', open, ({ body }, reply) => {
    // From here on, the account comes from the secret, because the request itself only carries the
    // code.
    const used = useUpSecret(sandbox.world, 'sign-in', body.token);
    return used ? { access_token: giveToken(sandbox.world, used.accountId) } : reply.code(422).send(wrongCode);
  });

  fastify.post<{ Body: Contact }>('/api/3.0/password/send-recover-link', open, ({ body, protocol, host }, reply) => {
    const { world } = sandbox;
    const to = body.email ?? body.phone_number ?? '';
    if (!maySendTo(world, 'recovery', to)) return reply.code(429).send(refusal);
    const account = accountWith(world, body);
    if (!account) return {};
    // `as const` keeps the purpose as the literal 'recovery' instead of widening it to a string.
    const asked = { purpose: 'recovery', accountId: account.id, to } as const;
    // An e-mail carries a link and a text message carries a code to type in. Both secrets are made
    // from the same `asked`, so the routes for checking and confirming needn't know which one was
    // sent.
    if (body.email) {
      // Protocol and host come from the request, so the link leads back to the sandbox at the
      // address the caller used. It opens the `/recover-account` route below.
      const link = `${protocol}://${host}/recover-account/${giveLinkToken(world, asked)}`;
      sandbox.send({ to, kind: 'email', text: `Set a new password: ${link}`, link });
    } else {
      const code = giveCode(world, asked);
      sandbox.send({ to, kind: 'sms', text: `Your code to recover your Zelmo account is ${code}.`, code });
    }
    return {};
  });
  /** The link in the e-mail opens the app, which `npm start` serves at another address. */
  fastify.get<{ Params: Code }>('/recover-account/:token', ({ params: { token } }, reply) => {
    // Only looks the token up, because the page that opens still has to send it with the new
    // password.
    const query = findSecret(sandbox.world, 'recovery', token) ? `token=${token}` : 'status=expired';
    return reply.redirect(`${process.env.SANDBOX_APP_URL ?? ''}/recoverpassword?${query}`);
  });
  fastify.post<{ Body: Code }>('/api/3.0/password/check-token', open, ({ body }, reply) =>
    findSecret(sandbox.world, 'recovery', body.token) ? {} : reply.code(422).send(wrongCode),
  );
  type NewPassword = Code & { new_password: string; mobile_device_token: string };
  fastify.post<{ Body: NewPassword }>('/api/3.0/password/confirm', open, ({ body }, reply) => {
    const { world } = sandbox;
    // The secret is used up before the account is looked up. Without a valid secret, `accountId`
    // is undefined and matches no account, which ends in the 400 below.
    const used = useUpSecret(world, 'recovery', body.token);
    const account = world.accounts.find(({ id }) => id === used?.accountId);
    if (!account) return reply.code(400).send(wrongCode);
    account.password = body.new_password;
    // Registers the device for this account. A device token has one entry, so the last account to
    // use it replaces an earlier one.
    world.devices[body.mobile_device_token] = account.id;
    return {};
  });
}
