import { StyleSheet, View } from 'react-native';

/** Covers buttons that must not be pressed for a moment. Android leaves out views without a style, unless `collapsable` is false. */
export const TapShield = () => <View collapsable={false} style={StyleSheet.absoluteFill} />;
