import { BCButton, BCText } from '@brcv/brindlecove-shared-react';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { InfoText } from '../../../components/InfoText';
import { LoadFailed } from '../../../components/LoadFailed';
import { GenericModal } from '../../../components/modals/GenericModal';
import { PhotosOfMyWorkGuidelinesModal } from '../../../components/modals/PhotosOfMyWorkGuidelinesModal';
import { ParsedText } from '../../../components/ParsedText';
import { PhotoUpload } from '../../../components/PhotoUpload';
import { WorkPhotos } from '../../../components/WorkPhotos';
import { useT } from '../../../hooks/useT';
import type { WorkPhoto } from '../../../services/contractor';
import { editProfileTestIds as ids } from '../../../utils/editProfileTestIds';
import { navigate } from '../../../utils/navigation';
import { setTestId } from '../../../utils/testIds';
import { themeColors } from '../../../utils/themeColors';
import { MAX_WORK_PHOTOS, WORK_PHOTOS_STATUSES } from '../../../utils/workPhotos';
import { Subsection } from './Subsection';
import { usePhotosOfMyWork } from './usePhotosOfMyWork';

/** Photos of the cleaner's work. New ones are uploaded when the cleaner saves the profile, and then reviewed. */
export function PhotosOfMyWorkSection() {
  const t = useT();
  const text = (key: string) => t(`cleanerPortfolioSection.${key}`);
  const { approved, pending, errors, reload, addPhoto, removePhoto, ...guidelines } = usePhotosOfMyWork();
  const [selected, setSelected] = useState<WorkPhoto>();
  const isFull = approved.length + pending.length >= MAX_WORK_PHOTOS;

  return (
    <Subsection>
      <BCText textStyle="title4" mb="2" {...setTestId(ids.PHOTOS_OF_MY_WORK)}>
        {text('title')}
      </BCText>
      <ParsedText
        linkColor={themeColors.main}
        customLinkPress={{ link: guidelines.openGuidelines }}
        testId={ids.BUTTON_OPEN_GUIDELINES_MODAL}
      >
        {text('description')}
      </ParsedText>
      <BCButton
        thin
        mt="3"
        disabled={isFull}
        onPress={() => guidelines.afterAgreement(() => navigate('UploadBeforeAfterPhotosScreen'))}
        {...setTestId(ids.BEFORE_AFTER_PHOTOS_BUTTON)}
      >
        {t('buttons.beforeAfterPhotos')}
      </BCButton>
      <PhotoUpload selectorParams={{ maxAmountOfPictures: 1 }} onAddImage={({ uri }) => addPhoto({ photoUrl: uri })}>
        {(open) => (
          <BCButton
            thin
            mt="2"
            disabled={isFull}
            onPress={() => guidelines.afterAgreement(open)}
            {...setTestId(ids.ADD_SINGLE_PHOTOS_BUTTON)}
          >
            {t('buttons.addSinglePhotos')}
          </BCButton>
        )}
      </PhotoUpload>
      {errors.isTooHeavy && <InfoText mt="2" icon="circle-xmark" generalColor={themeColors.red} text={t('errors.aboveMaxSize')} />}
      {errors.isTooSmall && <InfoText mt="2" icon="circle-xmark" generalColor={themeColors.red} text={t('errors.belowMinWidth')} />}

      {reload && <LoadFailed reload={reload} />}
      {approved.length > 0 && (
        <View style={styles.list}>
          <BCText textStyle="headline1">{text('approvedPhotos.title')}</BCText>
          <InfoText text={text('approvedPhotos.infoText')} />
          <WorkPhotos approvedPhotos photosList={approved} handleIconPress={setSelected} baseTestID={ids.PHOTOS_OF_MY_WORK} />
          {isFull && pending.length === 0 && <BCText color="main">{text('approvedPhotos.deleteForMore')}</BCText>}
        </View>
      )}
      {pending.length > 0 && (
        <View style={styles.list}>
          <BCText textStyle="headline1">{text('pendingReview.title')}</BCText>
          <InfoText text={text('pendingReview.infoText')} />
          <WorkPhotos photosList={pending} handleIconPress={setSelected} />
          {isFull && <BCText color="main">{text('pendingReview.uploadLimit')}</BCText>}
        </View>
      )}
      <PhotosOfMyWorkGuidelinesModal
        isVisible={guidelines.isReadingGuidelines}
        closeModal={guidelines.closeGuidelines}
        onAgree={guidelines.goOn}
      />
      <RemovalQuestion photo={selected} close={() => setSelected(undefined)} remove={removePhoto} />
    </Subsection>
  );
}

type RemovalQuestionProps = { photo?: WorkPhoto; close: () => void; remove: (photo: WorkPhoto) => void };

function RemovalQuestion({ photo, close, remove }: RemovalQuestionProps) {
  const t = useT();
  const texts = photo?.statusId === WORK_PHOTOS_STATUSES.APPROVED ? 'removePhotoConfirmation' : 'removePhotoModal';
  const confirm = () => {
    if (photo) remove(photo);
    close();
  };
  return (
    <GenericModal
      show={photo !== undefined}
      close={close}
      title={t(`${texts}.title`)}
      description={t(`${texts}.description`)}
      buttons={[
        { label: t('cancel'), action: close, textProps: { color: 'gray' } },
        { label: t('buttons.yesRemoveIt'), action: confirm, textProps: { color: 'red' } },
      ]}
    />
  );
}

const styles = StyleSheet.create({ list: { gap: 8, marginTop: 16 } });
