import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Loader } from '../../../components/Loader';
import { setTestId } from '../../../utils/testIds';
import { themeColors } from '../../../utils/themeColors';

type ShutterProps = { loading: boolean; cameraMode: 'picture' | 'video'; isRecordingVideo: boolean; onPress: () => void };

export const SHUTTER_SIZE = 70;

export const Shutter = ({ loading, cameraMode, isRecordingVideo, onPress }: ShutterProps) => (
  <TouchableOpacity
    {...setTestId('camera-shutter-button')}
    accessibilityRole="button"
    disabled={loading}
    style={[styles.ring, isRecordingVideo && styles.recording]}
    onPress={onPress}
  >
    {loading ? (
      <Loader fullScreen={false} backgroundColor="transparent" />
    ) : (
      <View style={isRecordingVideo ? styles.stop : [styles.heart, cameraMode === 'video' && styles.red]} />
    )}
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  ring: {
    width: SHUTTER_SIZE,
    height: SHUTTER_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: SHUTTER_SIZE / 2,
    borderColor: themeColors.white,
    backgroundColor: themeColors.white,
  },
  recording: { backgroundColor: 'transparent' },
  heart: { width: 60, height: 60, borderWidth: 1, borderRadius: 30, borderColor: themeColors.black, backgroundColor: themeColors.white },
  red: { borderColor: themeColors.red, backgroundColor: themeColors.red },
  stop: { width: 40, height: 40, borderRadius: 8, backgroundColor: themeColors.red },
});
