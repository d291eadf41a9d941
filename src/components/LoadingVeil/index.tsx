import { StyleSheet, View } from 'react-native';
import { Loader } from '../Loader';

/** Spinner on top of a screen. The content below stays mounted. */
export const LoadingVeil = ({ isShown }: { isShown: boolean }) =>
  isShown && (
    <View style={[StyleSheet.absoluteFill, styles.veil]}>
      <Loader backgroundColor="transparent" />
    </View>
  );

const styles = StyleSheet.create({ veil: { zIndex: 20, backgroundColor: 'rgba(239, 239, 244, 0.7)' } });
