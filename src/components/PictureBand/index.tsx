import { StyleSheet, View } from 'react-native';
import { themeColors } from '../../utils/themeColors';
import { Picture, type PictureSource } from '../Picture';

type PictureBandProps = {
  source: PictureSource;
  height: number;
  /** Whether to omit the grey background. */
  plain?: boolean;
};

/** Picture across the full width of a card. */
export const PictureBand = ({ source, height, plain = false }: PictureBandProps) => (
  <View style={!plain && styles.ground}>
    <Picture source={source} style={{ width: '100%', height }} />
  </View>
);

const styles = StyleSheet.create({ ground: { backgroundColor: themeColors.lightGrey } });
