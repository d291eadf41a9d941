import { BCLink, BCText } from '@brcv/brindlecove-shared-react';
import { useEffect, useRef, useState } from 'react';
import { FlatList, Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Loader } from '../../../components/Loader';
import { MediaFrame } from '../../../components/MediaFrame';
import { isVideo, type Media, stillPictureOf } from '../../../components/MediaViewer';
import { VideoPlayer } from '../../../components/VideoPlayer';
import { usePictureWidth } from '../../../hooks/usePictureWidth';
import { useT } from '../../../hooks/useT';
import { setTestId } from '../../../utils/testIds';
import { themeColors } from '../../../utils/themeColors';
import { debounce } from '../../../utils/timing';

type ChecklistPhotosCarouselProps = {
  images: readonly Media[];
  selectedImageIndex: number;
  setSelectedImageIndex: (index: number) => void;
  /** Text with the number of selected photos. */
  counter: string;
  counterColor: string;
  selectAllImages: () => void;
};

export function ChecklistPhotosCarousel({ images, selectedImageIndex, setSelectedImageIndex, ...props }: ChecklistPhotosCarouselProps) {
  const t = useT();
  const { fontScale } = useWindowDimensions();
  const side = usePictureWidth() - 20;
  const list = useRef<FlatList<Media>>(null);

  useEffect(() => {
    list.current?.scrollToOffset({ offset: selectedImageIndex * side });
  }, [selectedImageIndex, side]);

  // Debounced, because not every browser reports the end of a swipe.
  const [followSwipe] = useState(() => debounce((show: () => void) => show(), 120));

  return (
    <View>
      <MediaFrame
        index={selectedImageIndex}
        count={images.length}
        setIndex={setSelectedImageIndex}
        testId="checklist-photos"
        style={[styles.frame, { width: side, height: side }]}
      >
        <FlatList
          ref={list}
          horizontal
          pagingEnabled
          bounces={false}
          decelerationRate="fast"
          showsHorizontalScrollIndicator={false}
          data={images}
          extraData={selectedImageIndex}
          keyExtractor={({ id, uri }) => String(id ?? uri)}
          initialScrollIndex={selectedImageIndex}
          // A cheap phone can't hold many large photos in memory.
          initialNumToRender={1}
          windowSize={3}
          getItemLayout={(_, index) => ({ length: side, offset: index * side, index })}
          onScroll={({ nativeEvent: { contentOffset } }) => {
            const index = Math.round(contentOffset.x / side);
            followSwipe(() => index !== selectedImageIndex && setSelectedImageIndex(index));
          }}
          renderItem={({ item, index }) => (
            <View style={{ width: side, height: side }}>
              <Page media={item} isCurrent={index === selectedImageIndex} />
            </View>
          )}
        />
      </MediaFrame>
      {/* Large text needs two lines. With `flexWrap`, the photos below would move when the counter gets narrower or wider. */}
      <View style={[styles.row, fontScale > 1 && styles.column]}>
        <BCText {...setTestId('checklist-photos-counter')} textAlign="center" color={props.counterColor}>
          {props.counter}
        </BCText>
        <BCLink {...setTestId('checklist-photos-select-all')} onPress={props.selectAllImages}>
          {t('selectAllCapitalized')}
        </BCLink>
      </View>
    </View>
  );
}

/** Only the current video gets a player. The others show a still image. */
const Page = ({ media, isCurrent }: { media: Media; isCurrent: boolean }) =>
  isCurrent && isVideo(media) && media.url ? (
    <VideoPlayer uri={media.url} />
  ) : (
    <>
      <Image source={{ uri: media.uri ?? stillPictureOf(media) }} resizeMode="contain" style={styles.picture} />
      {media.uri && <Loader backgroundColor="#FFFFFF80" style={StyleSheet.absoluteFill} />}
    </>
  );

const styles = StyleSheet.create({
  frame: { alignSelf: 'center', marginTop: 10, overflow: 'hidden', borderRadius: 4, backgroundColor: themeColors.screen },
  picture: { width: '100%', height: '100%' },
  row: { flexDirection: 'row', justifyContent: 'space-evenly', paddingVertical: 14 },
  column: { flexDirection: 'column', alignItems: 'center' },
});
