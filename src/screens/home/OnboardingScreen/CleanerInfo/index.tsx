import { BCCard, BCText } from '@brcv/brindlecove-shared-react';
import { zodResolver } from '@hookform/resolvers/zod';
import { useForm } from 'react-hook-form';
import { StyleSheet } from 'react-native';
import { KeyboardAwareScreen } from '../../../../components/KeyboardAwareScreen';
import { ScreenFooter } from '../../../../components/ScreenFooter';
import { SubmitButton } from '../../../../components/SubmitButton';
import { useBackHandler } from '../../../../hooks/useBackHandler';
import { useFinishOnboarding } from '../../../../hooks/useFinishOnboarding';
import { useHardwareAuthContext } from '../../../../hooks/useHardwareAuthContext';
import { useMountEffect } from '../../../../hooks/useMountEffect';
import { useT } from '../../../../hooks/useT';
import { track } from '../../../../services/analytics';
import { saveOnboardingInformation } from '../../../../services/onboarding';
import { navigate } from '../../../../utils/navigation';
import { signUpTestIds } from '../../../../utils/signUp';
import { setTestId } from '../../../../utils/testIds';
import { themeColors } from '../../../../utils/themeColors';
import { useStepHeader } from '../useStepHeader';
import { CleanerInfoDescriptions, type CleanerInfoForm, cleanerInfoRules, emptyCleanerInfo } from './cleanerInfoForm';
import { DescriptionOptions } from './DescriptionOptions';
import { OnboardingCleanerInfoEvents } from './events';
import { HearAboutUsSelector } from './HearAboutUsSelector';

/** Who the newcomer is. There is no way past these questions. */
export function CleanerInfo({ showIntro }: { showIntro: () => void }) {
  const t = useT();
  const finish = useFinishOnboarding();
  const joinToMarketplace = Boolean(useHardwareAuthContext().hardwareAuthState.onboarding?.joinToMarketplace);
  const { control, handleSubmit } = useForm({ resolver: zodResolver(cleanerInfoRules), defaultValues: emptyCleanerInfo });
  useMountEffect(() => track(OnboardingCleanerInfoEvents.PageViewStart));
  useBackHandler(() => {});
  useStepHeader();

  const submitOnboardingInfo = async ({ description, team_size, hearAboutUs }: CleanerInfoForm) => {
    if (!hearAboutUs) return;
    const isFromCompany = description === CleanerInfoDescriptions.CLEANING_COMPANY_OWNER;
    const company = isFromCompany && { is_cleaning_company: true as const, team_size };
    await saveOnboardingInformation({ about_us_reason_id: hearAboutUs.id, description, ...company });

    const { ClickOnNextHowWouldYouLikeToContinue, PageViewFinishWelcomeModal } = OnboardingCleanerInfoEvents;
    const { eventName, properties } = ClickOnNextHowWouldYouLikeToContinue(isFromCompany, joinToMarketplace, String(team_size));
    track(eventName, properties);
    track(PageViewFinishWelcomeModal);
    if (joinToMarketplace) navigateToMarketplaceApplication();
    else showIntro();
  };

  const navigateToMarketplaceApplication = () => {
    finish();
    navigate({ stack: 'MarketplaceStack', screen: 'MarketplaceApplicationListScreen' }, { isOutside: true, isFromSignUp: true });
  };

  const footer = (
    <ScreenFooter>
      <SubmitButton
        fullwidth
        onPress={() => handleSubmit(submitOnboardingInfo)()}
        {...setTestId(signUpTestIds.HOW_WOULD_YOU_LIKE_TO_CONTINUE)}
      >
        {t('nextButtons.howWouldYouLikeToContinue')}
      </SubmitButton>
    </ScreenFooter>
  );
  return (
    <KeyboardAwareScreen style={styles.screen} contentContainerStyle={styles.content} footer={footer}>
      <BCCard p="3">
        <BCText textStyle="title2" mb="3">
          {t('onboarding.whichDescribesYou')}
        </BCText>
        <DescriptionOptions control={control} />
        <HearAboutUsSelector control={control} />
      </BCCard>
    </KeyboardAwareScreen>
  );
}

const styles = StyleSheet.create({ screen: { backgroundColor: themeColors.screen }, content: { padding: 16 } });
