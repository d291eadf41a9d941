import type { FastifyInstance } from 'fastify';
import type { Sandbox } from '../sandbox';
import { accountOf, forgetTokens, giveToken } from '../session';
import { contractorRecord } from './contractor';

const demo = { firstName: 'Maria', lastName: 'Santos', email: 'cleaner@example.com', phone: '+13055550142' };

export const authWorld = () => ({
  accounts: [{ id: 7, email: demo.email, password: 'sandbox-demo', contractor: contractorRecord(7, demo) }],
  /** Access tokens given out, and whose they are. */
  tokens: {} as Record<string, number>,
  /** Devices on which a cleaner has logged in: they may come back without a password. */
  devices: {} as Record<string, number>,
  minimumAppVersion: { android: 1 } as { android?: number },
});

export function auth(platform: FastifyInstance, sandbox: Sandbox) {
  const open = { config: { open: true } };

  platform.get('/api/3.0/contractors/minimum-app-version', open, () => sandbox.world.minimumAppVersion);

  platform.post<{ Body: { grant_type: string; username: string; password: string } }>('/oauth/token', ({ body }, reply) => {
    const { accounts } = sandbox.world;
    const account = accounts.find(({ email, password }) => email === body.username && password === body.password);
    if (body.grant_type !== 'password' || !account) return reply.code(401).send({ error: 'invalid_credentials' });
    return { token_type: 'Bearer', access_token: giveToken(sandbox.world, account.id) };
  });

  platform.post<{ Body: { device_token: string } }>('/api/1.0/contractors/update-tokens', (request) => {
    sandbox.world.devices[request.body.device_token] = accountOf(sandbox.world, request).id;
    return {};
  });

  type SessionLogin = { device_token: string; credential_type: string; credential_value: string | null };
  platform.post<{ Body: SessionLogin }>('/api/1.0/contractors/session-login', open, ({ body }, reply) => {
    const { accounts, devices } = sandbox.world;
    const account = accounts.find(({ id, email }) => id === devices[body.device_token] && email === body.credential_value);
    if (!account) return reply.code(401).send({});
    return { token: giveToken(sandbox.world, account.id) };
  });

  platform.post('/api/1.0/contractors/forget-tokens', (request) => {
    forgetTokens(sandbox.world, accountOf(sandbox.world, request).id);
    return {};
  });

  platform.get('/api/3.0/contractors/contractor-data', (request) => accountOf(sandbox.world, request).contractor);

  platform.post<{ Body: { redirectTo: string } }>('/api/1.0/magic-links/generate', ({ body }) => ({
    magic_link_url: `/magic-link/${Buffer.from(body.redirectTo).toString('base64url')}`,
  }));
  platform.get<{ Params: { target: string } }>('/magic-link/:target', ({ params }, reply) => {
    const target = Buffer.from(params.target, 'base64url').toString().replace(/[<&]/g, '');
    return reply.type('text/html; charset=utf-8').send(`<title>Zelmo</title><h1>Zelmo on the web</h1><p>Signed in at ${target}</p>`);
  });

  platform.get('/api/3.0/segment/identify-data', () => ({ data: {} }));
  platform.post('/api/3.0/analytics/track', open, () => ({}));
}
