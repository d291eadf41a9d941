/*
 * Ties an offer to the conversation between the bidding cleaner and the property's owner, then
 * posts the bid's message there.
 */
import type { Sandbox } from '../../sandbox';
import type { Account } from '../accounts';
import type { Offer } from '../offers/offer';
import { propertyOf } from '../projects/event';
import { between } from './conversation';

/** A bid's message is the first one of the conversation with the host. */
export function introduceBid({ world, chatService }: Sandbox, { contractor }: Account, offer: Offer) {
  const userId = contractor.user_id;
  const conversation = between(world.conversations, userId, propertyOf(world, offer).ownerId);
  conversation.offerId = offer.id;
  // If the two already had a conversation, the cleaner's existing record stays as it is, including
  // any accepted terms.
  conversation.notes[userId] ??= { 'contractor-type': 'marketplace_connection' };
  chatService.post(conversation, { userId, text: offer.bid?.message });
}
