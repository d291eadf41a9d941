import { useEffect, useEffectEvent, useState } from 'react';
import type { Channel, MessageResponse, StreamChat } from 'stream-chat';
import { useChat } from '../../../hooks/useChat';
import { useChatContacts } from '../../../hooks/useChatContacts';
import { useDebounce } from '../../../hooks/useDebounce';
import { useEnded } from '../../../hooks/useEnded';
import type { ChatContact } from '../../../services/chat';
import { newestWins } from '../../../utils/latest';
import { logError } from '../../../utils/logError';
import { plain } from '../../../utils/wording';

/** The conversation is needed for the other member's name. */
export type FoundMessage = { message: MessageResponse; channel?: Channel };

export type QueryResults = {
  channels: Channel[];
  contacts: ChatContact[];
  messages: FoundMessage[];
  total: number;
  /** Whether one of the searches failed. */
  hasFailed: boolean;
};

const TYPING_PAUSE = 800;

/** The chat service doesn't return more conversations at once, and each found message may need one. */
const MOST_RESULTS = 30;

type Found = { query: string; channels?: Channel[]; messages?: FoundMessage[] };

/** Searches conversations, contacts and messages. The last results stay until the new ones have loaded. */
export function useChatSearch(searchText: string) {
  const { client } = useChat();
  const { contacts, reload } = useChatContacts();
  const query = useDebounce(searchText, TYPING_PAUSE);
  const [startSearch] = useState(newestWins);
  const [found, setFound] = useState<Found>();

  const search = async () => {
    if (query === '' || !client) return;
    const isNewest = startSearch();
    const [channels, messages] = await Promise.all([
      orNothing(searchChannels(client, query)),
      orNothing(searchMessages(client, query)),
      contacts ?? reload(),
    ]);
    if (isNewest()) setFound({ query, channels, messages });
  };
  const onSearch = useEffectEvent(() => void search());
  // biome-ignore lint/correctness/useExhaustiveDependencies: must run for each query and each connection
  useEffect(() => onSearch(), [query, client]);

  const ended = useEnded([...(found?.channels ?? []), ...(found?.messages ?? []).flatMap(({ channel }) => channel ?? [])]);
  return { query: found?.query ?? '', queryResults: found && resultsOf(found, ended, contacts), search };
}

function resultsOf({ query, channels, messages }: Found, ended: readonly string[], allContacts?: ChatContact[]): QueryResults {
  const goesOn = (channel?: Channel) => !channel || !ended.includes(channel.cid);
  const found = {
    channels: (channels ?? []).filter(goesOn),
    contacts: searchContacts(allContacts ?? [], query),
    messages: (messages ?? []).filter(({ channel }) => goesOn(channel)),
  };
  const total = found.channels.length + found.contacts.length + found.messages.length;
  return { ...found, total, hasFailed: !channels || !messages || !allContacts };
}

const orNothing = <Found>(search: Promise<Found>): Promise<Found | undefined> =>
  search.catch((error) => {
    logError(error);
    return undefined;
  });

const ownChannels = (client: StreamChat) => ({ type: 'messaging', members: { $in: [client.userID ?? ''] }, disabled: false });

const searchChannels = (client: StreamChat, term: string) =>
  client.queryChannels(
    { ...ownChannels(client), 'member.user.name': { $autocomplete: term } },
    { last_message_at: -1 },
    { watch: true, presence: true, limit: MOST_RESULTS },
  );

function searchContacts(contacts: ChatContact[], term: string) {
  const wanted = plain(term);
  return contacts.filter(({ full_name }) => plain(full_name ?? '').includes(wanted));
}

async function searchMessages(client: StreamChat, term: string): Promise<FoundMessage[]> {
  const { results } = await client.search(ownChannels(client), term, { limit: MOST_RESULTS });
  const messages = results.map(({ message }) => message);
  const cids = [...new Set(messages.flatMap(({ channel }) => channel?.cid ?? []))];
  const channels = cids.length > 0 ? await client.queryChannels({ cid: { $in: cids } }, [], { limit: cids.length, message_limit: 1 }) : [];
  return messages.map((message) => ({ message, channel: channels.find(({ cid }) => cid === message.channel?.cid) }));
}
