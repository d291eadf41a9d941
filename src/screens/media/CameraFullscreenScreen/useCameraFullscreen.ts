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
  /** Without it the camera takes photos only. */
  postProcessVideo?: (video: VideoRecord) => void;
  /** Both are called with false when the camera has gone, however it was left. */
  setShowZelmoCamera?: (isShown: boolean) => void;
  shouldLaunchCamera?: (isWanted: boolean) => void;
};

/** A little less than 20 MiB. */
const MAX_VIDEO_SIZE = 20_480_000;
const ZOOM_STEP = 0.1;

/** The camera's settings, and the way of one photo or video to whoever has asked for it. */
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
   * What was taken is handed over also when the cleaner has left by the phone's back button meanwhile. After a log-out nobody sends it:
   * they can choose it again.
   */
  const handOver = (taken: VideoRecord, send: () => void) => {
    if (isCancelled.current) return;
    if (store.getState().contractor.id !== cleanerId) return void keepLocalCopy(taken);
    send();
    if (navigation.isFocused()) navigation.goBack();
  };

  /** What the cleaner has given up isn't missed. */
  const tell = (error: unknown, userMessage: string) => logError(error, isCancelled.current ? {} : { userMessage });

  const handleTakePhoto = async () => {
    setLoading(true);
    try {
      const photo = { ...(await processImage(withDate(await takenBy(camera.current).takePicture()))), isFromCamera: true };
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
      const recorded = await takenBy(camera.current).record(MAX_VIDEO_SIZE);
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
    /** The camera needs a moment to end: until then a second press must not begin another video. */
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

function takenBy(camera: CameraHandle | null) {
  if (!camera) throw new Error('The camera is closed.');
  return camera;
}

/** A photo without a date was taken now. */
const withDate = ({ exif, ...picture }: TakenPicture): TakenPicture => ({
  ...picture,
  exif: exif?.DateTimeOriginal ? exif : { ...exif, DateTimeOriginal: dayjs().format(EXIF_DATE) },
});

const inTenths = (value: number) => Math.round(value * 10) / 10;
