/*
 * Keeps a cleaner's automatic bids for two generations of screens. The newer ones save one
 * settings object with templates, the older ones a list of prices by room count, and both are
 * stored side by side in the account. They share the switch `areInstantBidsEnabled` on the
 * contractor and the check of the message, which runs before anything is saved. Suggested prices
 * for both come from one formula.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';
import type { NewInstantBidsSettings, NewSizeBids, SizeBid } from '../../src/services/instantBids';
import { breaksRules } from '../messageRules';
import type { Sandbox } from '../sandbox';
import { accountOf } from '../session';
import type { Account } from './accounts';

/** `settings` belongs to the newer screens for Instant Bids, the other fields to the older ones. */
export const createInstantBids = () => ({
  instantBids: {
    sizes: [] as Pick<SizeBid, 'room_count' | 'amount'>[],
    isHourly: false,
    message: '',
    settings: null as NewInstantBidsSettings | null,
  },
});

/** One option for each number of bedrooms, from a studio to ten. */
const templateOptions = Array.from({ length: 11 }, (_, bedrooms) => ({
  id: bedrooms + 1,
  bedrooms,
  bathrooms: Math.max(1, Math.ceil(bedrooms / 2)),
  beds: Math.max(1, bedrooms),
}));
/**
 * In whole dollars: 60 for a studio, 130 for two bedrooms, 410 for ten.
 */
const suggestedBid = (bedrooms: number) => 60 + 35 * bedrooms;

/**
 * Builds the answer for reading and for saving, so the client sees the same form after both.
 */
function settingsOf({ contractor, instantBids: { settings } }: Account) {
  // Template ids are positions, not stored values: the second template gets the id 2, and if its
  // `template_option_id` is 3, it carries the option with two bedrooms.
  const templates = (settings?.templates ?? []).map(({ template_option_id, amount }, i) => ({
    id: i + 1,
    amount,
    template_option: templateOptions.find(({ id }) => id === template_option_id),
  }));
  // Before the first save `settings` is null, and spreading null adds nothing, so the key is
  // absent from the answer. `is_enabled` is set after the stored settings and thus wins over them,
  // since the older routes change only the contractor's switch.
  return {
    is_eligible_for_instant_bids: contractor.canInstantBid,
    ...(settings && { settings: { ...settings, is_enabled: contractor.areInstantBidsEnabled, templates } }),
    template_options: templateOptions,
    distance_unit: 'mile',
    currency: '$',
  };
}

export function instantBids(fastify: FastifyInstance, sandbox: Sandbox) {
  const refusal = { message: 'Please remove phone numbers and email addresses from your message.' };

  // A test without an entry for this account gives "none", so both routes below have a text to
  // send.
  const groupOf = (request: FastifyRequest<{ Querystring: { test_name: string } }>) =>
    accountOf(sandbox.world, request).contractor.abTestGroups[request.query.test_name] ?? 'none';
  fastify.get<{ Querystring: { test_name: string } }>('/api/3.0/ab-test/group/', (request) => ({ data: groupOf(request) }));
  fastify.get<{ Querystring: { test_name: string } }>('/api/3.0/ab-test/pennant/group', (request) => ({
    data: { variant: groupOf(request) },
  }));

  const record = '/api/3.0/instant-bid-settings';
  fastify.get(record, (request) => ({ data: settingsOf(accountOf(sandbox.world, request)) }));
  fastify.put<{ Body: NewInstantBidsSettings }>(record, (request, reply) => {
    // Refused before the account is touched, so the earlier settings stay in force.
    if (breaksRules(request.body.bid_message)) return reply.code(422).send(refusal);
    const account = accountOf(sandbox.world, request);
    // The fees are taken out to be converted, because they may arrive as text: "7.50" becomes 7.5.
    // A fee left out of the body would become NaN, which JSON sends as null.
    const { fee_per_extra_bed, fee_per_extra_bathroom, fee_per_extra_distance_unit, ...settings } = request.body;
    // Replaces the whole object, so a field that the client leaves out is lost and not kept from
    // the last save.
    account.instantBids.settings = {
      ...settings,
      fee_per_extra_bed: Number(fee_per_extra_bed),
      fee_per_extra_bathroom: Number(fee_per_extra_bathroom),
      fee_per_extra_distance_unit: Number(fee_per_extra_distance_unit),
    };
    return { data: settingsOf(account) };
  });
  fastify.get(`${record}/template-options`, () => ({ data: templateOptions }));
  // The range is a tenth below and above the suggested bid: for two bedrooms 130 gives 117 to 143.
  fastify.get(`${record}/price-suggestions`, () => ({
    data: {
      currency: 'USD',
      currency_symbol: '$',
      template_price_suggestions: templateOptions.map(({ id, bedrooms }) => ({
        template_option_id: id,
        min: Math.round(suggestedBid(bedrooms) * 0.9),
        max: Math.round(suggestedBid(bedrooms) * 1.1),
        min_bid_price: 25,
      })),
      add_fee_price_suggestions: [
        { fee_type: 'extra_bed_fee', min: 5, max: 15 },
        { fee_type: 'extra_bathroom_fee', min: 10, max: 25 },
        { fee_type: 'extra_distance_unit_fee', min: 1, max: 3 },
      ],
    },
  }));
  // Lets the client test a message with the same rule that saving applies. Success is a 204
  // without a body.
  fastify.post<{ Body: { message: string } }>(`${record}/validate-message`, ({ body }, reply) =>
    breaksRules(body.message) ? reply.code(422).send(refusal) : reply.code(204).send(),
  );
  fastify.post('/api/3.0/contractors/marketplace-requests/instant-bid-reminder-seen', () => ({}));

  const bySize = '/api/3.0/contractor-instant-bids';
  fastify.get(bySize, (request) => accountOf(sandbox.world, request).instantBids.sizes);
  fastify.get(`${bySize}/status`, (request) => {
    const { contractor, instantBids: own } = accountOf(sandbox.world, request);
    return { charge_type: own.isHourly ? 'HOURLY' : 'FLAT', status: contractor.areInstantBidsEnabled, message: own.message };
  });
  // Takes the older form of the bids, where `quantity` is the number of rooms and a `bidType` of 1
  // means hourly. The status route turns this back into "HOURLY" or "FLAT".
  fastify.post<{ Body: NewSizeBids }>(`${bySize}/create`, (request, reply) => {
    const { bids, bidType, message, status } = request.body;
    if (breaksRules(message)) return reply.code(422).send(refusal);
    const { contractor, instantBids: own } = accountOf(sandbox.world, request);
    const sizes = bids.map(({ quantity, amount }) => ({ room_count: quantity, amount }));
    // Changes the existing object in place, so the newer screens' `settings` survive a save from
    // the older ones.
    Object.assign(own, { sizes, message, isHourly: bidType === 1 });
    contractor.areInstantBidsEnabled = Boolean(status);
    return {};
  });
  fastify.post<{ Body: { status: boolean } }>(`${bySize}/change-status`, (request) => {
    accountOf(sandbox.world, request).contractor.areInstantBidsEnabled = request.body.status;
    return {};
  });
  // The entries carry no id, so their position is the number of bedrooms: index 3 holds 60 + 35 ×
  // 3 = 165.
  fastify.get('/api/3.0/rooms', () => templateOptions.map(({ bedrooms }) => ({ suggested_bid: suggestedBid(bedrooms) })));
}
