/*
 * Asks for pictures of both sides of an ID. A side without a picture is a box with a drawing, a
 * side with one is a tile, and pressing either opens the same picker. The picked uri goes to
 * choosePicture, which stores it in the form and notes that it was newly chosen; useWatch then
 * brings it back and the tile replaces the box. Uploading waits until the user goes on to the next
 * step.
 */
import { BCText } from '@brcv/brindlecove-shared-react';
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { useState } from 'react';
import { useWatch } from 'react-hook-form';
import { StyleSheet, TouchableOpacity, useWindowDimensions, View } from 'react-native';
import { WhyWeNeedYourIDModal } from '../../../../components/modals/WhyWeNeedYourIDModal';
import { PhotoUpload } from '../../../../components/PhotoUpload';
import { Picture } from '../../../../components/Picture';
import { useT } from '../../../../hooks/useT';
import { documentBack, documentFront } from '../../../../images/document';
import { ProfileIds as ids, setTestId } from '../../../../utils/testIds';
import { themeColors } from '../../../../utils/themeColors';
import { ErrorText } from './ErrorText';
import { ExplainedText } from './ExplainedText';
import { PictureTile } from './PictureTile';
import type { ProfileStepProps } from './step';

/**
 * The field serves as form value, picture type and React key at once, while label ends a
 * translation key: front is read from photoID.front.
 */
const sides = [
  { field: 'frontId', label: 'front', drawing: documentFront },
  { field: 'backId', label: 'back', drawing: documentBack },
] as const;

export function DocumentStep({ control, choosePicture, hasTried }: ProfileStepProps) {
  const t = useT();
  const text = (key: string) => t(`marketplaceApplicationSetup.profile.${key}`);
  // The tile is sized from the window and follows its rotation. At 390 by 844 it becomes 289 wide
  // (0.74 * 390 = 288.6, rounded) and 211 high.
  const { width, height } = useWindowDimensions();
  // Watched instead of read once, because a newly chosen picture has to re-render this step.
  const { frontId, backId } = useWatch({ control });
  const uris = { frontId, backId };
  const [isExplained, setIsExplained] = useState(false);
  return (
    <>
      <BCText textStyle="title3">{text('step2.photoID')}</BCText>
      <BCText>{text('step2.pleaseUploadAnID')}</BCText>
      <ExplainedText
        text={text('step2.rulesToGetPhotoApproved1')}
        link={text('step2.rulesToGetPhotoApproved2')}
        explain={() => setIsExplained(true)}
      />
      {sides.map(({ field, label, drawing }) => {
        // Box and tile of a side share this id, so a test finds its button in either state; the
        // field at the end keeps the two sides apart.
        const testId = `${ids.MARKETPLACE_APPLICATION_PHOTO_ID_UPLOAD_FRONT_BACK_ID_RELATION}-${field}`;
        const uri = uris[field];
        // Missing sides are marked only after Next was refused here, and the mark disappears as
        // soon as a picture is chosen.
        const isMissing = hasTried && !uri;
        return (
          <View key={field} style={styles.side}>
            <PhotoUpload selectorParams={{ maxAmountOfPictures: 1 }} onAddImage={(image) => choosePicture(field, image.uri)}>
              {(open) =>
                uri ? (
                  <PictureTile
                    uri={uri}
                    icon="pencil"
                    testId={testId}
                    style={{ width: Math.round(width * 0.74), height: Math.round(height / 4) }}
                    edit={open}
                  />
                ) : (
                  <TouchableOpacity
                    accessibilityRole="button"
                    style={[styles.box, isMissing && styles.missing]}
                    onPress={open}
                    {...setTestId(testId)}
                  >
                    <Picture source={drawing} style={styles.drawing} />
                    <BCText textStyle="headline1" style={styles.label}>
                      {text(`photoID.${label}`)}
                    </BCText>
                    <View style={styles.plus}>
                      <Icon name="plus" size={16} color={themeColors.main} />
                    </View>
                  </TouchableOpacity>
                )
              }
            </PhotoUpload>
            {isMissing && <ErrorText text={text('step1.errorImageID')} />}
          </View>
        );
      })}
      <WhyWeNeedYourIDModal show={isExplained} close={setIsExplained} />
    </>
  );
}

/**
 * The border of the box has the color of its background, so it can't be seen until missing,
 * applied after box, turns it red. As its width stays at 2, the layout doesn't jump.
 */
const styles = StyleSheet.create({
  side: { gap: 8, paddingBottom: 12 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderWidth: 2,
    borderRadius: 8,
    borderColor: themeColors.main,
    backgroundColor: themeColors.main,
  },
  missing: { borderColor: themeColors.redError },
  drawing: { width: 82, height: 54 },
  label: { flex: 1, color: themeColors.white },
  plus: { width: 32, height: 32, alignItems: 'center', justifyContent: 'center', borderRadius: 16, backgroundColor: themeColors.white },
});
