import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { Photo } from '@brcv/brindlecove-shared-react/Photo';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { Media } from '../../../../services/job';
import { themeColors } from '../../../../utils/themeColors';
import { isVideo, stillPictureOf } from '../../../MediaViewer';
import { UploadSpinner } from '../../../UploadSpinner';

export function useThumbnailSize() {
  const { width } = useWindowDimensions();
  const side = Math.min(Math.floor(width / 6) - 10, 60);
  return { width: side, height: side };
}

export const MediaThumbnail = ({ media }: { media: Media }) => (
  <View style={[styles.frame, useThumbnailSize()]}>
    <Photo uri={media.uri ?? stillPictureOf(media)} style={styles.picture} />
    {isVideo(media) && (
      <View style={styles.video}>
        <Icon name="video" size={16} color={themeColors.white} />
      </View>
    )}
    {media.uri && <UploadSpinner />}
  </View>
);

const styles = StyleSheet.create({
  frame: { overflow: 'hidden', borderRadius: 4, backgroundColor: themeColors.black },
  picture: { width: '100%', height: '100%' },
  video: { position: 'absolute', bottom: 4, left: 4 },
});
