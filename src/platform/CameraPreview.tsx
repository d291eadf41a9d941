import { CameraView } from 'expo-camera';
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { withPatience } from './cameraPatience';
import type { Exif } from './files';

export type TakenPicture = { uri: string; width: number; height: number; mimeType?: string; exif?: Exif };

export type CameraHandle = {
  takePicture: () => Promise<TakenPicture>;
  /** Ends when it is stopped, or when the file has reached that many bytes. */
  record: (maxFileSize: number) => Promise<{ uri: string }>;
  stopRecording: () => void;
};

export type CameraPreviewProps = {
  ref: Ref<CameraHandle>;
  side: 'back' | 'front';
  mode: 'picture' | 'video';
  isFlashOn: boolean;
  /** A fraction of what the camera can do. */
  zoom: number;
  style?: StyleProp<ViewStyle>;
};

/** What the camera sees, and the way to keep it. */
export function CameraPreview({ ref, side, mode, isFlashOn, zoom, style }: CameraPreviewProps) {
  const camera = useRef<CameraView>(null);
  const [opening] = useState(newOpening);

  useImperativeHandle(ref, () => ({
    async takePicture() {
      await withPatience(opening.ended);
      // As the camera gives it: to be written anew in full size takes a cheap phone a second, and the app makes it smaller anyway.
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
      style={style}
      onCameraReady={opening.end}
      onMountError={opening.end}
    />
  );
}

/** The phone's camera counts from nothing, not from 1x: with a strongest zoom of 4x to 10x the first steps would change nothing. */
const shareOfStrongest = (zoom: number) => (zoom === 0 ? 0 : 0.2 + 0.8 * zoom);

/** Before it has opened, or failed to, the phone's camera leaves what it is asked without any answer. */
function newOpening() {
  let end = () => {};
  const ended = new Promise<void>((resolve) => {
    end = resolve;
  });
  return { ended, end };
}
