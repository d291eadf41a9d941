import { Image, StyleSheet } from 'react-native';
import { themeColors } from '../../utils/themeColors';

/** A property's picture, or an empty square. */
export const PropertyPicture = ({ url }: { url?: string | null }) => <Image source={{ uri: url ?? undefined }} style={styles.picture} />;

const styles = StyleSheet.create({ picture: { width: 50, height: 50, borderRadius: 6, backgroundColor: themeColors.grey } });
