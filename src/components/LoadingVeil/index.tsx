import { StyleSheet, View } from 'react-native';
import { Loader } from '../Loader';

/** A spinner over what stands on the screen: beneath it everything stays where it was. */
export const LoadingVeil = ({ isShown }: { isShown: boolean }) =>
  isShown && (
    <View style={[StyleSheet.absoluteFill, styles.veil]}>
      <Loader backgroundColor="transparent" />
    </View>
  );

const styles = StyleSheet.create({ veil: { zIndex: 20, backgroundColor: 'rgba(239, 239, 244, 0.7)' } });
