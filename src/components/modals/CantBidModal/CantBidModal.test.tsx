import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { showAlert } from '../../../platform/alert';
import { links } from '../../../platform/links';
import { createStore } from '../../../reducers/store';
import { http } from '../../../services/http';
import { CantBidModal } from '.';

jest.mock('../../../platform/alert', () => ({ showAlert: jest.fn(async () => 'ok') }));
jest.useFakeTimers();
const open = jest.spyOn(links, 'open').mockResolvedValue();
const post = jest.spyOn(http, 'post');
const get = jest.spyOn(http, 'get').mockResolvedValue({ data: { locale_code: 'en' } });
beforeEach(() => jest.clearAllMocks());

const close = jest.fn();
const call = (status: string) => ({ requirement: 'welcome_call', status, name: 'Welcome Call', allow_to_bid: false });
const renderModal = (props: object) =>
  render(
    <Provider store={createStore()}>
      <NavigationContainer>
        <CantBidModal show close={close} {...props} />
      </NavigationContainer>
    </Provider>,
  );

test("opens the page for the requirement, then reloads the cleaner's data", async () => {
  post.mockResolvedValue({ data: { magic_link_url: '/magic/1' } });
  renderModal({ modalType: 'missingRequirements', requirements: [{ ...call('missed'), requirement: 'photo_id', name: 'Photo ID' }] });
  expect(screen.getByText(/complete the following: Photo ID\./)).toBeVisible();

  await act(async () => fireEvent.press(screen.getByText('View Details')));
  expect(post).toHaveBeenCalledWith('/api/1.0/magic-links/generate', { redirectTo: '/cleaner/upload-id-form' }, expect.anything());
  expect(open).toHaveBeenCalledWith(expect.stringMatching(/\/magic\/1$/));
  expect(close).toHaveBeenCalledTimes(1);

  expect(showAlert).not.toHaveBeenCalled();
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(get).toHaveBeenCalledTimes(1);
});

test('stays open when the page could not be opened', async () => {
  post.mockResolvedValue({ data: {} });
  renderModal({});
  await act(async () => fireEvent.press(screen.getByText('OK, open in browser')));
  expect(close).not.toHaveBeenCalled();
  expect(screen.getByText('OK, open in browser')).toBeVisible();
});

test.each([
  ['the call is scheduled', call('scheduled')],
  ['the background check was rejected', { ...call('rejected'), requirement: 'background_check' }],
])('only closes if %s', (_, requirement) => {
  renderModal({ modalType: 'missingRequirements', requirements: [requirement] });
  fireEvent.press(screen.getByText('OK'));
  expect(close).toHaveBeenCalledTimes(1);
  expect(post).not.toHaveBeenCalled();
});
