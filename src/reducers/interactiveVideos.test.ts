import { interactiveVideos, setInteractiveVideoFinished, setInteractiveVideoProgress, VideoStatus } from './interactiveVideos';
import { stateAfter } from './stateAfter';

test('a video seen to its end stays completed when it starts again', () => {
  const state = stateAfter(
    interactiveVideos,
    setInteractiveVideoProgress('a'),
    setInteractiveVideoFinished('a'),
    setInteractiveVideoProgress('a'),
    setInteractiveVideoProgress('b'),
  );
  expect(state.videos).toEqual({ a: VideoStatus.COMPLETED, b: VideoStatus.STARTED });
});
