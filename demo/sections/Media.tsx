/*
 * Renders one list of sample media through several picture components, so that their states can be
 * looked at and tried by hand. A press on a picture in the first row stores its place in the list,
 * and that place both opens the viewer and tells it what to show. The selection row and the
 * single-picture dialog keep their state apart from this.
 */
import { BCButton } from '@brcv/brindlecove-shared-react';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CleaningImage } from '../../src/components/CleaningImage';
import { ImageErrors } from '../../src/components/ImageErrors';
import { ImageModal } from '../../src/components/ImageModal';
import { MediaViewer, type Media as Medium } from '../../src/components/MediaViewer';
import { plainPicture } from '../plainPicture';
import { Sample } from '../Sample';

const picture = (id: number, color: string): Medium => ({ id, url: plainPicture(color), thumbnail: plainPicture(color) });

/**
 * The last entry has only a uri and no id, which makes it the upload still on its way. The rows
 * use the key 'new' for it, so a second entry without an id would produce a duplicate React key.
 * The viewer gets slice(0, 3), which leaves this entry out while places 0 to 2 still match.
 */
const media: Medium[] = [
  picture(1, '#29C2AF'),
  { ...picture(2, '#F57846'), type: 'video', video_duration: 75 },
  picture(3, '#2298AC'),
  { uri: plainPicture('#F9B954') },
];

export function Media() {
  // Undefined means that the viewer is closed. Place 0 is a real picture, so visibility is tested
  // against undefined and not by truthiness.
  const [index, setIndex] = useState<number>();
  const [isModalOpen, setIsModalOpen] = useState(false);
  const [selected, setSelected] = useState<number[]>([1]);
  // Builds a new array each time, because React skips the update when it gets the same array back.
  // From [1], toggling 2 gives [1, 2], and toggling 1 after that gives [2].
  const toggle = (id: number) => setSelected(selected.includes(id) ? selected.filter((one) => one !== id) : [...selected, id]);
  return (
    <>
      <Sample title="Photos of a job, one on its way; a press opens the viewer">
        <View style={styles.row}>
          {media.map((image, place) => (
            <CleaningImage key={image.id ?? 'new'} image={image} index={place} toggleImageModal={(_, pressed) => setIndex(pressed)} />
          ))}
        </View>
        <MediaViewer
          isVisible={index !== undefined}
          closeModal={() => setIndex(undefined)}
          imagesAndVideos={media.slice(0, 3)}
          selectedIndex={index}
          setSelectedIndex={setIndex}
          selectedMedia={media[index ?? 0]?.url}
          deleteMedia={() => setIndex(undefined)}
        />
      </Sample>
      <Sample title="The same while some are selected">
        <View style={styles.row}>
          {media.map((image, place) => (
            <CleaningImage
              key={image.id ?? 'new'}
              selectMode
              image={image}
              index={place}
              isSelected={image.id !== undefined && selected.includes(image.id)}
              onToggleSelectMedia={toggle}
              toggleImageModal={() => {}}
            />
          ))}
        </View>
      </Sample>
      <Sample title="One picture in a dialog">
        <BCButton onPress={() => setIsModalOpen(true)}>Show</BCButton>
        <ImageModal isVisible={isModalOpen} toggleModal={() => setIsModalOpen(false)} selectedMedia={media[0]} action="close" />
      </Sample>
      <Sample title="What speaks against a profile picture">
        <ImageErrors imageWarnings={['More than one person.', 'Pets.']} />
      </Sample>
    </>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' } });
