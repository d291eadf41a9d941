import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { setProfile } from '../../../reducers/contractor';
import { createStore } from '../../../reducers/store';
import { http } from '../../../services/http';
import { Integrations } from '.';

let mockFocus = () => {};
const mockNavigation = {
  setOptions: () => {},
  isFocused: () => true,
  addListener: (event: string, listener: () => void) => {
    if (event === 'focus') mockFocus = listener;
    if (event === 'blur') mockLeave = listener;
    return () => {};
  },
};
let mockLeave = () => {};
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => mockNavigation,
  useRoute: () => ({ key: 'integrations' }),
}));
jest.mock('@react-navigation/elements', () => ({ useHeaderHeight: () => 0 }));

const rotamint = '/api/3.0/cleaner/integrations/rotamint';
const ardenic = '/api/3.0/cleaner/settings/integrations/get-ardenic-data';
const answers: Record<string, unknown> = {};
const get = jest.spyOn(http, 'get').mockImplementation(async (path) => {
  const data = answers[path];
  if (data instanceof Error) throw data;
  return { data: { data } };
});
const post = jest.spyOn(http, 'post');

async function open({ canOptInArdenic = false } = {}) {
  const store = createStore();
  store.dispatch({ type: setProfile.type, payload: { profileInfo: { canOptInArdenic, contractorCurrency: 'eur' } } });
  render(
    <Provider store={store}>
      <Integrations />
    </Provider>,
  );
  await act(async () => {});
  return store;
}

const comeBack = () =>
  act(async () => {
    mockLeave();
    mockFocus();
  });

beforeEach(() => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  Object.assign(answers, { [rotamint]: null, [ardenic]: null });
});

test('shows a newly linked account on return, and keeps it if the next load fails', async () => {
  await open();
  screen.getByText('Connect');
  expect(screen.queryByText('Join Ardenic')).toBeNull();

  answers[rotamint] = { created_at: '2025-03-04T10:00:00Z' };
  await comeBack();
  screen.getByText('March 4, 2025');
  answers[rotamint] = new Error();
  await comeBack();
  screen.getByText('March 4, 2025');
  expect(screen.queryByText('Connect')).toBeNull();
});

test('hides the "Connect" button if the first load fails', async () => {
  answers[rotamint] = new Error();
  await open();
  expect(screen.queryByText('Connect')).toBeNull();
  answers[rotamint] = null;
  await act(async () => fireEvent.press(screen.getByTestId('reload-button')));
  screen.getByText('Connect');
});

test('stops offering Ardenic to a cleaner who has joined', async () => {
  answers[ardenic] = { created_at: '2025-03-04T10:00:00Z', city: 'Miami', state: 'Florida', rate: '35.50' };
  const store = await open({ canOptInArdenic: true });
  screen.getByText(/€ 35.50/);
  expect(store.getState().contractor.canOptInArdenic).toBe(false);
});

test('sends a suggestion unchanged, and keeps it if the request fails', async () => {
  await open();
  const send = () => act(async () => fireEvent.press(screen.getByText('Send request')));
  const field = screen.getByPlaceholderText('Write a platform here');
  fireEvent.changeText(field, '  ');
  await send();
  screen.getByText(/The field above is required/);
  expect(post).not.toHaveBeenCalled();

  fireEvent.changeText(field, ' My Planner ');
  post.mockRejectedValueOnce(new Error()).mockResolvedValueOnce({ data: {} });
  await send();
  expect(field).toHaveProp('value', ' My Planner ');
  await send();
  expect(post).toHaveBeenLastCalledWith('/api/3.0/integrations/send-request', { message: ' My Planner ' });
  screen.getByText('Thank you!');
  expect(get).toHaveBeenCalled();
});
