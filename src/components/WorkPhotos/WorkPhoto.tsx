import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { Photo } from '@brcv/brindlecove-shared-react/Photo';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useT } from '../../hooks/useT';
import type { WorkPhoto as WorkPhotoItem } from '../../services/contractor';
import { setTestId } from '../../utils/testIds';
import { themeColors } from '../../utils/themeColors';

type WorkPhotoProps = {
  item: WorkPhotoItem;
  size: number;
  onPress: () => void;
  handleIconPress?: (item: WorkPhotoItem) => void;
  /** Whether the photo can be removed. */
  allowHandlePress?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** Thumbnail of a photo, or of a pair side by side. */
export function WorkPhoto({ item, size, onPress, handleIconPress, allowHandlePress = false, style, testID }: WorkPhotoProps) {
  const t = useT();
  const beforeUri = item.beforeSmallUrl ?? item.beforeUrl;
  return (
    <View accessible={false} style={[styles.square, { width: size, height: size }, style]}>
      <Pressable accessibilityLabel={t('photo')} {...setTestId(testID)} role="button" style={styles.pictures} onPress={onPress}>
        <Photo uri={item.photoSmallUrl ?? item.photoUrl} style={styles.picture} />
        {beforeUri && <Photo uri={beforeUri} style={styles.picture} />}
      </Pressable>
      {allowHandlePress && handleIconPress && (
        <Pressable role="button" aria-label={t('delete')} hitSlop={9} style={styles.badge} onPress={() => handleIconPress(item)}>
          <Icon name="xmark" size={16} color={themeColors.white} />
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  square: { overflow: 'hidden', borderRadius: 4, backgroundColor: themeColors.lightGrey },
  pictures: { flex: 1, flexDirection: 'row' },
  picture: { flex: 1, height: '100%' },
  badge: {
    position: 'absolute',
    top: 8,
    right: 8,
    width: 26,
    height: 26,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 13,
    backgroundColor: themeColors.main,
  },
});
