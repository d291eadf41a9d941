import { type ChannelData, notesOf, openOffer } from '../../../utils/chatChannel';

/**
 * Whether a bid is open and the cleaner's `contractor-type` is "marketplace_connection" or missing. The cleaner then has to accept the chat
 * rules, and sees only the customer's first name and no picture. `isBeforeAcceptance` differs: it also counts "marketplace_cleaner", but
 * not a missing type.
 */
export const isPreConnection = (data: ChannelData, userId?: string) =>
  openOffer(data) !== undefined && (notesOf(data, userId)['contractor-type'] ?? 'marketplace_connection') === 'marketplace_connection';
