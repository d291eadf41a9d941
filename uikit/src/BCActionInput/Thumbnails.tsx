import { StyleSheet, View } from 'react-native';
import { Photo } from '../Photo';
import { imageSize } from './size';

const diameter = 28;
const height = (imageSize - 10) / 2;

export const Thumbnails = ({ uris }: { uris: string[] }) => (
  <View style={[styles.container, { marginRight: 12 * uris.length }]}>
    {uris.map((uri, index) => (
      <Photo key={uri} uri={uri} style={[styles.thumbnail, { left: ((imageSize - 10) / 4) * index, zIndex: 4 - index }]} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  container: { width: ((imageSize * 3) / 4 + imageSize / 2 - 10) / 2, height },
  thumbnail: {
    position: 'absolute',
    top: (height - diameter) / 2,
    width: diameter,
    height: diameter,
    borderRadius: diameter / 2,
    borderWidth: 2,
    borderColor: '#FFF',
  },
});
