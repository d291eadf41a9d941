import { BCCard, BCLink, BCText } from '@brcv/brindlecove-shared-react';
import { type GlyphName, Icon } from '@brcv/brindlecove-shared-react/Icon';
import { useEffect, useRef, useState } from 'react';
import { FlatList, Image, StyleSheet, TouchableOpacity, useWindowDimensions, View } from 'react-native';
import { Loader } from '../../../components/Loader';
import { isVideo, type Media, stillPictureOf } from '../../../components/MediaViewer';
import { VideoPlayer } from '../../../components/VideoPlayer';
import { useT } from '../../../hooks/useT';
import { setTestId } from '../../../utils/testIds';
import { themeColors } from '../../../utils/themeColors';
import { debounce } from '../../../utils/timing';

type ChecklistPhotosCarouselProps = {
  images: readonly Media[];
  selectedImageIndex: number;
  setSelectedImageIndex: (index: number) => void;
  /** How many are marked, as a text and in its colour. */
  counter: string;
  counterColor: string;
  selectAllImages: () => void;
};

/** One photo or video, large; the others lie beside it. */
export function ChecklistPhotosCarousel({ images, selectedImageIndex, setSelectedImageIndex, ...counter }: ChecklistPhotosCarouselProps) {
  const t = useT();
  const side = useWindowDimensions().width - 20;
  const list = useRef<FlatList<Media>>(null);

  useEffect(() => {
    list.current?.scrollToOffset({ offset: selectedImageIndex * side });
  }, [selectedImageIndex, side]);

  // Not every browser tells when a swipe has come to rest.
  const [followSwipe] = useState(() => debounce((show: () => void) => show(), 120));

  return (
    <View>
      <BCCard bg="screen" style={[styles.card, { width: side, height: side }]}>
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
        {selectedImageIndex > 0 && (
          <StepButton icon="chevron-left" side="left" onPress={() => setSelectedImageIndex(selectedImageIndex - 1)} />
        )}
        {selectedImageIndex < images.length - 1 && (
          <StepButton icon="chevron-right" side="right" onPress={() => setSelectedImageIndex(selectedImageIndex + 1)} />
        )}
      </BCCard>
      <View style={styles.row}>
        <BCText {...setTestId('checklist-photos-counter')} textAlign="center" color={counter.counterColor}>
          {counter.counter}
        </BCText>
        <BCLink {...setTestId('checklist-photos-select-all')} onPress={counter.selectAllImages}>
          {t('selectAllCapitalized')}
        </BCLink>
      </View>
    </View>
  );
}

/** Only the video in front plays. */
const Page = ({ media, isCurrent }: { media: Media; isCurrent: boolean }) =>
  isCurrent && isVideo(media) && media.url ? (
    <VideoPlayer uri={media.url} />
  ) : (
    <>
      <Image source={{ uri: media.uri ?? stillPictureOf(media) }} resizeMode="contain" style={styles.picture} />
      {media.uri && <Loader backgroundColor="#FFFFFF80" style={StyleSheet.absoluteFill} />}
    </>
  );

const StepButton = ({ icon, side, onPress }: { icon: GlyphName; side: 'left' | 'right'; onPress: () => void }) => (
  <TouchableOpacity {...setTestId(`checklist-photos-${side}`)} role="button" style={[styles.step, { [side]: 8 }]} onPress={onPress}>
    <Icon name={icon} size={20} color={themeColors.white} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  card: { alignSelf: 'center', marginTop: 10, overflow: 'hidden' },
  picture: { width: '100%', height: '100%' },
  step: {
    position: 'absolute',
    top: '45%',
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: themeColors.blackTransparent,
  },
  row: { flexDirection: 'row', justifyContent: 'space-evenly', paddingVertical: 14 },
});
