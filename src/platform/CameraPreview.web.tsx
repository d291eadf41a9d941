/*
 * Shows the browser's camera in a `<video>` element and takes pictures and recordings from it. An
 * effect opens the stream for the chosen side and keeps the promise of a running preview in
 * `opening`. Pictures, recordings and the light and zoom settings wait for that promise, so they
 * can be requested before the camera is ready. Pictures are drawn from the current frame, while
 * recordings combine the preview's video with a microphone stream opened just for them.
 */
import { useEffect, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CameraPreviewProps } from './CameraPreview';
import { withPatience } from './cameraPatience';
import { saveCanvas } from './photoEditor.web';

/** URL of the last photo. The app renders a copy of each, so the next one can free its memory. */
let lastPhoto = '';

/** The browser's camera. Light and zoom work only if the browser supports them. */
export function CameraPreview({ ref, side, mode, isFlashOn, zoom, style }: CameraPreviewProps) {
  const video = useRef<HTMLVideoElement>(null);
  const recorder = useRef<MediaRecorder>(undefined);

  const opening = useRef<Promise<HTMLVideoElement>>(undefined);

  useEffect(() => {
    const stream = openCamera(side);
    opening.current = stream.then((opened) => showIn(video.current, opened));
    // This only logs. `opening.current` itself still rejects, so a later `takePicture` or `record`
    // fails with the same error.
    opening.current.catch((error) => console.error('The camera did not open:', error));
    return () => {
      // Goes through the promise because the stream may arrive only after the component has gone
      // or changed sides; it must be stopped then too. A failure to open was already logged above.
      stream.then(close, () => {});
    };
  }, [side]);

  useEffect(() => {
    opening.current?.then((preview) => adjust(preview, { zoom, torch: isFlashOn && mode === 'video' })).catch(() => {});
  }, [zoom, isFlashOn, mode]);

  useImperativeHandle(ref, () => ({
    async takePicture() {
      const preview = await ready(opening.current);
      const { videoWidth: width, videoHeight: height } = preview;
      const canvas = Object.assign(document.createElement('canvas'), { width, height });
      // Draws the whole frame at the stream's own size. The mirroring of the front camera and the
      // cropping by `cover` are only styles of the preview, so the picture has neither.
      canvas.getContext('2d')?.drawImage(preview, 0, 0);
      // Ends the previous photo's URL, so callers must be done with it before taking the next
      // picture.
      URL.revokeObjectURL(lastPhoto);
      lastPhoto = await saveCanvas(canvas, 1);
      return { uri: lastPhoto, width, height, mimeType: 'image/jpeg' };
    },
    async record(maxFileSize) {
      const videoStream = streamOf(await ready(opening.current));
      const audioStream = await navigator.mediaDevices.getUserMedia({ audio: true });
      try {
        recorder.current = new MediaRecorder(new MediaStream([...videoStream.getVideoTracks(), ...audioStream.getAudioTracks()]), {
          mimeType: format(),
        });
        // The `await` inside `try` matters: without it, `finally` would turn off the microphone as
        // soon as the recording had started.
        return { uri: URL.createObjectURL(await recordWith(recorder.current, maxFileSize)) };
      } finally {
        close(audioStream);
      }
    },
    stopRecording() {
      // The recorder may not exist yet, or may have stopped itself at the size limit.
      if (recorder.current?.state === 'recording') recorder.current.stop();
    },
  }));

  return (
    <View style={style}>
      <video ref={video} autoPlay playsInline muted style={{ ...styles.picture, transform: side === 'front' ? 'scaleX(-1)' : undefined }} />
    </View>
  );
}

/**
 * Plain and `ideal` values are wishes, not conditions: a computer with a single camera still opens
 * it, whatever the side or size.
 */
const openCamera = (side: CameraPreviewProps['side']) =>
  navigator.mediaDevices.getUserMedia({
    video: { facingMode: side === 'back' ? 'environment' : 'user', width: { ideal: 1920 }, height: { ideal: 1080 } },
  });

/** Resolves once the video shows a picture. */
async function showIn(video: HTMLVideoElement | null, stream: MediaStream) {
  // The component can be gone by the time the user grants the permission.
  if (!video) throw new Error('The camera has been left.');
  // Listens before the stream is set, so that the event cannot be missed.
  const isShown = new Promise((resolve) => video.addEventListener('loadeddata', resolve, { once: true }));
  video.srcObject = stream;
  await isShown;
  // The first frame has loaded, but is black until it has been rendered.
  if ('requestVideoFrameCallback' in video) await new Promise((resolve) => video.requestVideoFrameCallback(resolve));
  return video;
}

async function ready(opening?: Promise<HTMLVideoElement>) {
  if (!opening) throw new Error('The camera is closed.');
  const video = await withPatience(opening);
  // After the permission is revoked, the video still shows the last frame, which isn't a new picture.
  if (!streamOf(video).active) throw new Error('The camera was taken away.');
  return video;
}

const streamOf = (video: HTMLVideoElement) => video.srcObject as MediaStream;

const close = (stream: MediaStream) => {
  for (const track of stream.getTracks()) track.stop();
};

/** Capabilities that are missing in TypeScript's types. */
type Extras = { zoom?: { min: number; max: number }; torch?: boolean };

function adjust(video: HTMLVideoElement, { zoom, torch }: { zoom: number; torch: boolean }) {
  const track = streamOf(video).getVideoTracks()[0];
  const can = (track?.getCapabilities?.() ?? {}) as Extras;
  // Maps the share onto the camera's own range: with a range of 1 to 5, a zoom of 0.25 gives 1 +
  // 0.25 * 4 = 2. Both settings go into one call, because `applyConstraints` replaces the earlier
  // constraints. Unsupported ones are left out, and if nothing remains, the track is not touched.
  const wanted = { ...(can.zoom && { zoom: can.zoom.min + zoom * (can.zoom.max - can.zoom.min) }), ...(can.torch && { torch }) };
  if (Object.keys(wanted).length === 0) return;
  track
    ?.applyConstraints({ advanced: [wanted as MediaTrackConstraintSet] })
    .catch((error) => console.warn('The camera stays as it is:', error));
}

/**
 * Prefers MP4. If neither type is supported, the result is `undefined` and the browser picks its
 * own format.
 */
const format = () => ['video/mp4', 'video/webm'].find((type) => MediaRecorder.isTypeSupported(type));

/** Resolves when the recording is stopped or too large, or when the camera closes. */
const recordWith = (recorder: MediaRecorder, maxFileSize: number): Promise<Blob> =>
  new Promise((resolve, reject) => {
    const parts: Blob[] = [];
    let size = 0;
    // Data arrives about every 500 ms, so the size can pass the limit by the last parts. With a
    // limit of 1,000,000 bytes and parts of 400,000, the third part stops the recording at
    // 1,200,000. The recorder then delivers what is left, when its state is no longer 'recording',
    // so it is not stopped twice.
    recorder.ondataavailable = ({ data }) => {
      parts.push(data);
      size += data.size;
      if (size >= maxFileSize && recorder.state === 'recording') recorder.stop();
    };
    // `onstop` comes after the last data, so `parts` is complete here. After an error it may fire
    // as well, but the promise has been rejected by then and ignores it.
    recorder.onstop = () => (size > 0 ? resolve(new Blob(parts, { type: recorder.mimeType })) : reject(new Error('Nothing was recorded.')));
    recorder.onerror = () => reject(new Error('The recording has failed.'));
    recorder.start(500);
  });

const styles = StyleSheet.create({ picture: { width: '100%', height: '100%', objectFit: 'cover' } });
