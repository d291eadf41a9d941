import type { Sandbox } from '../../sandbox';
import type { Account } from '../accounts';
import { connectionOf } from '../customers';
import type { Offer } from '../offers/offer';
import { propertyOf } from '../projects/event';
import { between } from './conversation';

/** Posts the bid's message in the conversation with the host, which is created if needed. */
export function introduceBid({ world, chatService }: Sandbox, { contractor }: Account, offer: Offer) {
  const userId = contractor.user_id;
  const conversation = between(world.conversations, userId, propertyOf(world, offer).ownerId);
  conversation.offerId = offer.id;
  conversation.disabled = false;
  conversation.notes[userId] ??= { 'contractor-type': 'marketplace_connection' };
  chatService.post(conversation, { userId, text: offer.bid?.message });
}

/** Disables the conversation about a withdrawn bid, unless the cleaner already works for the host. */
export function withdrawBid({ world }: Sandbox, { id, contractor }: Account, offer: Offer) {
  const conversation = world.conversations.find(({ offerId, members }) => offerId === offer.id && members.includes(contractor.user_id));
  if (conversation && !connectionOf(world, id, propertyOf(world, offer).ownerId)) conversation.disabled = true;
}
