import { BCText, BCTextInput } from '@brcv/brindlecove-shared-react';
import type { GlyphName } from '@brcv/brindlecove-shared-react/Icon';
import { useState } from 'react';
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

const grades: Record<ReturnType<typeof gradeOf>, { text: string; icon: GlyphName; color?: string }> = {
  bad: { text: 'bioInputError', icon: 'circle-xmark', color: themeColors.redError },
  good: { text: 'bioInputSuccess', icon: 'face-smile' },
  great: { text: 'bioInputSuccessGreat', icon: 'trophy', color: themeColors.success },
};

/** The cleaner in their own words, graded while they write. */
export function BioStep({ values: { bioDescription: bio }, change, hasTried }: ProfileStepProps) {
  const t = useT();
  const text = (key: string) => t(`marketplaceApplicationSetup.profile.step1.${key}`);
  const [isReadingRules, setIsReadingRules] = useState(false);
  const grade = grades[gradeOf(bio)];
  return (
    <>
      <BCText textStyle="title3">{text('title2InsidePage')}</BCText>
      <BoxInfo
        bgColor={themeColors.explanation}
        renderText={() => (
          <ParsedText textStyle="body2" color="white" style={{ color: themeColors.white }}>
            {text('bioInputDescription')}
          </ParsedText>
        )}
      />
      <BCTextInput
        doNotRenderLabel
        multiline
        height={120}
        maxLength={1000}
        showCounter
        accessibilityLabel={text('title2InsidePage')}
        placeholder={t('marketplaceApplicationSetup.bioFieldPlaceholder')}
        value={bio}
        onChangeText={(typed) => change({ bioDescription: cleanBio(typed) })}
        {...setTestId(ids.MARKETPLACE_APPLICATION_BIO_INPUT)}
      />
      {(bio !== '' || hasTried) && (
        <View {...setTestId(ids.MARKETPLACE_APPLICATION_BIO_TEXT_VALIDATION, false)}>
          <InfoText text={text(grade.text)} icon={grade.icon} generalColor={grade.color} />
        </View>
      )}
      <ExplainedText link={text('howToGetGreatBio')} explain={() => setIsReadingRules(true)} />
      <RulesToCreateGreatBioModal show={isReadingRules} close={setIsReadingRules} />
    </>
  );
}
