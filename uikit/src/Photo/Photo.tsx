import { Image, type ImageStyle, type StyleProp } from 'react-native';

export type PhotoProps = { uri?: string | null; style?: StyleProp<ImageStyle>; onError?: () => void };

export const Photo = ({ uri, style, onError }: PhotoProps) => (
  <Image source={{ uri: uri ?? undefined }} resizeMethod="resize" style={style} onError={onError} />
);
