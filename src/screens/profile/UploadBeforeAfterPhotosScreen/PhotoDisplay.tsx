import { type GlyphName, Icon } from '@brcv/brindlecove-shared-react/Icon';
import { Image, StyleSheet, TouchableOpacity, View } from 'react-native';
import { PhotoUpload } from '../../../components/PhotoUpload';
import { themeColors } from '../../../utils/themeColors';

type PhotoDisplayProps = { imageUri: string; onAddImage: (uri: string) => void; label: string };

/** Button that shows a photo, and adds or replaces it. */
export function PhotoDisplay({ imageUri, onAddImage, label }: PhotoDisplayProps) {
  return (
    <PhotoUpload selectorParams={{ maxAmountOfPictures: 1 }} onAddImage={({ uri }) => onAddImage(uri)}>
      {(open) => (
        <TouchableOpacity accessibilityRole="button" aria-label={label} style={styles.slot} onPress={open}>
          {imageUri ? (
            <>
              <Image source={{ uri: imageUri }} resizeMode="cover" style={StyleSheet.absoluteFill} />
              <Badge icon="pencil" color={themeColors.white} ground={themeColors.main} />
            </>
          ) : (
            <>
              <Icon name="image-light" size={144} color={themeColors.white} />
              <Badge icon="plus" color={themeColors.main} ground={themeColors.white} />
            </>
          )}
        </TouchableOpacity>
      )}
    </PhotoUpload>
  );
}

const Badge = ({ icon, color, ground }: { icon: GlyphName; color: string; ground: string }) => (
  <View style={[styles.badge, { backgroundColor: ground }]}>
    <Icon name={icon} size={20} color={color} />
  </View>
);

const styles = StyleSheet.create({
  slot: {
    width: 224,
    height: 224,
    alignItems: 'center',
    paddingTop: 16,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: themeColors.main,
  },
  badge: { position: 'absolute', bottom: 12, width: 44, height: 44, alignItems: 'center', justifyContent: 'center', borderRadius: 22 },
});
