import { BCButton } from '@brcv/brindlecove-shared-react';
import { StyleSheet, View } from 'react-native';
import { useT } from '../../../hooks/useT';
import { useAppSelector } from '../../../reducers/store';
import { navigate } from '../../../utils/navigation';
import { setTestId } from '../../../utils/testIds';
import { themeColors } from '../../../utils/themeColors';
import { openInvitations, openMarketplace, openMarketplaceApplication } from './ways';

export function BottomButtons({ hasContacts }: { hasContacts: boolean }) {
  const t = useT();
  const isMarketplaceVisible = useAppSelector(({ navigation }) => navigation.isMarketplaceVisible);
  const finishedApplication = useAppSelector(({ contractor }) => contractor.finishedApplication);

  const newChat = {
    label: t('newChat.messagesScreen.newChat'),
    testId: 'chat-new-chat-button-search',
    onPress: () => navigate('NewConversationScreen'),
  };
  const invite = {
    label: t('newChat.messagesScreen.inviteCustomers'),
    testId: 'chat-invite-customers-button-search',
    onPress: openInvitations,
  };
  const findCustomers = finishedApplication
    ? { label: t('newChat.messagesScreen.findNewCustomers'), testId: 'chat-find-new-customers-button-search', onPress: openMarketplace }
    : { label: t('buttons.joinTheMarketplace'), testId: 'chat-join-marketplace-button-search', onPress: openMarketplaceApplication };

  const buttons = hasContacts ? [newChat] : isMarketplaceVisible ? [invite, findCustomers] : [invite];
  return (
    <View style={styles.area}>
      {buttons.map(({ label, testId, onPress }) => (
        <BCButton key={testId} {...setTestId(testId)} thin fullwidth onPress={onPress}>
          {label}
        </BCButton>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ area: { alignItems: 'center', gap: 8, padding: 12, backgroundColor: themeColors.white } });
