import { type ChannelData, notesOf, openOffer } from '../../../utils/chatChannel';

/**
 * Whether this is about a bid that the customer hasn't accepted yet. Where the platform hasn't noted what the cleaner is,
 * the stricter case holds.
 */
export const isPreConnection = (data: ChannelData, userId?: string) =>
  openOffer(data) !== undefined && (notesOf(data, userId)['contractor-type'] ?? 'marketplace_connection') === 'marketplace_connection';
