import type { Channel, ChannelMemberResponse, UserResponse } from 'stream-chat';

declare module 'stream-chat' {
  interface CustomMessageData {
    /** The app's own id of the message, sent along with it. */
    customId?: string;
  }
  interface CustomUserData {
    image?: string | null;
    has_payment_method?: boolean;
  }
  interface CustomChannelData {
    offer?: ChatOffer | null;
    cohost_user_id?: string | number | null;
    host_name?: string | null;
    show_chat_tips_project_assignment?: boolean;
  }
}

/** The marketplace offer that a conversation is about. */
export type ChatOffer = {
  id: number;
  /** "ACCEPTED" once the customer has accepted the cleaner's bid. */
  status: string;
  zip_code?: string | null;
  bedrooms?: number | null;
  bathrooms?: number | null;
  est_projects_per_month?: number | null;
};

type ConnectionKind = 'marketplace_connection' | 'marketplace_cleaner' | 'non_marketplace_connection';

/** The server's data about a member, stored in the channel. */
type MemberNotes = {
  'contractor-type'?: ConnectionKind | null;
  /** Whether the member has accepted the chat's rules. */
  terms?: boolean | null;
  /** Only for members who inspect properties for a customer. */
  inspecting_properties?: { alias: string }[] | null;
  inspecting_customer_name?: string | null;
  inspecting_properties_count?: number | null;
};

export type ChannelData = Channel['data'];

export const notesOf = (data: ChannelData, userId = ''): MemberNotes =>
  ((data as Record<string, unknown> | undefined)?.[userId] as MemberNotes | undefined) ?? {};

/** Whether the conversation is closed to the cleaner: it was deleted, they were removed, or their bid was withdrawn. */
export const hasEnded = ({ disconnected, data }: Pick<Channel, 'disconnected' | 'data'>) => disconnected || data?.disabled === true;

export const openOffer = (data: ChannelData) => (data?.offer && data.offer.status !== 'ACCEPTED' ? data.offer : undefined);

const marketplaceKinds: (ConnectionKind | null | undefined)[] = ['marketplace_connection', 'marketplace_cleaner'];

/**
 * Whether a bid is still open and the cleaner's `contractor-type` is one of `marketplaceKinds`. The list of conversations then shows only
 * the other person's first name and no picture, and only text can be sent.
 */
export const isBeforeAcceptance = (data: ChannelData, userId: string | undefined) =>
  openOffer(data) !== undefined && marketplaceKinds.includes(notesOf(data, userId)['contractor-type']);

type Members = Readonly<Record<string, ChannelMemberResponse>>;

export function otherMember(members: Members, userId?: string): UserResponse | undefined {
  const id = Object.keys(members).find((one) => one !== userId);
  return id === undefined ? undefined : (members[id]?.user ?? undefined);
}
