/*
 * Checks that starting a completed video again doesn't lose its completion, while a video without
 * an entry is recorded as started.
 */
import { interactiveVideos, setInteractiveVideoFinished, setInteractiveVideoProgress, VideoStatus } from './interactiveVideos';
import { stateAfter } from './stateAfter';

test('a completed video stays completed when it is restarted', () => {
  const state = stateAfter(
    interactiveVideos,
    setInteractiveVideoProgress('a'),
    setInteractiveVideoFinished('a'),
    setInteractiveVideoProgress('a'),
    setInteractiveVideoProgress('b'),
  );
  // Video a was started, finished and started again; b was only started.
  expect(state.videos).toEqual({ a: VideoStatus.COMPLETED, b: VideoStatus.STARTED });
});
