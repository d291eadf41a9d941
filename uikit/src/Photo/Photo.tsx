import { Image, type ImageStyle, type StyleProp } from 'react-native';

export type PhotoProps = { uri?: string | null; style?: StyleProp<ImageStyle>; onError?: () => void };

/** A photo by its address, which fills the size that its style gives it. */
export const Photo = ({ uri, style, onError }: PhotoProps) => (
  <Image source={{ uri: uri ?? undefined }} resizeMethod="resize" style={style} onError={onError} />
);
