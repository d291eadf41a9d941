import { StyleSheet, View } from 'react-native';

/** Lies over buttons that aren't to be pressed for a moment. A phone leaves out a view without a look, unless it is told. */
export const TapShield = () => <View collapsable={false} style={StyleSheet.absoluteFill} />;
