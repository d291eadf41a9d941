import { Dimensions, StyleSheet } from 'react-native';

const { width } = Dimensions.get('window');

export const Styles = StyleSheet.create({
  imgMask: { backgroundColor: 'rgba(80, 210, 194, .8)' },
  header: { width, height: (width * 440) / 750 },
  flexGrow: { flex: 1 },
  circle: { width: 92, height: 92, borderRadius: 46, backgroundColor: '#dddddd' },
  center: { alignItems: 'center', justifyContent: 'center' },
  textCentered: { textAlign: 'center' },
  bg: { backgroundColor: 'white' },
  row: { flexDirection: 'row' },
  whiteBg: { backgroundColor: 'white' },
  whiteText: { color: 'white' },
  grayText: { color: '#bbbbbe' },
  redText: { color: '#d9534f' },
  listItem: { flexDirection: 'row', borderColor: '#c9c9c9' },
  largeText: { fontSize: 40 },
});
