import { BCText } from '@brcv/brindlecove-shared-react';
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { Photo } from '@brcv/brindlecove-shared-react/Photo';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { setTestId } from '../../../utils/testIds';
import { PercentageToHexOpacity, themeColors } from '../../../utils/themeColors';

type ImageTileProps = {
  uri: string;
  size: number;
  /** Position among the selected photos, starting at 1, or 0 if the photo isn't selected. */
  number: number;
  isSingleChoice: boolean;
  testId: string;
  onPress: () => void;
};

export const ImageTile = ({ uri, size, number, isSingleChoice, testId, onPress }: ImageTileProps) => (
  <TouchableOpacity
    {...setTestId(testId)}
    accessibilityRole="button"
    aria-selected={number > 0}
    aria-pressed={number > 0}
    style={{ width: size, height: size }}
    onPress={onPress}
  >
    <Photo uri={uri} style={[styles.picture, number > 0 && styles.chosen]} />
    {number > 0 && (
      <View style={styles.tint}>
        <View style={styles.mark}>
          {isSingleChoice ? (
            <Icon name="check" size={20} color={themeColors.white} />
          ) : (
            <BCText textStyle="title2" color="white">
              {number}
            </BCText>
          )}
        </View>
      </View>
    )}
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  picture: { width: '100%', height: '100%' },
  chosen: { opacity: 0.5 },
  tint: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: `${themeColors.main}${PercentageToHexOpacity[30]}`,
  },
  mark: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center', borderRadius: 20, backgroundColor: themeColors.black },
});
