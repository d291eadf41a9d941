import { BCCard, BCText } from '@brcv/brindlecove-shared-react';
import { ScrollView, StyleSheet } from 'react-native';
import { BottomInset } from '../../../components/BottomInset';
import { SelectableItem } from '../../../components/SelectableItem';
import { useFinishOnboarding } from '../../../hooks/useFinishOnboarding';
import { useMountEffect } from '../../../hooks/useMountEffect';
import { useT } from '../../../hooks/useT';
import { tour } from '../../../images/onboarding';
import { network } from '../../../images/welcome/network';
import { search } from '../../../images/welcome/search';
import { track } from '../../../services/analytics';
import { navigate } from '../../../utils/navigation';
import { signUpTestIds } from '../../../utils/signUp';
import { setTestId } from '../../../utils/testIds';
import { themeColors } from '../../../utils/themeColors';
import { useStepHeader } from './useStepHeader';

const page = 'Cleaner Onboarding - Page View How would you like to continue Modal';

export const OnboardingIntroEvents = {
  PageViewStart: `${page} - Start`,
  ClickOnTakeATour: 'Cleaner Onboarding - Click on Take a tour',
  ClickOnExploreZelmoByMyself: 'Cleaner Onboarding - Click on Explore Zelmo by myself',
  ClickOnInviteCurrentCustomers: 'Cleaner Onboarding - Click on Invite current customers',
  PageViewFinish: `${page} - Finish`,
};

const { ONBOARDING_TAKE_A_TOUR, ONBOARDING_EXPLORE_BY_MYSELF, ONBOARDING_INVITE_CUSTOMERS } = signUpTestIds;
const { ClickOnTakeATour, ClickOnExploreZelmoByMyself, ClickOnInviteCurrentCustomers } = OnboardingIntroEvents;

export function Intro({ showTour }: { showTour: () => void }) {
  const t = useT();
  const finish = useFinishOnboarding();
  useStepHeader();
  useMountEffect(() => track(OnboardingIntroEvents.PageViewStart));

  const choices = [
    { key: 'takeATour', image: tour, testId: ONBOARDING_TAKE_A_TOUR, event: ClickOnTakeATour, label: 'Take a tour', go: showTour },
    {
      key: 'explore',
      image: search,
      testId: ONBOARDING_EXPLORE_BY_MYSELF,
      event: ClickOnExploreZelmoByMyself,
      label: 'Explore',
      go: finish,
    },
    {
      key: 'inviteCustomers',
      image: network,
      testId: ONBOARDING_INVITE_CUSTOMERS,
      event: ClickOnInviteCurrentCustomers,
      label: 'Invite current customers',
      go: () => navigate('InviteCustomerScreen'),
    },
  ];
  return (
    <ScrollView showsVerticalScrollIndicator={false} style={styles.screen} contentContainerStyle={styles.content}>
      <BCCard p="3" style={styles.card}>
        <BCText textStyle="title2">{t('onboarding.intro.howWouldYou')}</BCText>
        {choices.map(({ key, image, testId, event, label, go }) => (
          <SelectableItem
            key={key}
            title={t(`onboarding.intro.${key}Title`)}
            description={t(`onboarding.intro.${key}Description`)}
            image={image}
            onPress={() => {
              track(event);
              track(OnboardingIntroEvents.PageViewFinish, { 'How would you like to continue?': label, Device: 'Mobile App' });
              go();
            }}
            {...setTestId(testId)}
          />
        ))}
      </BCCard>
      <BottomInset />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: themeColors.screen },
  content: { padding: 16 },
  card: { gap: 12 },
});
