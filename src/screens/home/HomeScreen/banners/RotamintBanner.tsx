/*
 * Offers the Rotamint integration to contractors who don't have it yet, with a button to the
 * integration wizard and a way to hide the offer. The integration flag from the store and the
 * prompt's visibility decide together whether the banner is drawn.
 */
import { ColoredBanner } from '../../../../components/ColoredBanner';
import { Picture } from '../../../../components/Picture';
import { useInformationPrompts } from '../../../../hooks/useInformationPrompts';
import { useT } from '../../../../hooks/useT';
import { rotamint } from '../../../../images/rotamint';
import { useAppSelector } from '../../../../reducers/store';
import { navigate } from '../../../../utils/navigation';
import { PROMPTS } from '../../../../utils/prompts';
import { themeColors } from '../../../../utils/themeColors';

/**
 * Exported so that the same identifiers can be used outside this module. The values are reused
 * below, which keeps both in step.
 */
export const rotamintIntegrationTestIds = {
  TELL_ME_MORE_TEXT: 'rotamint-integration-tell-me-more-text',
  DONT_SHOW: 'rotamint-banner-dont-show-message',
};

/**
 * Defined outside the component, so `ColoredBanner` gets the same object on each render.
 */
const testIds = {
  button: 'rotamint-banner-tell-me-more-button',
  buttonLabel: rotamintIntegrationTestIds.TELL_ME_MORE_TEXT,
  hide: rotamintIntegrationTestIds.DONT_SHOW,
};

/** Promotes Rotamint, a scheduling app for companies and teams. */
export function RotamintBanner() {
  const t = useT();
  const { getPromptVisibility, hidePrompt } = useInformationPrompts();
  const isIntegrated = useAppSelector((state) => state.contractor.isRotamintIntegratedContractor);
  // An integrated contractor never sees the banner, whatever the prompt's state. Hiding it works
  // through the same `ROTAMINT_BANNER` key that is checked here, so the two must stay equal.
  if (isIntegrated || !getPromptVisibility(PROMPTS.ROTAMINT_BANNER)) return null;
  return (
    <ColoredBanner
      title={t('rotamint.rotamintBanner.cleaningWithCompanyOrTeam')}
      titleButton={t('rotamint.rotamintBanner.tellMeMore')}
      buttonLink={() => navigate('RotamintIntegrationWizardScreen')}
      icon={<Picture source={rotamint} />}
      hide={() => hidePrompt(PROMPTS.ROTAMINT_BANNER)}
      colors={[themeColors.rotamintMain, themeColors.rotamintLight]}
      buttonColor={themeColors.blueInfoButton}
      testIds={testIds}
    />
  );
}
