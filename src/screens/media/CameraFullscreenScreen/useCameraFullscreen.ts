import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { keepLocalCopy } from '../../../actions/keepLocalCopy';
import { useInterval } from '../../../hooks/useInterval';
import { useT } from '../../../hooks/useT';
import type { CameraHandle, TakenPicture } from '../../../platform/CameraPreview';
import { useAppStore } from '../../../reducers/store';
import { dayjs } from '../../../utils/date';
import { logError } from '../../../utils/logError';
import { clock } from '../../../utils/media/clock';
import { compressVideo, type VideoRecord } from '../../../utils/media/compressVideo';
import { EXIF_DATE, PHOTO_FAILED, type PreparedImage, processImage } from '../../../utils/media/processImage';

export type CameraFullscreenParams = {
  postProcessImage: (image: PreparedImage) => void;
  /** If missing, the camera only takes photos. */
  postProcessVideo?: (video: VideoRecord) => void;
  /** Like `shouldLaunchCamera`, called with `false` when the camera closes for any reason. */
  setShowZelmoCamera?: (isShown: boolean) => void;
  shouldLaunchCamera?: (isWanted: boolean) => void;
};

/** In bytes: a little less than 20 MiB. */
const MAX_VIDEO_SIZE = 20_480_000;
const ZOOM_STEP = 0.1;

export function useCameraFullscreen({ postProcessImage, postProcessVideo, ...caller }: CameraFullscreenParams) {
  const t = useT();
  const navigation = useNavigation();
  const store = useAppStore();
  const [cleanerId] = useState(() => store.getState().contractor.id);
  const camera = useRef<CameraHandle>(null);
  const isCancelled = useRef(false);
  const { startInterval, stopInterval } = useInterval();

  const [loading, setLoading] = useState(false);
  const [zoom, setZoom] = useState(0);
  const [flashIsActive, setFlashIsActive] = useState(false);
  const [cameraType, setCameraType] = useState<'back' | 'front'>('back');
  const [cameraMode, setCameraMode] = useState<'picture' | 'video'>('picture');
  const [isRecordingVideo, setIsRecordingVideo] = useState(false);
  const [seconds, setSeconds] = useState(-1);

  const tellCaller = useEffectEvent(() => {
    caller.shouldLaunchCamera?.(false);
    caller.setShowZelmoCamera?.(false);
  });
  useEffect(() => () => tellCaller(), []);
  useEffect(() => navigation.addListener('beforeRemove', () => camera.current?.stopRecording()), [navigation]);

  /**
   * Passes the photo or video on, even if the cleaner has left with the back button. After a log-out, saves it to the photo library
   * instead.
   */
  const handOver = (taken: VideoRecord, send: () => void) => {
    if (isCancelled.current) return;
    if (store.getState().contractor.id !== cleanerId) return void keepLocalCopy(taken);
    send();
    if (navigation.isFocused()) navigation.goBack();
  };

  /** Reports an error. After "Cancel", the cleaner sees no message. */
  const tell = (error: unknown, userMessage: string) => logError(error, isCancelled.current ? {} : { userMessage });

  const handleTakePhoto = async () => {
    setLoading(true);
    try {
      const photo = { ...(await processImage(withDate(await requireCamera(camera.current).takePicture()))), isFromCamera: true };
      handOver(photo, () => postProcessImage(photo));
    } catch (error) {
      tell(error, PHOTO_FAILED);
    }
    setLoading(false);
  };

  const handleRecordVideo = async () => {
    setIsRecordingVideo(true);
    startInterval(() => setSeconds((current) => current + 1), 1000);
    try {
      const recorded = await requireCamera(camera.current).record(MAX_VIDEO_SIZE);
      endRecording();
      setLoading(true);
      const video = await compressVideo({ ...recorded, isFromCamera: true });
      handOver(video, () => postProcessVideo?.(video));
    } catch (error) {
      tell(error, t('generalError'));
      endRecording();
    }
    setLoading(false);
  };

  const endRecording = () => {
    stopInterval();
    setSeconds(-1);
    setIsRecordingVideo(false);
  };

  return {
    camera,
    loading,
    zoom,
    isZoomed: zoom !== 0,
    flashIsActive,
    cameraType,
    isCameraBack: cameraType === 'back',
    cameraMode,
    isRecordingVideo,
    recordingTime: clock(seconds),
    handleTakePhoto,
    handleRecordVideo,
    /** The camera takes a moment to stop. `isRecordingVideo` stays true until then, so that a second press doesn't start another video. */
    handleStopRecording: () => camera.current?.stopRecording(),
    handleChooseCameraMode: (mode: typeof cameraMode) => () => setCameraMode(mode),
    handleToggleFlash: () => setFlashIsActive(!flashIsActive),
    handleToggleCamera: () => setCameraType(cameraType === 'back' ? 'front' : 'back'),
    handleZoom: (direction: '+' | '-') => setZoom(direction === '+' ? Math.min(1, inTenths(zoom + ZOOM_STEP)) : 0),
    handleCloseCamera: () => {
      isCancelled.current = true;
      navigation.goBack();
    },
  };
}

function requireCamera(camera: CameraHandle | null) {
  if (!camera) throw new Error('The camera is closed.');
  return camera;
}

/** Adds the current time to a photo without a date. */
const withDate = ({ exif, ...picture }: TakenPicture): TakenPicture => ({
  ...picture,
  exif: exif?.DateTimeOriginal ? exif : { ...exif, DateTimeOriginal: dayjs().format(EXIF_DATE) },
});

const inTenths = (value: number) => Math.round(value * 10) / 10;
