import type { ChatContact } from '../../../../services/chat';
import { navigate } from '../../../../utils/navigation';
import { MessengerTestIds } from '../testIds';
import { HighlightedName } from './Highlighted';
import { ResultRow } from './ResultRow';

export const FilteredContact = ({ contact, query }: { contact: ChatContact; query: string }) => (
  <ResultRow
    testId={`${MessengerTestIds.CHAT_SEARCH_CONTACTS}-${contact.user_id}`}
    name={contact.full_name ?? ''}
    image={contact.profile_picture_full_path}
    title={<HighlightedName text={contact.full_name} query={query} />}
    onPress={() => navigate('ConversationScreen', { userId: contact.user_id, newConversation: true })}
  />
);
