import { ActivityIndicator, StyleSheet } from 'react-native';
import { themeColors } from '../../utils/themeColors';

/** Covers a photo or video while it is being uploaded. The dark background keeps the spinner visible on bright pictures. */
export const UploadSpinner = () => <ActivityIndicator size="large" color={themeColors.white} style={styles.cover} />;

const styles = StyleSheet.create({ cover: { ...StyleSheet.absoluteFill, backgroundColor: themeColors.blackTransparent } });
