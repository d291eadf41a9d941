/*
 * Plays the hosts' side of the marketplace through two named happenings: one lets a host answer a
 * bid, the other creates a new offer. Each happening carries only ids, so the records are looked
 * up in the world when it fires. An accepted bid leads on to a connection, a notification and a
 * first project.
 */
import type { Sandbox } from '../../sandbox';
import { MINUTE, utcText } from '../../times';
import type { World } from '../../world';
import { DEMO_CLEANER } from '../accounts';
import { connect, customerOf, nameOf } from '../customers';
import { notify } from '../notifications';
import { propertyOf } from '../projects/event';
import { UNSEEN_HOME } from '../projects/homesOnMarket';
import { project, soon } from '../projects/project';
import { type Offer, offer } from './offer';
import { answerTime } from './record';

export const ANSWER = 'a host answers a bid';
export const SEARCH = 'a host looks for a cleaner';

/** Simulates hosts, who look for cleaners and answer bids. */
export function hosts(sandbox: Sandbox) {
  sandbox.happenings.define(ANSWER, ({ offerId }) => {
    const answered = sandbox.world.offers.find(({ id }) => id === offerId);
    // Time passes between planning and answering, so the state is checked again: an offer that was
    // rejected or already answered in the meantime stays as it is.
    if (answered?.bid && !answered.rejectedAt && !answered.outcome) answer(sandbox.world, answered);
  });
  sandbox.happenings.define(SEARCH, ({ cleanerId, propertyId }) => search(sandbox.world, Number(cleanerId), Number(propertyId)));
}

function answer(world: World, answered: Offer) {
  const { cleanerId, propertyId, plan } = answered;
  // A plan without an answer leaves the bid waiting: no outcome, no notification.
  if (!plan.answer) return;
  answered.outcome = plan.answer;
  answered.decidedAt = utcText(Date.now());
  const about = { offer_id: answered.id };
  // A lost bid ends here, so only an accepted one connects the two and adds a project.
  if (plan.answer === 'lost') return notify(world, cleanerId, 'bidLost', about);

  const { ownerId } = propertyOf(world, answered);
  connect(world, cleanerId, ownerId, true);
  notify(world, cleanerId, 'bidAccepted', { ...about, name: nameOf(customerOf(world, ownerId)) });
  // During the day, the cleaner can start the first project right away.
  const id = Math.max(...world.projects.map((one) => one.id)) + 1;
  const price = answered.bid?.price ?? 0;
  const isHourly = answered.bid?.chargeType === 'HOURLY';
  // The new id is one above the highest, which needs at least one project in the world: `Math.max`
  // of nothing is -Infinity.
  world.projects.push(project(id, { cleanerId, propertyId, start: soon(3), price, isHourly, needsChecklist: true }));
}

/** Shortly after the sandbox starts, another host looks for a cleaner. */
export const nextSearch = () => ({ what: SEARCH, at: Date.now() + 5 * MINUTE, data: { cleanerId: DEMO_CLEANER, propertyId: UNSEEN_HOME } });

/** Adds an offer. It already includes a bid if the cleaner has turned on Instant Bids. */
function search(world: World, cleanerId: number, propertyId: number) {
  const account = world.accounts.find(({ id }) => id === cleanerId);
  const { sizes, isHourly, message, settings } = account?.instantBids ?? {};
  const { bedrooms } = propertyOf(world, { propertyId });
  // The templates number their sizes one higher than the bedrooms: 2 bedrooms are found under
  // option 3. Without a matching template, the price comes from `sizes`, and failing that it is 0.
  const fee = settings?.templates.find(({ template_option_id }) => template_option_id === bedrooms + 1)?.amount;
  const price = Number(fee ?? sizes?.find(({ room_count }) => room_count === bedrooms)?.amount ?? 0);
  // A price of 0 means that the cleaner has set none for this size, so the offer arrives without a
  // bid.
  const bidsAtOnce = account?.contractor.canInstantBid && account.contractor.areInstantBidsEnabled && price > 0;

  const id = Math.max(...world.offers.map((one) => one.id)) + 1;
  // Spreading a falsy `bidsAtOnce` adds nothing, so the defaults of `offer` stay. The tax fee is
  // 7% of 95% of the price, rounded to cents: a price of 100 gives 6.65.
  const found = offer(id, {
    cleanerId,
    propertyId,
    sentAt: utcText(Date.now()),
    ...(bidsAtOnce && {
      expiresAt: answerTime(),
      bid: {
        price,
        chargeType: (settings ? settings.charge_type === 2 : isHourly) ? 'HOURLY' : 'FLAT',
        message: settings?.bid_message ?? message ?? '',
        stateTaxFee: Math.round(price * 0.95 * 7) / 100,
        sentAt: utcText(Date.now()),
        isInstant: true,
      },
    }),
  });
  world.offers.unshift(found);
  notify(world, cleanerId, 'newOffer', { offer_id: id });
}
