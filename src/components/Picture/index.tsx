import { Image, type ImageSourcePropType, type ImageStyle, type StyleProp, StyleSheet, View } from 'react-native';
import Svg from 'react-native-svg';
import type { Drawing } from '../../images/drawing';

export type PictureSource = Drawing | ImageSourcePropType;

type PictureProps = { source: PictureSource; resizeMode?: keyof typeof fits; style?: StyleProp<ImageStyle> };

const fits = { contain: 'xMidYMid meet', cover: 'xMidYMid slice' };

/** Vector drawing or bitmap, in its own size unless `style` sets another. */
export function Picture({ source, resizeMode = 'contain', style }: PictureProps) {
  if (!isDrawing(source)) return <Image source={source} resizeMode={resizeMode} style={style} />;
  const { width, height, shapes } = source;
  return (
    <View style={[{ width, height }, StyleSheet.flatten(style)]}>
      <Svg width="100%" height="100%" viewBox={`0 0 ${width} ${height}`} preserveAspectRatio={fits[resizeMode]}>
        {shapes}
      </Svg>
    </View>
  );
}

const isDrawing = (source: PictureSource): source is Drawing => typeof source === 'object' && 'shapes' in source;
