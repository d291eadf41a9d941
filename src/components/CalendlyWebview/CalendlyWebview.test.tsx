import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { View } from 'react-native';
import { http } from '../../services/http';
import { CalendlyWebview } from '.';

jest.mock('../../platform/webView', () => ({ WebView: 'Page' }));
const post = jest.spyOn(http, 'post');
jest.spyOn(console, 'error').mockImplementation();

test('can reload after an error, and calls onMeetingScheduled after a message and on unmount', async () => {
  const onMeetingScheduled = jest.fn();
  post.mockRejectedValueOnce(new Error('Network Error.')).mockResolvedValueOnce({ data: { magic_link_url: '/magic/1' } });
  render(<CalendlyWebview url="/contractor/welcome-call" shouldRefresh onMeetingScheduled={onMeetingScheduled} onTyped={() => {}} />);
  await act(async () => {});
  await act(async () => fireEvent.press(screen.getByTestId('reload-button')));

  const page = screen.UNSAFE_getByType('Page' as unknown as typeof View);
  expect(page.props.source.uri).toMatch(/\/magic\/1$/);
  const say = (data: string, url = page.props.source.uri) => fireEvent(page, 'message', { nativeEvent: { data, url } });
  say('resized');
  say('canProceed', 'https://elsewhere.example/');
  expect(onMeetingScheduled).not.toHaveBeenCalled();
  say('canProceed');
  expect(onMeetingScheduled).toHaveBeenCalledTimes(1);

  screen.unmount();
  expect(onMeetingScheduled).toHaveBeenCalledTimes(2);
});
