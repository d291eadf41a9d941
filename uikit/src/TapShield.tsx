import { StyleSheet, View } from 'react-native';

/**
 * Covers buttons that must not be pressed for a moment. Without `collapsable={false}`, Android would leave it out, because it draws
 * nothing.
 */
export const TapShield = () => <View collapsable={false} style={StyleSheet.absoluteFill} />;
