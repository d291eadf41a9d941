/*
 * Serves the marketplace to a cleaner: listing offers, opening one, bidding and rejecting. An
 * offer's stage isn't stored but worked out by `stageOf`, and lists, counts and checks all depend
 * on it. A bid is saved on the offer, introduced in the chat and then planned for an answer, which
 * the happenings in `hosts` carry out later on the same record.
 */
import type { FastifyInstance } from 'fastify';
import type { ChargeType } from '../../../src/services/marketplace';
import { breaksRules } from '../../messageRules';
import type { Sandbox } from '../../sandbox';
import { accountOf } from '../../session';
import { utcText } from '../../times';
import type { Account } from '../accounts';
import { introduceBid, withdrawBid } from '../chat/bids';
import { ANSWER, hosts } from './hosts';
import type { Offer } from './offer';
import { answerTime, recordOf, stageOf } from './record';

export { ANSWER, nextSearch, SEARCH } from './hosts';
export { type Offer, offer } from './offer';
export { offersWorld } from './world';

const PAGE_SIZE = 15;
/**
 * The check of a bid and the route that tells the app the limits both use these two, so they can't
 * drift apart.
 */
const MIN_BID = 25;
const MAX_BID = 999.99;
const TAX_RATE = 0.07;
const NOT_AVAILABLE = { message: 'This offer is no longer available.' };

type One = { Params: { id: string } };
type SentBid = { price: number | string; message: string; chargeType: ChargeType; stateTaxFee: number; saveMessageFutureBids: boolean };

export function offers(fastify: FastifyInstance, sandbox: Sandbox) {
  // Defines the happenings before any route can plan one.
  hosts(sandbox);
  const base = '/api/3.0/contractors/marketplace-requests';
  // `filter` makes a new array, so sorting it leaves the order of the world's list alone. Rejected
  // offers are gone from every list and count.
  const ofCleaner = ({ id }: Account) =>
    sandbox.world.offers
      .filter(({ cleanerId, rejectedAt }) => cleanerId === id && !rejectedAt)
      .sort((one, other) => Date.parse(other.sentAt) - Date.parse(one.sentAt));

  fastify.get<{ Querystring: { type?: string; page?: string; onlyCount?: string } }>(base, (request) => {
    const account = accountOf(sandbox.world, request);
    const { type, page = '1', onlyCount } = request.query;
    const own = ofCleaner(account);
    const at = (stage: string) => own.filter((one) => stageOf(one, account) === stage);
    const unreadOffersCount = at('pending').filter(({ isRead }) => !isRead).length;
    // Any non-empty value counts, even "false", as query parameters are text.
    if (onlyCount) return { unreadOffersCount };

    const accepted = at('accepted');
    // Every type other than `accepted` gets all the remaining stages, not just the pending ones.
    const found = type === 'accepted' ? accepted : own.filter((one) => !accepted.includes(one));
    const currentPage = Number(page);
    // With 31 offers, page 3 is `slice(30, 45)` and holds a single one. The counts below cover all
    // of the cleaner's offers, whatever the page.
    const shown = found.slice((currentPage - 1) * PAGE_SIZE, currentPage * PAGE_SIZE);
    return {
      offers: shown.map((one) => recordOf(sandbox.world, one, account)),
      currentPage,
      lastPage: Math.max(1, Math.ceil(found.length / PAGE_SIZE)),
      total: found.length,
      pendingBidsCount: at('bid_sent').length,
      newOffersCount: at('pending').length,
      unreadOffersCount,
      hasUpdatedServiceAreas: account.hasUpdatedServiceAreas,
      canInstantBid: account.contractor.canInstantBid,
      areInstantBidsEnabled: account.contractor.areInstantBidsEnabled,
    };
  });

  /** Whether the offer waits for the cleaner's bid or the host's answer. */
  const isOpen = (offer: Offer, account: Account) => !offer.rejectedAt && ['pending', 'bid_sent'].includes(stageOf(offer, account));
  // Another cleaner's offer is treated like one that doesn't exist. Rejected offers are still
  // found here, so routes that change an offer also need `isOpen`.
  const ownOffer = (account: Account, id: string) =>
    sandbox.world.offers.find((one) => one.id === Number(id) && one.cleanerId === account.id);

  fastify.get<One>(`${base}/:id`, (request, reply) => {
    const account = accountOf(sandbox.world, request);
    const offer = ownOffer(account, request.params.id);
    if (!offer) return reply.code(404).send({});
    // Opening an offer is what marks it as read. This happens before `recordOf`, so the response
    // already shows it.
    offer.isRead = true;
    return recordOf(sandbox.world, offer, account);
  });

  fastify.post<One & { Body: SentBid }>(`${base}/:id/bid`, (request, reply) => {
    const account = accountOf(sandbox.world, request);
    const offer = ownOffer(account, request.params.id);
    const { price, message, chargeType, stateTaxFee, saveMessageFutureBids } = request.body;
    // All checks come before the first change, so a refused bid leaves the offer, the chat and the
    // plan untouched.
    if (account.contractor.suspensionInfo.is_suspended) return reply.code(403).send({ message: 'Your Marketplace account is paused.' });
    if (!offer || !isOpen(offer, account)) return reply.code(409).send(NOT_AVAILABLE);
    if (breaksRules(message)) return reply.code(422).send({ unauthorizedReason: 'containsPersonalInfo' });
    // Both limits are themselves allowed: 25 and 999.99 pass, 24.99 and 1000 don't. The price may
    // arrive as text, hence `Number`.
    if (Number(price) < MIN_BID || Number(price) > MAX_BID)
      return reply.code(422).send({ message: `The price must be $${MIN_BID} or more.` });

    // Must be worked out before the bid is saved, or this very bid would count as an earlier one.
    const isFirst = !sandbox.world.offers.some((one) => one.cleanerId === account.id && one.bid);
    offer.bid = { price: Number(price), chargeType, message, stateTaxFee, sentAt: utcText(Date.now()), isInstant: false };
    offer.expiresAt = answerTime();
    introduceBid(sandbox, account, offer);
    if (saveMessageFutureBids) account.contractor.autoBidMessage = message;
    // A second bid on the same offer doesn't plan a second answer. The one already planned finds
    // the offer by its id and so answers the newest bid.
    const isPlanned = sandbox.world.upcoming.some(({ what, data }) => what === ANSWER && data.offerId === offer.id);
    if (!isPlanned) sandbox.happenings.later(ANSWER, offer.plan.seconds, { offerId: offer.id });
    return { isFirstBidSinceEligible: isFirst, isSecondBidSinceEligible: false };
  });

  fastify.post<One>(`${base}/:id/reject`, (request, reply) => {
    const account = accountOf(sandbox.world, request);
    const offer = ownOffer(account, request.params.id);
    if (!offer || !isOpen(offer, account)) return reply.code(409).send(NOT_AVAILABLE);
    // Also cancels a planned answer in effect, since the happening skips rejected offers. The bid
    // itself stays on the record, and only the chat is told of the withdrawal.
    offer.rejectedAt = utcText(Date.now());
    if (offer.bid) withdrawBid(sandbox, account, offer);
    return {};
  });

  // The property in the path makes no difference to the fee. Multiplying by 100 before rounding
  // keeps whole cents: 115 gives 8.05.
  fastify.get<{ Querystring: { amount: string } }>('/api/3.0/tax-jar-api/calculate-fee/:propertyId', ({ query }) => ({
    data: Math.round(Number(query.amount) * TAX_RATE * 100) / 100,
  }));
  fastify.get('/api/3.0/property-contractor/get-min-max-bid-value', () => ({ data: { min_bid: MIN_BID, max_bid: MAX_BID } }));
}
