/*
 * Renders the page for the business name, the website and the social accounts, binding each input
 * to the form behind control. It holds no state and shows no errors, so edits stay in that form
 * until ProfileForm sends them.
 */
import { BCText } from '@brcv/brindlecove-shared-react';
import { Controller } from 'react-hook-form';
import { FormTextInput } from '../../../../components/FormTextInput';
import { SocialInput } from '../../../../components/SocialInput';
import { useT } from '../../../../hooks/useT';
import { ProfileIds as ids, setTestId } from '../../../../utils/testIds';
import type { ProfileStepProps } from './step';

/**
 * The name is the form field, while network selects both the SocialInput variant and the test id:
 * FACEBOOK leads to MARKETPLACE_APPLICATION_PROFILE_FACEBOOK. The const assertion keeps these
 * strings as literals, which the typed field name and the computed id need. The inputs appear in
 * this order.
 */
const accounts = [
  { name: 'facebook', network: 'FACEBOOK' },
  { name: 'instagram', network: 'INSTAGRAM' },
  { name: 'tiktok', network: 'TIKTOK' },
  { name: 'twitter', network: 'TWITTER' },
] as const;

/** All fields are optional. */
export function BusinessInformationStep({ control }: ProfileStepProps) {
  const t = useT();
  return (
    <>
      <BCText textStyle="title3">{t('profileSettings.businessInformation')}</BCText>
      <FormTextInput
        control={control}
        name="businessName"
        label={t('profileSettings.businessName')}
        labelTextStyle="headline1"
        {...setTestId(ids.MARKETPLACE_APPLICATION_PROFILE_BUSSINESS_NAME)}
      />
      <FormTextInput
        control={control}
        name="website"
        label={t('marketplaceApplicationSetup.profile.step1.websiteIfHaveOne')}
        labelTextStyle="headline1"
        autoCapitalize="none"
        keyboardType="url"
        {...setTestId(ids.MARKETPLACE_APPLICATION_PROFILE_WEBSITE)}
      />
      <BCText textStyle="title3">{t('socialNetworks.title')}</BCText>
      <BCText textStyle="body2">{t('socialNetworks.description')}</BCText>
      {accounts.map(({ name, network }) => (
        <Controller
          key={name}
          control={control}
          name={name}
          render={({ field }) => (
            <SocialInput
              socialNetwork={network}
              value={field.value}
              onChangeText={field.onChange}
              testIdManual={ids[`MARKETPLACE_APPLICATION_PROFILE_${network}`]}
            />
          )}
        />
      ))}
    </>
  );
}
