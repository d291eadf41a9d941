import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { Photo } from '@brcv/brindlecove-shared-react/Photo';
import { useEffect, useRef } from 'react';
import { FlatList, StyleSheet, TouchableOpacity, View } from 'react-native';
import { setTestId } from '../../utils/testIds';
import { themeColors } from '../../utils/themeColors';
import { isVideo, type Media, stillPictureOf } from './media';

export const MINIATURE_SIZE = 60;
const GAP = 10;
const STEP = MINIATURE_SIZE + GAP;
const SCROLL_DELAY = 500;

type StripProps = { imagesAndVideos: readonly Media[]; selectedIndex: number; setSelectedIndex: (index: number) => void };

/** Thumbnails for switching between the photos and videos. */
export function Strip({ imagesAndVideos, selectedIndex, setSelectedIndex }: StripProps) {
  const list = useRef<FlatList<Media>>(null);

  useEffect(() => {
    if (selectedIndex === 0) return;
    const timer = setTimeout(() => list.current?.scrollToOffset({ offset: selectedIndex * STEP }), SCROLL_DELAY);
    return () => clearTimeout(timer);
  }, [selectedIndex]);

  return (
    <FlatList
      ref={list}
      horizontal
      showsHorizontalScrollIndicator={false}
      data={imagesAndVideos}
      extraData={selectedIndex}
      keyExtractor={({ url, uri }, index) => url ?? uri ?? String(index)}
      getItemLayout={(_, index) => ({ length: STEP, offset: GAP + index * STEP, index })}
      style={styles.strip}
      contentContainerStyle={styles.row}
      renderItem={({ item, index }) => (
        <TouchableOpacity
          {...setTestId(`media-viewer-miniature-${index}`)}
          accessibilityRole="button"
          style={[styles.frame, index === selectedIndex && styles.selected]}
          onPress={() => setSelectedIndex(index)}
        >
          <Photo uri={stillPictureOf(item)} style={styles.picture} />
          {isVideo(item) && (
            <View style={styles.video}>
              <Icon name="video" size={25} color={themeColors.white} />
            </View>
          )}
        </TouchableOpacity>
      )}
    />
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0, maxWidth: '100%' },
  row: { padding: GAP, gap: GAP },
  frame: {
    width: MINIATURE_SIZE,
    height: MINIATURE_SIZE,
    overflow: 'hidden',
    borderRadius: 4,
    borderColor: themeColors.secondary,
    backgroundColor: themeColors.greyDark,
  },
  selected: { borderWidth: 2 },
  picture: { width: '100%', height: '100%' },
  video: { position: 'absolute', bottom: 2, left: 4 },
});
