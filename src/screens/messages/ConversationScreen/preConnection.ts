import { type ChannelData, notesOf, openOffer } from '../../../utils/chatChannel';

/**
 * Whether the conversation is about a bid that the customer hasn't accepted yet. If the cleaner's `contractor-type` is missing, the
 * stricter case applies.
 */
export const isPreConnection = (data: ChannelData, userId?: string) =>
  openOffer(data) !== undefined && (notesOf(data, userId)['contractor-type'] ?? 'marketplace_connection') === 'marketplace_connection';
