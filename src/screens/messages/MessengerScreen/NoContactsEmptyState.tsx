import { BCButton, BCText } from '@brcv/brindlecove-shared-react';
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { StyleSheet, View } from 'react-native';
import { ScreenFooter } from '../../../components/ScreenFooter';
import { useT } from '../../../hooks/useT';
import { useAppSelector } from '../../../reducers/store';
import { themeColors } from '../../../utils/themeColors';
import { openInvitations, openMarketplace, openMarketplaceApplication } from './ways';

export function NoContactsEmptyState() {
  const t = useT();
  const isMarketplaceVisible = useAppSelector(({ navigation }) => navigation.isMarketplaceVisible);
  const isMarketplaceCleaner = useAppSelector(({ contractor }) => contractor.isMarketplaceCleaner);
  return (
    <View style={styles.screen}>
      <View style={styles.middle}>
        <Icon name="message-minus-regular" size={88} color={themeColors.gray} />
        <BCText textStyle="headline1" textAlign="center">
          {t('no_contacts_modal.title')}
        </BCText>
        <BCText textAlign="center">{t(isMarketplaceCleaner ? 'no_contacts_modal.text' : 'no_contacts_modal.non_marketplace_text')}</BCText>
      </View>
      <ScreenFooter double={isMarketplaceVisible}>
        {isMarketplaceVisible && (
          <BCButton thin fullwidth mb="2" onPress={isMarketplaceCleaner ? openMarketplace : openMarketplaceApplication}>
            {t(isMarketplaceCleaner ? 'newChat.messagesScreen.findNewCustomers' : 'buttons.joinTheMarketplace')}
          </BCButton>
        )}
        <BCButton thin fullwidth outlined onPress={openInvitations}>
          {t('newChat.messagesScreen.inviteCustomers')}
        </BCButton>
      </ScreenFooter>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: themeColors.screen },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 24 },
});
