import { BCAvatar, BCText } from '@brcv/brindlecove-shared-react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { LongList } from '../../../components/LongList';
import type { ChatContact } from '../../../services/chat';
import { navigate } from '../../../utils/navigation';
import { setTestId } from '../../../utils/testIds';
import { themeColors } from '../../../utils/themeColors';
import { EmptyState } from './EmptyState';
import { type ContactEntry, letterOf, sortContacts } from './entries';
import { NewConversationTestIds } from './testIds';

export function ContactsList({ contacts }: { contacts: readonly ChatContact[] }) {
  if (contacts.length === 0) return <EmptyState />;
  return (
    <View style={styles.list}>
      <LongList
        data={sortContacts(contacts)}
        keyExtractor={({ id }) => String(id)}
        typeOf={({ isFirstNameOfThatLetter }) => (isFirstNameOfThatLetter ? 'first' : 'other')}
        rowHeight={64}
        rowsMove
        renderItem={(contact) => <ContactRow contact={contact} />}
      />
    </View>
  );
}

function ContactRow({ contact }: { contact: ContactEntry }) {
  const { user_id, full_name, profile_picture_full_path, isFirstNameOfThatLetter } = contact;
  const createNewChannel = () => navigate('ConversationScreen', { userId: user_id, newConversation: true });
  return (
    <>
      {isFirstNameOfThatLetter && (
        <BCText textStyle="title4" color={themeColors.main} style={styles.letter}>
          {letterOf(contact)}
        </BCText>
      )}
      <TouchableOpacity
        {...setTestId(`${NewConversationTestIds.CONTACT_CARD}-${user_id}`)}
        accessibilityRole="button"
        style={[styles.row, isFirstNameOfThatLetter && styles.firstRow]}
        onPress={createNewChannel}
      >
        <BCAvatar tile size={40} name={full_name} source={{ uri: profile_picture_full_path }} />
        <BCText numberOfLines={2} style={styles.name}>
          {full_name}
        </BCText>
      </TouchableOpacity>
    </>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1, overflow: 'hidden', borderRadius: 5, backgroundColor: themeColors.white },
  letter: { paddingHorizontal: 16, paddingTop: 12, paddingBottom: 4, color: themeColors.main },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 64,
    marginHorizontal: 16,
    paddingVertical: 8,
    borderTopWidth: 1.5,
    borderTopColor: themeColors.grey,
  },
  firstRow: { borderTopColor: themeColors.main },
  name: { flex: 1 },
});
