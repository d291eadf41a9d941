/*
 * Shows the contractor's approved work photos and a button that leads to the profile editor,
 * labelled according to the number of approved photos.
 */
import { BCButton, BCText } from '@brcv/brindlecove-shared-react';
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { WorkPhotos } from '../../../components/WorkPhotos';
import { useT } from '../../../hooks/useT';
import { useAppSelector } from '../../../reducers/store';
import { navigate } from '../../../utils/navigation';
import { themeColors } from '../../../utils/themeColors';
import { MAX_WORK_PHOTOS, WORK_PHOTOS_STATUSES } from '../../../utils/workPhotos';
import { ContentCard } from './ContentCard';

export function PhotosOfMyWorkCard() {
  const t = useT();
  const photos = useAppSelector((state) => state.contractor.photosOfMyWork);
  // Photos with another status are neither shown nor counted. If the maximum were 10, then 9
  // approved and 3 other photos would still give the label for adding, and 10 approved ones the
  // label for editing.
  const approved = photos.filter(({ statusId }) => statusId === WORK_PHOTOS_STATUSES.APPROVED);
  return (
    <ContentCard
      title={t('cleanerPortfolioSection.title')}
      titleIcon={<Icon name="camera-regular" size={20} color={themeColors.midGrey} />}
      mt="3"
    >
      <BCText mb="2">{t('cleanerPortfolioSection.descriptionShort')}</BCText>
      {approved.length > 0 && <WorkPhotos photosList={approved} />}
      <BCButton thin fullwidth mt="3" onPress={() => navigate('EditProfileScreen')}>
        {t(approved.length < MAX_WORK_PHOTOS ? 'buttons.addPhotos' : 'buttons.editPhotos')}
      </BCButton>
    </ContentCard>
  );
}
