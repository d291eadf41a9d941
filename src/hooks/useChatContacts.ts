import { getChatContacts } from '../services/chat';
import { useFetch } from './useFetch';

/** Loads the people whom the cleaner may chat with, or those that match the search term. After a failed reload, the loaded ones stay. */
export function useChatContacts(searchTerm = '') {
  const { data, loading, mutate } = useFetch('/api/3.0/chat/contacts', {
    params: { search_term: searchTerm },
    fetcher: () => getChatContacts(searchTerm),
  });
  return { contacts: data, loadingChatContacts: loading, reload: () => mutate() };
}
