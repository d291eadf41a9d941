import { StyleSheet, View } from 'react-native';
import { BCText } from '../BCText';

export const markerSize = 30;

export const Marker = ({ value }: { value: number }) => (
  <View style={styles.thumb}>
    <BCText maxFontSizeMultiplier={1.3} style={[styles.value, value >= 100 && styles.wide]} textAlign="center" textStyle="caption2">
      {value > 100 ? '100+' : value}
    </BCText>
  </View>
);

const styles = StyleSheet.create({
  thumb: {
    width: markerSize,
    height: markerSize,
    marginTop: 2,
    borderRadius: 15,
    backgroundColor: '#FFF',
    elevation: 5,
    shadowColor: '#000',
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.3,
    shadowRadius: 2.84,
  },
  value: { position: 'absolute', top: -25, left: -15, width: 60 },
  wide: { left: -18 },
});
