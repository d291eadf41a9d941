import { BCText } from '@brcv/brindlecove-shared-react';
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useRouteParams } from '../../hooks/useRouteParams';
import { useT } from '../../hooks/useT';
import { ownFiles } from '../../platform/ownFiles';
import { useAppSelector } from '../../reducers/store';
import type { ProblemDraft } from '../../services/problems';
import type { PreparedImage } from '../../utils/media/processImage';
import { themeColors } from '../../utils/themeColors';
import { PhotoStrip } from '../PhotoStrip';
import { PhotoUpload } from '../PhotoUpload';
import { photosOf, withoutPhoto, withPhotos } from './draft';

type ProblemPhotosProps = Pick<ProblemDraft, 'tags' | 'images'> & {
  change: (update: (draft: ProblemDraft) => ProblemDraft) => void;
};

export function ProblemPhotos({ tags, images, change }: ProblemPhotosProps) {
  const t = useT();
  const { key } = useRoute();
  const navigation = useNavigation();
  const contractorId = useAppSelector((state) => state.contractor.id);
  const photos = photosOf(tags, images);
  const isEmpty = photos.length === 0;
  const add = (added: readonly PreparedImage[]) => {
    const kept = added.map((photo) => ({ ...photo, uri: ownFiles.ofForms(contractorId).keep(photo.uri) }));
    change((draft) => withPhotos(draft, kept));
  };

  // The image selector returns the photos as a route parameter. If it stayed, the next form would add them again.
  const { imagesSelected } = useRouteParams<'ProjectProblemCreationScreen' | 'ProjectProblemDetailsScreen'>();
  const addSelected = useEffectEvent(() => {
    if (!imagesSelected) return;
    navigation.setParams({ imagesSelected: undefined });
    add(imagesSelected);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: has to run once for each selection
  useEffect(() => addSelected(), [imagesSelected]);

  return (
    <View accessible={false} style={styles.box}>
      <PhotoStrip photos={photos} onRemove={({ place }) => change((draft) => withoutPhoto(draft, place))} />
      <PhotoUpload routeKey={key} onAddImage={(photo) => add([photo])}>
        {(showActionSheet) => (
          <TouchableOpacity accessibilityRole="button" style={[styles.upload, !isEmpty && styles.inOneLine]} onPress={showActionSheet}>
            <Icon name="plus" size={isEmpty ? 32 : 18} color={themeColors.main} />
            <BCText style={styles.text}>{t(`problems.${isEmpty ? 'tapToUploadImagesOptional' : 'tapToUploadMoreImages'}`)}</BCText>
          </TouchableOpacity>
        )}
      </PhotoUpload>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    gap: 8,
    marginTop: 10,
    padding: 8,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: 5,
    borderColor: themeColors.main,
  },
  upload: { alignItems: 'center', justifyContent: 'center', gap: 8, minHeight: 44, paddingVertical: 8 },
  inOneLine: { flexDirection: 'row' },
  text: { flexShrink: 1, textAlign: 'center', color: '#707070', fontSize: 16 },
});
