import { CameraView } from 'expo-camera';
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { withPatience } from './cameraPatience';
import type { Exif } from './files';

export type TakenPicture = { uri: string; width: number; height: number; mimeType?: string; exif?: Exif };

export type CameraHandle = {
  takePicture: () => Promise<TakenPicture>;
  /** Records until it is stopped, or until the file has `maxFileSize` bytes. */
  record: (maxFileSize: number) => Promise<{ uri: string }>;
  stopRecording: () => void;
};

export type CameraPreviewProps = {
  ref: Ref<CameraHandle>;
  side: 'back' | 'front';
  mode: 'picture' | 'video';
  isFlashOn: boolean;
  /** From 0 to 1, the camera's maximum. */
  zoom: number;
  style?: StyleProp<ViewStyle>;
};

export function CameraPreview({ ref, side, mode, isFlashOn, zoom, style }: CameraPreviewProps) {
  const camera = useRef<CameraView>(null);
  const [opening] = useState(newOpening);

  useImperativeHandle(ref, () => ({
    async takePicture() {
      await withPatience(opening.ended);
      // Skip processing: it takes a second on a cheap phone, and the app makes the picture smaller anyway.
      const picture = await camera.current?.takePictureAsync({ exif: true, skipProcessing: true });
      if (!picture) throw new Error('The camera is not ready.');
      return picture;
    },
    async record(maxFileSize) {
      await withPatience(opening.ended);
      const video = await camera.current?.recordAsync({ maxFileSize });
      if (!video) throw new Error('Nothing was recorded.');
      return video;
    },
    stopRecording: () => camera.current?.stopRecording(),
  }));

  return (
    <CameraView
      ref={camera}
      facing={side}
      mode={mode}
      flash={isFlashOn ? 'on' : 'off'}
      enableTorch={isFlashOn && mode === 'video'}
      zoom={shareOfStrongest(zoom)}
      // At the default 1080p, a video would reach the size limit after about ten seconds. `compressVideo` reduces it to 640 pixels anyway.
      videoQuality="480p"
      videoBitrate={2_400_000}
      style={style}
      onCameraReady={opening.end}
      onMountError={opening.end}
    />
  );
}

/**
 * expo-camera multiplies its value by the camera's maximum, e.g. 4x or 10x. Without this correction, the first steps would be below 1x and
 * change nothing.
 */
const shareOfStrongest = (zoom: number) => (zoom === 0 ? 0 : 0.2 + 0.8 * zoom);

/** Wait for this before each call: expo-camera never answers calls made before the camera has opened or failed to open. */
function newOpening() {
  let end = () => {};
  const ended = new Promise<void>((resolve) => {
    end = resolve;
  });
  return { ended, end };
}
