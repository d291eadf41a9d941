import { BCCheckbox } from '@brcv/brindlecove-shared-react';
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { Photo } from '@brcv/brindlecove-shared-react/Photo';
import { FlatList, StyleSheet, TouchableOpacity, useWindowDimensions, View } from 'react-native';
import { isVideo, stillPictureOf } from '../../../components/MediaViewer';
import { UploadSpinner } from '../../../components/UploadSpinner';
import { useT } from '../../../hooks/useT';
import { setTestId } from '../../../utils/testIds';
import { themeColors } from '../../../utils/themeColors';
import { ChecklistAndInventoryPhotosTestIDs as ids } from './testIds';
import type { ItemPhotos } from './useItemPhotos';

type PhotoStripProps = {
  photos: ItemPhotos;
  selectedImageIndex: number;
  setSelectedImageIndex: (index: number) => void;
  /** Whether the cleaner tried to delete without selecting anything. */
  noImageSelectedError: boolean;
};

export function PhotoStrip({ photos, selectedImageIndex, setSelectedImageIndex, noImageSelectedError }: PhotoStripProps) {
  const t = useT();
  const { width } = useWindowDimensions();
  const side = Math.min(Math.floor(width / 6) - 2, 80);
  return (
    <FlatList
      horizontal
      showsHorizontalScrollIndicator={false}
      data={photos.images}
      extraData={[photos.marked, selectedImageIndex, noImageSelectedError]}
      keyExtractor={({ id, uri }) => String(id ?? uri)}
      style={styles.strip}
      contentContainerStyle={styles.row}
      renderItem={({ item, index }) => (
        <TouchableOpacity
          {...setTestId(`${ids.PHOTO}-${index}`)}
          accessibilityRole="button"
          style={styles.tile}
          onPress={() => setSelectedImageIndex(index)}
        >
          <Photo
            uri={item.uri ?? stillPictureOf(item)}
            style={[styles.picture, { width: side, height: side }, index === selectedImageIndex && styles.current]}
          />
          {isVideo(item) && (
            <View style={styles.video}>
              <Icon name="video" size={25} color={themeColors.white} />
            </View>
          )}
          {item.uri && <UploadSpinner />}
          <View style={styles.mark}>
            <BCCheckbox
              small
              testID={`${ids.PHOTO}-${index}-mark`}
              aria-label={t('select')}
              value={photos.isMarked(item)}
              error={noImageSelectedError}
              markStyle={!photos.isMarked(item) && styles.unmarked}
              onPress={() => photos.toggle(item)}
            />
          </View>
        </TouchableOpacity>
      )}
    />
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0, marginLeft: 20 },
  row: { gap: 10, paddingRight: 20, paddingBottom: 14 },
  tile: { overflow: 'hidden', borderRadius: 8 },
  picture: { borderRadius: 8, backgroundColor: themeColors.greyDark },
  current: { borderWidth: 2, borderColor: themeColors.main },
  video: { position: 'absolute', bottom: 4, left: 4 },
  mark: { position: 'absolute', top: 4, right: 4 },
  unmarked: { backgroundColor: themeColors.white },
});
