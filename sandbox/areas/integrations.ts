/*
 * Links cleaners with two sibling services, Rotamint and Ardenic, whose accounts and listings are
 * kept in the world. A Rotamint link is found by the cleaner's id, but made by e-mail address in
 * `linkRotamint`, which both the plain request and the Ardenic opt-in go through. Joining Ardenic
 * therefore also links Rotamint where possible. The remaining routes report the state or pass on a
 * wish for another platform.
 */
import type { FastifyInstance } from 'fastify';
import type { Sandbox } from '../sandbox';
import { accountOf } from '../session';
import { utcText } from '../times';
import type { World } from '../world';
import type { Account } from './accounts';
import { formatCents } from './ledger';
import { ratingOf } from './profile/reviews';

/** Account in Rotamint, the sibling scheduling app, and the cleaner who has linked it. */
export type RotamintAccount = { email: string; linkedTo: number | null; linkedAt: string | null };

/** A cleaner's listing in Ardenic, the sibling marketplace. `rate` is the price per hour and person, in cents. */
export type ArdenicListing = { cleanerId: number; joinedAt: string; rate: number };

/**
 * The one account at the start exists but isn't linked, so a cleaner with this address links a
 * known account, while others get a new one.
 */
export const integrationsWorld = () => ({
  rotamintAccounts: [{ email: 'ana@example.com', linkedTo: null, linkedAt: null }] as RotamintAccount[],
  ardenicListings: [] as ArdenicListing[],
});

/**
 * Unlinked accounts have null here and never match a cleaner's id.
 */
export const rotamintLinkOf = ({ rotamintAccounts }: World, cleanerId: number) =>
  rotamintAccounts.find(({ linkedTo }) => linkedTo === cleanerId);

/** Returns the cleaner's own record as the server sends it. */
export const contractorAnswer = (world: World, { contractor }: Account) => ({
  ...contractor,
  ...ratingOf(world, contractor.id),
  isRotamintIntegratedContractor: rotamintLinkOf(world, contractor.id) !== undefined,
});

/**
 * Handed out only when `linkRotamint` creates an account. A repeated request finds that account
 * and answers with null instead.
 */
const temporaryPassword = 'mint-7Q4x-leaf';

/** Links the Rotamint account with the cleaner's e-mail, or a new one. Returns undefined if another cleaner has linked it. */
export function linkRotamint({ rotamintAccounts }: World, { id, email }: Account) {
  const known = rotamintAccounts.find((one) => one.email === email);
  // Linking again by the same cleaner is allowed and passes this check.
  if (known && known.linkedTo !== null && known.linkedTo !== id) return undefined;
  // Keeps the time of the first link when the same cleaner repeats the request. An unlinked or new
  // account gets the current time.
  const link = { email, linkedTo: id, linkedAt: known?.linkedAt ?? utcText(Date.now()) };
  // A known account is changed in place, so that the address doesn't end up in the list twice.
  if (known) Object.assign(known, link);
  else rotamintAccounts.push(link);
  // A null password tells the client that the account existed before.
  return { email, password: known ? null : temporaryPassword };
}

export function integrations(fastify: FastifyInstance, sandbox: Sandbox) {
  const settings = '/api/3.0/cleaner/settings/integrations';

  fastify.get('/api/3.0/cleaner/integrations/rotamint', (request) => {
    const link = rotamintLinkOf(sandbox.world, accountOf(sandbox.world, request).id);
    return { data: link ? { created_at: link.linkedAt } : null };
  });
  fastify.get(`${settings}/rotamint/get-rotamint-email`, (request, reply) => {
    const link = rotamintLinkOf(sandbox.world, accountOf(sandbox.world, request).id);
    return link ? { data: { email: link.email } } : reply.code(404).send({});
  });
  fastify.get(`${settings}/rotamint/email-has-rotamint-account`, (request) => {
    const { email, contractor } = accountOf(sandbox.world, request);
    // Searched by address and not by link, so that an account shows up even if nobody or another
    // cleaner has linked it.
    const known = sandbox.world.rotamintAccounts.find((one) => one.email === email);
    const data = {
      email,
      emailAlreadyExists: known !== undefined,
      emailIsConnected: Boolean(known?.linkedTo),
      phone: contractor.phoneNumber,
    };
    return { data };
  });
  fastify.post(`${settings}/rotamint/request-integration`, (request, reply) => {
    const linked = linkRotamint(sandbox.world, accountOf(sandbox.world, request));
    return linked ? { data: linked } : reply.code(403).send({ message: 'This address is linked to another account.' });
  });

  // A cleaner without a listing gets null with a normal status, whereas `get-rotamint-email`
  // answers 404 if there is no link.
  fastify.get(`${settings}/get-ardenic-data`, (request) => {
    const { id, contractor } = accountOf(sandbox.world, request);
    const listing = sandbox.world.ardenicListings.find(({ cleanerId }) => cleanerId === id);
    if (!listing) return { data: null };
    return { data: { created_at: listing.joinedAt, city: contractor.city, state: contractor.state, rate: formatCents(listing.rate) } };
  });
  fastify.post<{ Body: { hourlyPricePerPerson?: unknown } }>(`${settings}/opt-in-ardenic`, (request, reply) => {
    const { hourlyPricePerPerson: rate } = request.body;
    // The type check comes first because the body is unknown: the text "25" is refused. The number
    // 10 is allowed, 1000 isn't.
    if (typeof rate !== 'number' || rate < 10 || rate >= 1000) return reply.code(422).send({ message: 'This rate is out of bounds.' });
    const account = accountOf(sandbox.world, request);
    // Has to be asked before the next line, which adds the account if it is missing. Afterwards
    // the answer would be true for a new account too.
    const alreadyHadRotamint = sandbox.world.rotamintAccounts.some(({ email }) => email === account.email);
    // Undefined if another cleaner holds the link. The listing is created all the same, and the
    // password in the answer is null.
    const linked = linkRotamint(sandbox.world, account);
    // Dollars become whole cents. The rounding matters, as 19.99 * 100 gives slightly less than
    // 1999 in floating point.
    sandbox.world.ardenicListings.push({ cleanerId: account.id, joinedAt: utcText(Date.now()), rate: Math.round(rate * 100) });
    account.contractor.canOptInArdenic = false;
    return { data: { email: account.email, password: linked?.password ?? null, alreadyHadRotamint } };
  });

  fastify.post<{ Body: { message?: string } }>('/api/3.0/integrations/send-request', (request, reply) => {
    const { message } = request.body;
    // Refuses a missing message as well as one of nothing but spaces. What is sent keeps its outer
    // spaces.
    if (!message?.trim()) return reply.code(422).send({ message: 'The message field is required.' });
    sandbox.send({ to: 'integrations@zelmo.example', kind: 'suggested platform', text: message });
    return {};
  });
}
