import { BCText } from '@brcv/brindlecove-shared-react';
import { Photo } from '@brcv/brindlecove-shared-react/Photo';
import { Dimensions, StyleSheet, View } from 'react-native';
import type { ProblemPhoto } from '../../../services/problems';
import { themeColors } from '../../../utils/themeColors';

const SHOWN = 3;
const SIZE = 28;
/** Distance between the left edges of two photos. */
const STEP = (Math.round(Dimensions.get('window').width / 6) - 12) / 4;

export const ProblemThumbnails = ({ thumbnails }: { thumbnails: readonly ProblemPhoto[] }) => (
  <View style={styles.row}>
    {thumbnails.slice(0, SHOWN).map(({ value }, i) => (
      <Photo
        // biome-ignore lint/suspicious/noArrayIndexKey: the same photo may be stored twice
        key={i}
        uri={value}
        style={[styles.photo, i > 0 && styles.overlapping, { zIndex: SHOWN - i }]}
      />
    ))}
    {thumbnails.length > SHOWN && (
      <BCText color="gray" style={styles.rest}>
        {`+${thumbnails.length - SHOWN}`}
      </BCText>
    )}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  photo: {
    width: SIZE,
    height: SIZE,
    borderWidth: 2,
    borderRadius: SIZE / 2,
    borderColor: themeColors.white,
    backgroundColor: themeColors.input,
  },
  overlapping: { marginLeft: STEP - SIZE },
  rest: { marginLeft: 4 },
});
