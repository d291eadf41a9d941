/*
 * Logs cleaners in and keeps the state that belongs to a session. Three ways lead to a token:
 * email and password, the password of an admin, or a device that was remembered earlier. All of
 * them look up an account in the shared world and call `giveToken`; later requests get back to the
 * account through `accountOf`. The remaining routes read or change the account found that way,
 * such as its language or push token.
 */
import type { FastifyInstance } from 'fastify';
import type { OneTimeSecret } from '../oneTimeSecrets';
import type { Sandbox } from '../sandbox';
import { accountOf, forgetDevice, giveToken, rememberDevice, type Session } from '../session';
import { accounts } from './accounts';
import { contractorAnswer } from './integrations';

/**
 * Builds new objects on each call, so a new world starts without tokens, devices or counted
 * messages.
 */
export const authWorld = () => ({
  accounts: accounts(),
  /** Zelmo's staff. Their password opens every account in an admin session. */
  admins: [{ id: 501, username: 'admin', password: 'sandbox-admin' }],
  /** By access token. */
  tokens: {} as Record<string, Session>,
  /** Account ids by device. These devices can log in without a password. */
  devices: {} as Record<string, number>,
  minimumAppVersion: { android: 1 } as { android?: number },
  secrets: [] as OneTimeSecret[],
  /** Number of messages sent, by purpose and address. `maxSendings` is the limit for each. */
  sendings: {} as Record<string, number>,
  maxSendings: 5,
});

/**
 * Keys are the locale ids that the app sends in the query. An id that isn't listed leaves the
 * language alone.
 */
const localeCodes: Record<string, string> = { 1: 'en', 3: 'xbr', 4: 'es', 5: 'fr', 7: 'de', 8: 'it' };

export function auth(fastify: FastifyInstance, sandbox: Sandbox) {
  // Shared by the routes below; Fastify keeps `config` with the route, where hooks can read it.
  const open = { config: { open: true } };

  fastify.get('/api/3.0/contractors/minimum-app-version', open, () => sandbox.world.minimumAppVersion);

  type Grant = { grant_type: string; username: string; password: string };
  fastify.post<{ Body: Grant }>('/oauth/token', ({ body }, reply) => {
    const { accounts } = sandbox.world;
    const found = accounts.find(({ email, password }) => email === body.username && password === body.password);
    // An unsupported grant type and wrong credentials get the same answer.
    if (body.grant_type !== 'password' || !found) return reply.code(401).send({ error: 'invalid_credentials' });
    return { token_type: 'Bearer', access_token: giveToken(sandbox.world, found.id) };
  });

  fastify.post<{ Body: Grant }>('/api/3.0/oauth/admin', open, ({ body }, reply) => {
    const { accounts, admins } = sandbox.world;
    // Here `username` is the email of the cleaner whose account is opened, so the token belongs to
    // that cleaner. In check-session below, it is the admin's own name.
    const found = accounts.find(({ email }) => email === body.username);
    if (!found || !admins.some(({ password }) => password === body.password)) return reply.code(401).send({});
    return { data: { access_token: giveToken(sandbox.world, found.id) } };
  });
  fastify.post<{ Body: Grant }>('/api/3.0/admin/check-session', open, ({ body }, reply) => {
    const admin = sandbox.world.admins.find(({ username, password }) => username === body.username && password === body.password);
    return admin ? { data: { admin_id: admin.id } } : reply.code(401).send({});
  });

  fastify.post<{ Body: { device_token: string } }>('/api/1.0/contractors/update-tokens', (request) => {
    // Makes session-login possible for this device later on.
    rememberDevice(sandbox.world, request, request.body.device_token);
    return {};
  });

  type SessionLogin = { device_token: string; credential_type: 'email' | 'sms'; credential_value: string | null };
  fastify.post<{ Body: SessionLogin }>('/api/1.0/contractors/session-login', open, ({ body }, reply) => {
    const { accounts, devices } = sandbox.world;
    const device = body.device_token;
    // A device that isn't remembered has no id in `devices`, so no account is found and the answer
    // is 401.
    const found = accounts.find(({ id }) => id === devices[device]);
    // Knowing the device isn't enough: the phone number or email must also be that of the
    // remembered account. Types other than 'sms' are compared with the email.
    const credential = body.credential_type === 'sms' ? found?.contractor.phoneNumber : found?.email;
    if (!found || credential !== body.credential_value) return reply.code(401).send({});
    // Passes the device along, unlike the log-ins with a password.
    return { token: giveToken(sandbox.world, found.id, device) };
  });

  fastify.post('/api/1.0/contractors/forget-tokens', (request) => {
    forgetDevice(sandbox.world, request);
    return {};
  });

  fastify.get<{ Querystring: { locale_id?: string } }>('/api/3.0/contractors/contractor-data', (request, reply) => {
    const account = accountOf(sandbox.world, request);
    // A host gets a token like anybody else and is turned away here, with 403 instead of the 401
    // for a failed log-in.
    if (account.isHost) return reply.code(403).send({});
    // For example, '4' gives 'es' and a 24-hour clock, and '1' gives 'en' and a 12-hour clock. The
    // clock is set just when the language changes, so repeating the request doesn't overwrite it.
    // A missing id becomes an empty key, which finds nothing.
    const localeCode = localeCodes[request.query.locale_id ?? ''];
    // Only English speakers usually have clocks with 12 hours.
    if (localeCode && localeCode !== account.contractor.locale_code)
      Object.assign(account.contractor, { locale_code: localeCode, usesMilitaryTime: localeCode === 'en' ? 0 : 1 });
    return contractorAnswer(sandbox.world, account);
  });

  type PushToken = { expo_push_token: string };
  fastify.post<{ Body: PushToken }>('/api/1.0/contractors/update-expo-push-token', (request) => {
    accountOf(sandbox.world, request).contractor.expoPushToken = request.body.expo_push_token;
    return {};
  });

  // The link is made for the account of the request, not for one named in the body.
  fastify.post<{ Body: { redirectTo: string } }>('/api/1.0/magic-links/generate', (request) => ({
    magic_link_url: sandbox.webSite.linkTo(request.body.redirectTo, accountOf(sandbox.world, request).id),
  }));

  fastify.get('/api/3.0/segment/identify-data', () => ({ data: {} }));
  fastify.post('/api/3.0/analytics/track', open, () => ({}));
}
