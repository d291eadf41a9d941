import { type StaticScreenProps, useNavigation } from '@react-navigation/native';
import { useLayoutEffect, useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { BottomInset } from '../../../components/BottomInset';
import { HeaderLink } from '../../../components/HeaderLink';
import { Loader } from '../../../components/Loader';
import { LoadFailed } from '../../../components/LoadFailed';
import { LongGrid } from '../../../components/LongGrid';
import { Styles } from '../../../components/Styles';
import { useT } from '../../../hooks/useT';
import { defaultScreenOptions, titleStyleBetweenLinks } from '../../../navigation/constants';
import type { LibraryPhoto } from '../../../platform/photoLibrary';
import type { PreparedImage } from '../../../utils/media/processImage';
import { ImageTile } from './ImageTile';
import { LimitedAccessBar } from './LimitedAccessBar';
import { useHandOver } from './useHandOver';
import { usePhotoLibrary } from './usePhotoLibrary';

export type MultipleImageSelectorParams = {
  /** Key of the route that receives the photos as its parameter `imagesSelected`. */
  previousRouteKey?: string;
  /** Called with the photo if `maxAmountOfPictures` is 1. */
  onAddImage?: (image: PreparedImage) => void;
  maxAmountOfPictures?: number;
  screenTitle?: string;
  confirmButtonLabel?: string;
};

const COLUMNS = 4;

export function MultipleImageSelector({ route: { params = {} } }: StaticScreenProps<MultipleImageSelectorParams | undefined>) {
  const t = useT();
  const navigation = useNavigation();
  const { width } = useWindowDimensions();
  const { maxAmountOfPictures: max = 7, screenTitle = t<string>('addImages'), confirmButtonLabel = t<string>('add') } = params;

  /** In the order of their selection. Undefined until the first one. */
  const [selected, setSelected] = useState<LibraryPhoto[]>();
  const numberOf = ({ id }: LibraryPhoto) => (selected ?? []).findIndex((photo) => photo.id === id) + 1;

  const { library, ...grid } = usePhotoLibrary((found) => {
    const chosen = found.filter(({ isChosen }) => isChosen);
    if (chosen.length > 0) setSelected((current = []) => [...current, ...chosen].slice(0, max));
  });
  const { loading, handOver, cancel } = useHandOver(library, { ...params, maxAmountOfPictures: max });

  const selectImage = (photo: LibraryPhoto) => {
    const others = (selected ?? []).filter(({ id }) => id !== photo.id);
    if (numberOf(photo)) setSelected(others);
    else if (others.length < max) setSelected([...others, photo]);
  };

  useLayoutEffect(() => {
    navigation.setOptions({
      ...defaultScreenOptions,
      headerShown: true,
      headerStatusBarHeight: 0,
      title: screenTitle,
      headerTitleStyle: titleStyleBetweenLinks(width),
      headerLeft: () => <HeaderLink text={t('cancel')} testId="image-selector-cancel" onPress={cancel} />,
      headerRight: () => (
        <HeaderLink text={confirmButtonLabel} testId="image-selector-confirm" onPress={() => selected && !loading && handOver(selected)} />
      ),
    });
  });

  if (loading) return <Loader />;
  return (
    <View style={Styles.flexGrow}>
      {grid.isLimited && <LimitedAccessBar selectMore={grid.allowMore} />}
      {grid.hasAccess && grid.photos.length === 0 && !grid.isEmpty && (grid.hasFailed ? <LoadFailed reload={grid.loadMore} /> : <Loader />)}
      {grid.photos.length > 0 && (
        <LongGrid
          data={grid.photos}
          columns={COLUMNS}
          rowHeight={width / COLUMNS}
          keyExtractor={({ id }) => id}
          moreAfter={grid.hasMore && { load: grid.loadMore, hasFailed: grid.hasFailed }}
          footer={<BottomInset />}
          renderItem={(photo, index) => (
            <ImageTile
              key={photo.id}
              uri={photo.uri}
              size={width / COLUMNS}
              number={numberOf(photo)}
              isSingleChoice={max === 1}
              testId={`image-selector-tile-${index}`}
              onPress={() => selectImage(photo)}
            />
          )}
        />
      )}
    </View>
  );
}
