/*
 * Shows the bio page of the profile: an explanation box, the text input with a message below it,
 * and a link that opens a modal with writing rules. The bio lives in the form behind control,
 * under bioDescription; the only state kept here is whether the modal is open. Typed text passes
 * through cleanBio into the form, and the stored value then picks the message through gradeOf.
 */
import { BCText, BCTextInput } from '@brcv/brindlecove-shared-react';
import type { GlyphName } from '@brcv/brindlecove-shared-react/Icon';
import { useState } from 'react';
import { useController } from 'react-hook-form';
import { View } from 'react-native';
import { BoxInfo } from '../../../../components/BoxInfo';
import { InfoText } from '../../../../components/InfoText';
import { RulesToCreateGreatBioModal } from '../../../../components/modals/RulesToCreateGreatBioModal';
import { ParsedText } from '../../../../components/ParsedText';
import { useT } from '../../../../hooks/useT';
import { ProfileIds as ids, setTestId } from '../../../../utils/testIds';
import { themeColors } from '../../../../utils/themeColors';
import { ExplainedText } from './ExplainedText';
import type { ProfileStepProps } from './step';
import { cleanBio, gradeOf } from './values';

const texts = 'marketplaceApplicationSetup.profile.step1';

export function BioStep({ control, hasTried }: ProfileStepProps) {
  const t = useT();
  const [isReadingRules, setIsReadingRules] = useState(false);
  return (
    <>
      <BCText textStyle="title3">{t(`${texts}.title2InsidePage`)}</BCText>
      <BoxInfo
        bgColor={themeColors.explanation}
        renderText={() => (
          <ParsedText textStyle="body2" style={{ color: themeColors.white }}>
            {t(`${texts}.bioInputDescription`)}
          </ParsedText>
        )}
      />
      <BioField control={control} hasTried={hasTried} />
      <ExplainedText link={t(`${texts}.howToGetGreatBio`)} explain={() => setIsReadingRules(true)} />
      <RulesToCreateGreatBioModal show={isReadingRules} close={setIsReadingRules} />
    </>
  );
}

/**
 * Keyed by what gradeOf returns, so a grade added there fails type checking until it gets a text
 * and an icon here. Each text is the last part of a translation key below texts. The good grade
 * sets no color and leaves that to InfoText.
 */
const grades: Record<ReturnType<typeof gradeOf>, { text: string; icon: GlyphName; color?: string }> = {
  bad: { text: 'bioInputError', icon: 'circle-xmark', color: themeColors.redError },
  good: { text: 'bioInputSuccess', icon: 'face-smile' },
  great: { text: 'bioInputSuccessGreat', icon: 'trophy', color: themeColors.success },
};

/** A separate component, so that typing doesn't re-render the whole step. */
function BioField({ control, hasTried }: Pick<ProfileStepProps, 'control' | 'hasTried'>) {
  const t = useT();
  const { value: bio, onChange } = useController({ control, name: 'bioDescription' }).field;
  // An empty bio is graded too, but its message stays hidden until Next was refused on this step,
  // so a new user isn't greeted with an error.
  const { text, icon, color } = grades[gradeOf(bio)];
  return (
    <>
      <BCTextInput
        doNotRenderLabel
        multiline
        height={120}
        maxLength={1000}
        showCounter
        placeholder={t('marketplaceApplicationSetup.bioFieldPlaceholder')}
        value={bio}
        onChangeText={(typed) => onChange(cleanBio(typed))}
        {...setTestId(ids.MARKETPLACE_APPLICATION_BIO_INPUT)}
      />
      {(bio !== '' || hasTried) && (
        <View {...setTestId(ids.MARKETPLACE_APPLICATION_BIO_TEXT_VALIDATION, false)}>
          <InfoText text={t(`${texts}.${text}`)} icon={icon} generalColor={color} />
        </View>
      )}
    </>
  );
}
