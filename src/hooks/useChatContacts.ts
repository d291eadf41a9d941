import { getChatContacts } from '../services/chat';
import { useFetch } from './useFetch';

/** With whom the cleaner may chat: all, or those that the platform finds. What was loaded once stays through failures. */
export function useChatContacts(searchTerm = '') {
  const { data, error, loading, mutate } = useFetch('/api/3.0/chat/contacts', {
    params: { search_term: searchTerm },
    fetcher: () => getChatContacts(searchTerm),
  });
  return { contacts: data, hasFailed: Boolean(error), loadingChatContacts: loading, reload: () => mutate() };
}
