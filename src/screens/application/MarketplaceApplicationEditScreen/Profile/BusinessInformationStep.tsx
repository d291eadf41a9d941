import { BCText, BCTextInput } from '@brcv/brindlecove-shared-react';
import { SocialInput } from '../../../../components/SocialInput';
import { useT } from '../../../../hooks/useT';
import { ProfileIds as ids, setTestId } from '../../../../utils/testIds';
import type { ProfileStepProps } from './step';

const networks = [
  { field: 'facebook', network: 'FACEBOOK' },
  { field: 'instagram', network: 'INSTAGRAM' },
  { field: 'tiktok', network: 'TIKTOK' },
  { field: 'twitter', network: 'TWITTER' },
] as const;

/** The cleaner's business on the web. None of it has to be there. */
export function BusinessInformationStep({ values, change }: ProfileStepProps) {
  const t = useT();
  return (
    <>
      <BCText textStyle="title3">{t('profileSettings.businessInformation')}</BCText>
      <BCTextInput
        label={t('profileSettings.businessName')}
        labelTextStyle="headline1"
        value={values.businessName}
        onChangeText={(businessName) => change({ businessName })}
        {...setTestId(ids.MARKETPLACE_APPLICATION_PROFILE_BUSSINESS_NAME)}
      />
      <BCTextInput
        label={t('marketplaceApplicationSetup.profile.step1.websiteIfHaveOne')}
        labelTextStyle="headline1"
        autoCapitalize="none"
        keyboardType="url"
        value={values.website}
        onChangeText={(website) => change({ website })}
        {...setTestId(ids.MARKETPLACE_APPLICATION_PROFILE_WEBSITE)}
      />
      <BCText textStyle="title3">{t('socialNetworks.title')}</BCText>
      <BCText textStyle="body2">{t('socialNetworks.description')}</BCText>
      {networks.map(({ field, network }) => (
        <SocialInput
          key={field}
          socialNetwork={network}
          value={values[field]}
          onChangeText={(account) => change({ [field]: account })}
          testIdManual={ids[`MARKETPLACE_APPLICATION_PROFILE_${network}`]}
        />
      ))}
    </>
  );
}
