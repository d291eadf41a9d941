import { BCCard, BCLink, BCText } from '@brcv/brindlecove-shared-react';
import { StyleSheet, View } from 'react-native';
import { SelectableItem } from '../../../components/SelectableItem';
import { useMountEffect } from '../../../hooks/useMountEffect';
import { useT } from '../../../hooks/useT';
import { network } from '../../../images/welcome/network';
import { search } from '../../../images/welcome/search';
import { track } from '../../../services/analytics';
import { navigate } from '../../../utils/navigation';
import { setTestId } from '../../../utils/testIds';
import { loginScreenTestIds } from './constants';
import type { LoginStates } from './loginStates';
import { Step } from './Step';

const finish = 'Cleaner Onboarding - Page View Goals - Finish';

export const WelcomeEvents = {
  PageViewStart: 'Cleaner Onboarding - Page View Goals - Start',
  ClickOnGoal: 'Cleaner Onboarding - Click on Goal',
  ClickOnHaveInvitationCode: 'Cleaner Onboarding - Click on Do you have an invitation code?',
  PageViewFinishFindNewCustomers: [finish, { Goal: 'Find new customers', Device: 'Mobile App' }],
  PageViewWorkWithExistingCustomers: [finish, { Goal: 'Working with existing customers', Device: 'Mobile App' }],
} as const;

/** Asks for the cleaner's main goal before the sign-up. */
export function Welcome({ setLoginState }: { setLoginState: (state: LoginStates) => void }) {
  const t = useT();
  useMountEffect(() => track(WelcomeEvents.PageViewStart));

  const findNewCustomers = () => {
    track(WelcomeEvents.ClickOnGoal);
    track(...WelcomeEvents.PageViewFinishFindNewCustomers);
    navigate('SignUpScreen', { joinToMarketplace: true });
  };
  const workWithExisting = () => {
    track(WelcomeEvents.ClickOnGoal);
    track(...WelcomeEvents.PageViewWorkWithExistingCustomers);
    navigate('SignUpScreen');
  };
  const enterInvitationCode = () => {
    track(WelcomeEvents.ClickOnHaveInvitationCode);
    setLoginState('INVITATION_CODE');
  };

  return (
    <Step>
      <BCCard p="3" style={styles.card}>
        <View>
          <BCText textStyle="title2">{t('welcomeScreen.welcome')}</BCText>
          <BCText>{t('welcomeScreen.mainGoal')}</BCText>
        </View>
        <SelectableItem
          {...setTestId(loginScreenTestIds.FIND_NEW_CUSTOMERS_CARD)}
          title={t('welcomeScreen.findNewCustomers')}
          description={t('welcomeScreen.joinMarketplace')}
          image={search}
          onPress={findNewCustomers}
        />
        <SelectableItem
          {...setTestId(loginScreenTestIds.WORK_WITH_EXISTING_CARD)}
          title={t('welcomeScreen.workWithExisting')}
          description={t('welcomeScreen.manageAndCommunicate')}
          image={network}
          onPress={workWithExisting}
        />
      </BCCard>
      <View style={styles.link}>
        <BCLink {...setTestId(loginScreenTestIds.INVITATION_CODE_BUTTON)} color="secondary" onPress={enterInvitationCode}>
          {t('loginScreen.invitationCodeStep.title')}
        </BCLink>
      </View>
    </Step>
  );
}

const styles = StyleSheet.create({ card: { gap: 12 }, link: { alignItems: 'center', marginTop: 16 } });
