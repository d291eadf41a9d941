import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import type { VideoViewProps } from '../../platform/VideoView';
import { ImageModal, imageModalTestIds as ids } from '../ImageModal';
import { MediaViewer } from '.';

let mockVideo: VideoViewProps;
jest.mock('../../platform/VideoView', () => ({
  VideoView: (props: VideoViewProps) => {
    mockVideo = props;
    return null;
  },
}));

const media = [{ url: 'a' }, { url: 'b', type: 'video', thumbnail: 'c' }, { url: 'd' }] as const;
const select = jest.fn();
const show = (props: Partial<ComponentProps<typeof MediaViewer>>) =>
  render(<MediaViewer isVisible closeModal={jest.fn()} imagesAndVideos={media} selectedMedia="a" setSelectedIndex={select} {...props} />);

test.each([
  [0, null, 1, 'Delete Image'],
  [1, 0, 2, 'Delete Video'],
  [2, 1, null, 'Delete Image'],
])('at index %d, previous is %s, next is %s, and "%s" is disabled', (selectedIndex, previous, next, label) => {
  show({ selectedIndex, deleteMedia: jest.fn(), isCompleted: true });
  for (const [name, place] of Object.entries({ previous, next })) {
    const [button] = screen.queryAllByTestId(`media-viewer-${name}-button`);
    if (button) fireEvent.press(button);
    if (place === null) expect(button).toBeUndefined();
    else expect(select).toHaveBeenLastCalledWith(place);
  }
  expect(screen.getByText(label)).toBeDisabled();
});

test('the viewer stays closed without a URL', () => {
  show({ selectedMedia: null });
  expect(screen.queryByTestId('media-viewer-close-button')).toBeNull();
});

test('a press changes the speed, and the time is shown as minutes and seconds', () => {
  render(<ImageModal isVisible toggleModal={jest.fn()} selectedImage="x" selectedMedia={media[1]} />);
  expect(screen.queryByTestId(ids.PICTURE)).toBeNull();
  const rates = [1, 2, 3, 4, 5].map(() => {
    fireEvent.press(screen.getByTestId('video-player-speed-button'));
    act(() => mockVideo.onChange({ playbackRate: mockVideo.rate }));
    return mockVideo.rate;
  });
  expect(rates).toEqual([1.25, 1.5, 1.75, 2, 1]);

  act(() => mockVideo.onChange({ currentTime: 75.9, playbackRate: 0 }));
  screen.getByText('01:15');
  screen.getByText('1x');
});

test("a photo that isn't uploaded yet is shown from the phone", () => {
  render(
    <ImageModal isVisible toggleModal={jest.fn()} selectedMedia={{ uri: 'local' }} action="close" secondaryAction="delete" isCompleted />,
  );
  expect(screen.getByTestId(ids.PICTURE)).toHaveProp('source', { uri: 'local' });
  expect(screen.getByTestId(ids.DELETE_BUTTON)).toBeDisabled();
  expect(screen.getByTestId(ids.CLOSE_BUTTON)).toBeEnabled();
});
