import { BCButton, BCCard, BCDivider } from '@brcv/brindlecove-shared-react';
import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect, useRef } from 'react';
import { type ScrollView, StyleSheet } from 'react-native';
import { BackArrowButton } from '../../../components/BackArrowButton';
import { KeyboardAwareScreen } from '../../../components/KeyboardAwareScreen';
import { ScreenFooter } from '../../../components/ScreenFooter';
import { SubmitButton } from '../../../components/SubmitButton';
import { useT } from '../../../hooks/useT';
import { useUnsavedChangesGuard } from '../../../hooks/useUnsavedChangesGuard';
import { headerWithoutBorderStyle } from '../../../navigation/constants';
import { navigate } from '../../../utils/navigation';
import { setTestId } from '../../../utils/testIds';
import { themeColors } from '../../../utils/themeColors';
import { ContactInformation } from './ContactInformation';
import { Passwords } from './Passwords';
import { Preferences } from './Preferences';
import { editAccountTestIds as ids } from './testIds';
import { useAccountForm } from './useAccountForm';
import { useAccountUpdate } from './useAccountUpdate';

export function Account() {
  const t = useT();
  const navigation = useNavigation();
  const account = useAccountForm();
  useUnsavedChangesGuard(account.hasChanges, 'keepsNothing');
  const content = useRef<ScrollView>(null);
  // The invalid field may be scrolled out of sight.
  const attemptUpdateAccount = useAccountUpdate(account, (field) =>
    field === 'email' || field === 'phone' || field === 'password' ? content.current?.scrollTo({ y: 0 }) : content.current?.scrollToEnd(),
  );

  useLayoutEffect(() => {
    navigation.setOptions({
      title: t('account'),
      headerStyle: { ...headerWithoutBorderStyle, backgroundColor: themeColors.main },
      headerTintColor: themeColors.white,
      headerLeft: () => <BackArrowButton inverted onPress={navigation.goBack} />,
    });
  }, [navigation, t]);

  return (
    <KeyboardAwareScreen
      scrollRef={content}
      showsVerticalScrollIndicator={false}
      style={styles.screen}
      contentContainerStyle={styles.content}
      footer={
        <ScreenFooter>
          <SubmitButton fullwidth onPress={attemptUpdateAccount} {...setTestId(ids.UPDATE_BUTTON)}>
            {t('buttons.updateAccount')}
          </SubmitButton>
        </ScreenFooter>
      }
    >
      <BCCard p="3">
        <ContactInformation account={account} />
        <BCDivider light my="3" />
        <Passwords account={account} />
        <BCDivider light my="3" />
        <Preferences account={account} />
        <BCDivider light my="3" />
        <BCButton outlined variant="danger" onPress={() => navigate('DeleteAccountScreen')} {...setTestId(ids.DELETE_ACCOUNT_BUTTON)}>
          {t('deleteAccount')}
        </BCButton>
      </BCCard>
    </KeyboardAwareScreen>
  );
}

const styles = StyleSheet.create({ screen: { backgroundColor: themeColors.screen }, content: { padding: 16 } });
