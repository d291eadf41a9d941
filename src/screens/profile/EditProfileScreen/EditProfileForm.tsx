import { BCButton, BCText } from '@brcv/brindlecove-shared-react';
import { StepGuard } from '@brcv/brindlecove-shared-react/StepGuard';
import { useState } from 'react';
import { Controller, type UseFormReturn, useFieldArray, useWatch } from 'react-hook-form';
import { Keyboard } from 'react-native';
import { BoxInfo } from '../../../components/BoxInfo';
import { FormTextInput } from '../../../components/FormTextInput';
import { InfoText } from '../../../components/InfoText';
import { AddressAutocompleteModal } from '../../../components/modals/AddressAutocompleteModal';
import { SocialInput } from '../../../components/SocialInput';
import { VideoBioCard } from '../../../components/VideoBioCard';
import { useContractor } from '../../../hooks/useContractor';
import { useT } from '../../../hooks/useT';
import type { FoundAddress } from '../../../reducers/serviceAreaMKTApplication';
import { useAppSelector } from '../../../reducers/store';
import { editProfileTestIds as ids } from '../../../utils/editProfileTestIds';
import { setTestId } from '../../../utils/testIds';
import { themeColors } from '../../../utils/themeColors';
import { nextFieldProps } from './nextFieldProps';
import { PhotosOfMyWorkSection } from './PhotosOfMyWorkSection';
import { ProfilePicture } from './ProfilePicture';
import { ServiceArea } from './ServiceArea';
import { Subsection } from './Subsection';
import { type EditorValues, MAX_AREAS, newArea, unitOf } from './values';

type FormProps = { form: UseFormReturn<EditorValues> };
type EditProfileFormProps = FormProps & { setIsAnalyzing: (isAnalyzing: boolean) => void };

/** Form fields. Cleaners outside the marketplace don't have the fields that only hosts read. */
export function EditProfileForm({ form, setIsAnalyzing }: EditProfileFormProps) {
  const t = useT();
  const isMarketplaceCleaner = useAppSelector((state) => state.contractor.isMarketplaceCleaner);
  const videoBioEnabled = useAppSelector((state) => state.contractor.videoBioEnabled);
  return (
    <>
      {isMarketplaceCleaner && <ProfileChangesInfoBanner />}
      <PersonalInformation form={form} setIsAnalyzing={setIsAnalyzing} />
      {isMarketplaceCleaner && (
        <>
          <PhotosOfMyWorkSection />
          {videoBioEnabled && (
            <Subsection title={t('videoBio.profileSection.title')}>
              <VideoBio form={form} />
            </Subsection>
          )}
          <BusinessInformation form={form} />
        </>
      )}
      <ServiceAreas form={form} />
    </>
  );
}

const ProfileChangesInfoBanner = () => <BoxInfo bgColor={themeColors.midGrey} text={useT()('marketProfileChanges.greyBanner')} />;

function PersonalInformation({ form: { control, setFocus }, setIsAnalyzing }: EditProfileFormProps) {
  const t = useT();
  const isMarketplaceCleaner = useAppSelector((state) => state.contractor.isMarketplaceCleaner);
  return (
    <Subsection title={t('profile')}>
      <ProfilePicture control={control} setIsAnalyzing={setIsAnalyzing} />
      {isMarketplaceCleaner && (
        <>
          <InfoText text={t('marketProfileChanges.infoText.photoFormats')} />
          <InfoText text={t('marketProfileChanges.infoText.idName')} />
        </>
      )}
      <FormTextInput
        control={control}
        name="firstName"
        label={t('firstNameAsterisk')}
        {...nextFieldProps(() => setFocus('lastName'))}
        {...setTestId(ids.FIRST_NAME_INPUT)}
      />
      <FormTextInput
        control={control}
        name="lastName"
        label={t('lastNameAsterisk')}
        {...nextFieldProps(() => (isMarketplaceCleaner ? setFocus('bio') : Keyboard.dismiss()))}
        {...setTestId(ids.LAST_NAME_INPUT)}
      />
      {isMarketplaceCleaner && (
        <>
          <BCText textStyle="title4">{t('marketProfileChanges.aboutMe')}</BCText>
          <FormTextInput
            multiline
            control={control}
            name="bio"
            label={t('marketProfileChanges.bioAsterisk')}
            height={150}
            maxLength={1000}
            showCounter
            {...setTestId(ids.BIO_INPUT)}
          />
          <InfoText icon="face-smile" text={t('marketplaceApplicationSetup.profile.step1.bioInputSuccess')} />
        </>
      )}
    </Subsection>
  );
}

function VideoBio({ form: { control, setValue } }: FormProps) {
  const { removeVideoBio } = useContractor();
  const isApproved = useAppSelector((state) => state.contractor.videoBioStatus === 'APPROVED');
  const isRemovalRequested = useWatch({ control, name: 'deleteVideo' });

  const requestVideoRemoval = async () => {
    const isRemoved = await removeVideoBio();
    if (isRemoved && isApproved) setValue('deleteVideo', true, { shouldDirty: true });
    return isRemoved;
  };
  return (
    <VideoBioCard
      isOnEditProfileScreen
      isRemovalRequested={isRemovalRequested}
      requestVideoRemoval={requestVideoRemoval}
      baseTestID={ids.VIDEO_BIO}
    />
  );
}

const networks = [
  { name: 'facebook', network: 'FACEBOOK', next: 'instagram' },
  { name: 'instagram', network: 'INSTAGRAM', next: 'tiktok' },
  { name: 'tiktok', network: 'TIKTOK', next: 'twitter' },
  { name: 'twitter', network: 'TWITTER', next: undefined },
] as const;

function BusinessInformation({ form: { control, setFocus } }: FormProps) {
  const t = useT();
  return (
    <>
      <Subsection title={t('profileSettings.businessInformation')}>
        <FormTextInput
          control={control}
          name="businessName"
          label={t('marketProfileChanges.businessName')}
          {...nextFieldProps(() => setFocus('website'))}
          {...setTestId(ids.BUSINESS_NAME)}
        />
        <FormTextInput
          control={control}
          name="website"
          label={t('profileSettings.website')}
          autoCapitalize="none"
          {...nextFieldProps(() => setFocus('facebook'))}
          returnKeyType="go"
          {...setTestId(ids.WEBSITE)}
        />
      </Subsection>
      <Subsection title={t('socialNetworks.title')}>
        <BCText mb="2">{t('socialNetworks.description')}</BCText>
        {networks.map(({ name, network, next }) => (
          <Controller
            key={name}
            control={control}
            name={name}
            render={({ field }) => (
              <SocialInput
                socialNetwork={network}
                forwardRef={field.ref}
                value={field.value}
                onChangeText={field.onChange}
                onSubmitEditing={() => (next ? setFocus(next) : Keyboard.dismiss())}
                testIdManual={ids[`SOCIAL_NETWORK_${network}`]}
              />
            )}
          />
        ))}
      </Subsection>
    </>
  );
}

function ServiceAreas({ form: { control, getValues, setValue, setFocus } }: FormProps) {
  const t = useT();
  const contractor = useAppSelector((state) => state.contractor);
  const { isMarketplaceCleaner } = contractor;
  const { fields, append, remove } = useFieldArray({ control, name: 'serviceAreas', keyName: 'key' });
  /** Index of the service area whose address is being searched. */
  const [searched, setSearched] = useState<number | null>(null);

  const take = ({ address, city = '', state = '', country = '', zipCode = '', latitude, longitude }: FoundAddress) => {
    if (searched === null) return;
    const place = { streetAddress: address, city, state, country, zipCode, latitude: Number(latitude), longitude: Number(longitude) };
    const name = `serviceAreas.${searched}` as const;
    setValue(name, { ...getValues(name), ...place }, { shouldDirty: true, shouldValidate: true });
  };
  return (
    <Subsection title={isMarketplaceCleaner ? t('marketplaceApplicationSetup.serviceArea.title') : undefined}>
      {isMarketplaceCleaner && (
        <>
          <BCText>{t('marketplaceProfile.settings.ifMultipleLocations')}</BCText>
          <InfoText text={t('marketplaceProfile.settings.serviceArea.infoTip')} />
        </>
      )}
      <StepGuard step={fields.length}>
        {fields.map(({ key }, index) => (
          <ServiceArea
            key={key}
            control={control}
            setFocus={setFocus}
            index={index}
            unit={unitOf(contractor)}
            isMarketplaceCleaner={isMarketplaceCleaner}
            search={() => setSearched(index)}
            remove={fields.length > 1 ? () => remove(index) : undefined}
          />
        ))}
      </StepGuard>
      {isMarketplaceCleaner && fields.length < MAX_AREAS && (
        <BCButton
          outlined
          thin
          mt="3"
          onPress={() => append(newArea(unitOf(contractor)), { shouldFocus: false })}
          {...setTestId(ids.ADD_LOCATION_BUTTON)}
        >
          {t('marketplaceProfile.settings.addLocationButton')}
        </BCButton>
      )}
      <AddressAutocompleteModal show={searched !== null} close={() => setSearched(null)} setDetails={take} />
    </Subsection>
  );
}
