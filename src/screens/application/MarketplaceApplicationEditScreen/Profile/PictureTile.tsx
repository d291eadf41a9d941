/*
 * Shows a picture with a round icon button over its lower right corner; only the button reacts to
 * a press and calls edit.
 */
import { type GlyphName, Icon } from '@brcv/brindlecove-shared-react/Icon';
import { Image, type ImageStyle, type StyleProp, StyleSheet, TouchableOpacity, View } from 'react-native';
import { setTestId } from '../../../../utils/testIds';
import { themeColors } from '../../../../utils/themeColors';

/**
 * The style has to bring width and height, because React Native doesn't size an image by its uri.
 * It is applied after the tile's own picture style and can override it.
 */
type PictureTileProps = { uri: string; icon: GlyphName; testId: string; style: StyleProp<ImageStyle>; edit: () => void };

export function PictureTile({ uri, icon, testId, style, edit }: PictureTileProps) {
  return (
    <View style={styles.frame}>
      <Image source={{ uri }} resizeMode="cover" style={[styles.picture, style]} />
      <TouchableOpacity accessibilityRole="button" style={styles.edit} onPress={edit} {...setTestId(testId)}>
        <Icon name={icon} size={16} color={themeColors.white} />
      </TouchableOpacity>
    </View>
  );
}

/**
 * Centering shrinks the frame to the picture, so the button sticks out 12 past the picture's
 * corner.
 */
const styles = StyleSheet.create({
  frame: { alignSelf: 'center', marginBottom: 8 },
  picture: { borderRadius: 8, backgroundColor: themeColors.grey },
  edit: {
    position: 'absolute',
    right: -12,
    bottom: -12,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: 22,
    borderColor: themeColors.white,
    backgroundColor: themeColors.main,
  },
});
