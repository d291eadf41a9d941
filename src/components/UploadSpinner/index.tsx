import { ActivityIndicator, StyleSheet } from 'react-native';
import { themeColors } from '../../utils/themeColors';

/** Covers a photo or video that is still on its way, darkly: white alone would be lost on a bright one. */
export const UploadSpinner = () => <ActivityIndicator size="large" color={themeColors.white} style={styles.cover} />;

const styles = StyleSheet.create({ cover: { ...StyleSheet.absoluteFill, backgroundColor: themeColors.blackTransparent } });
