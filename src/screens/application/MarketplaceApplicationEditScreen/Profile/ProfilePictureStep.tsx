import { BCText } from '@brcv/brindlecove-shared-react';
import { useEffect, useEffectEvent, useState } from 'react';
import { useWatch } from 'react-hook-form';
import { StyleSheet, TouchableOpacity, useWindowDimensions, View } from 'react-native';
import { ImageErrors } from '../../../../components/ImageErrors';
import { RulesToGetPhotoApprovedModal, VARIANTS } from '../../../../components/modals/RulesToGetPhotoApprovedModal';
import { PhotoUpload } from '../../../../components/PhotoUpload';
import { Picture } from '../../../../components/Picture';
import { usePictureAnalysis } from '../../../../hooks/usePictureAnalysis';
import { useT } from '../../../../hooks/useT';
import { emptyPortrait } from '../../../../images/emptyPortrait';
import { ProfileIds as ids, setTestId } from '../../../../utils/testIds';
import { themeColors } from '../../../../utils/themeColors';
import { ErrorText } from './ErrorText';
import { ExplainedText } from './ExplainedText';
import { PictureTile } from './PictureTile';
import type { ProfileStepProps } from './step';

/** Warnings about the picture don't prevent the cleaner from using it. */
export function ProfilePictureStep({ control, choosePicture, hasTried, setIsAnalyzing }: ProfileStepProps) {
  const t = useT();
  const text = (key: string) => t(`marketplaceApplicationSetup.profile.step1.${key}`);
  const { width } = useWindowDimensions();
  const [isReadingRules, setIsReadingRules] = useState(false);
  const { imageWarnings, analyzeImage } = usePictureAnalysis(setIsAnalyzing);
  const uri = useWatch({ control, name: 'profilePicturePhoto' });

  const analyze = useEffectEvent(analyzeImage);
  useEffect(() => {
    if (uri) analyze(uri);
  }, [uri]);

  const size = Math.round(width / 3);
  return (
    <>
      <BCText textStyle="title3">{text('titleInsidePage')}</BCText>
      <BCText>{text('subtitleInsidePage')}</BCText>
      <View {...setTestId(ids.MARKETPLACE_APPLICATION_PROFILE_MODAL_PICTURE_STEP_ADD_PHOTO, false)}>
        <PhotoUpload selectorParams={{ maxAmountOfPictures: 1 }} onAddImage={(image) => choosePicture('profilePicturePhoto', image.uri)}>
          {(open) =>
            uri ? (
              <PictureTile
                uri={uri}
                icon="user-pen"
                testId={ids.MARKETPLACE_APPLICATION_PROFILE_PICTURE_STEP_WITH_PHOTO_ACTION}
                style={[{ width: size, height: size }, imageWarnings.length > 0 && styles.doubtful]}
                edit={open}
              />
            ) : (
              <FirstPicture open={open} />
            )
          }
        </PhotoUpload>
      </View>
      <ImageErrors imageWarnings={imageWarnings} />
      {hasTried && !uri && <ErrorText text={text('errorImage')} />}
      <ExplainedText
        text={text('rulesToGetPhotoApproved1')}
        link={text('rulesToGetPhotoApproved2')}
        explain={() => setIsReadingRules(true)}
      />
      <RulesToGetPhotoApprovedModal variant={VARIANTS.INFORMATIONAL} show={isReadingRules} close={() => setIsReadingRules(false)} />
    </>
  );
}

/** Opens the photo rules, which the cleaner has to accept before adding the first picture. */
function FirstPicture({ open }: { open: () => void }) {
  const t = useT();
  const [isAgreeing, setIsAgreeing] = useState(false);
  return (
    <>
      <TouchableOpacity
        accessibilityRole="button"
        style={styles.add}
        onPress={() => setIsAgreeing(true)}
        {...setTestId(ids.MARKETPLACE_APPLICATION_PROFILE_PICTURE_STEP_NO_PHOTO_ACTION)}
      >
        <Picture source={emptyPortrait} style={styles.portrait} />
        <BCText textStyle="headline1" style={styles.addText}>
          {`+ ${t('marketplaceApplicationSetup.profile.step1.addPhoto')}`}
        </BCText>
      </TouchableOpacity>
      <RulesToGetPhotoApprovedModal show={isAgreeing} close={() => setIsAgreeing(false)} handleOnModalHide={open} />
    </>
  );
}

const styles = StyleSheet.create({
  doubtful: { borderWidth: 2, borderColor: themeColors.warning },
  add: { alignSelf: 'center', alignItems: 'center', gap: 8, padding: 8 },
  portrait: { width: 120, height: 120 },
  addText: { color: themeColors.main },
});
