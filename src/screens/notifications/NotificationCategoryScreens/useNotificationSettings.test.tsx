/*
 * Runs the settings hook alone, with a real store and fake server answers, through loading,
 * editing and saving. The cases cover unusable loads, refused saves and a cleaner who leaves
 * before the save ends. Each test waits for the first load, because an edit made earlier would
 * have no list to change.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { createStore } from '../../../reducers/store';
import { answerRequests } from '../../../services/answerRequests';
import { navigate } from '../../../utils/navigation';
import { useNotificationSettings } from './useNotificationSettings';

jest.mock('../../../utils/navigation', () => ({ navigate: jest.fn() }));
/**
 * Answers `isFocused` for the mocked navigation. A test sets it to false to act as if another
 * screen were in front.
 */
let mockIsInFront = true;
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ isFocused: () => mockIsInFront, dispatch: () => {}, getState: () => {} }),
  useRoute: () => ({ key: 'settings' }),
}));
const mockSnackbar = jest.fn();
jest.mock('../../../utils/snackbar', () => ({
  ...jest.requireActual('../../../utils/snackbar'),
  // The wrapper reads `mockSnackbar` only when it is called. The factory itself is hoisted above
  // that constant.
  showSnackbar: (options: object) => mockSnackbar(options),
}));

const read = 'GET /api/3.0/new-notification-settings';
const save = 'POST /api/3.0/cleaner/settings/notifications';
const loaded = { data: { data: { items: [{ notification_type: 'chat', in_app: true }] } } };

beforeEach(() => {
  mockIsInFront = true;
  // Clears the recorded calls of `navigate` and the snackbar, which are shared by the tests and
  // counted in them.
  jest.clearAllMocks();
  jest.spyOn(console, 'error').mockImplementation();
});

const open = () =>
  renderHook(() => useNotificationSettings('messages'), {
    wrapper: ({ children }: { children: ReactNode }) => <Provider store={createStore()}>{children}</Provider>,
  }).result;

// Covers a failed request, a body without `items` and a body whose `items` is null. All three must
// end as no data rather than as an empty list.
test.each([{ status: 500 }, { data: { data: [] } }, { data: { data: { items: null } } }])(
  'has no settings to save after the response %j',
  async (answer) => {
    answerRequests({ [read]: answer });
    const settings = open();
    await waitFor(() => expect(settings.current).toMatchObject({ loadingScreen: false, currentData: undefined }));
    // Replaces the bad answer, so that calling the load again shows that the hook recovers.
    answerRequests({ [read]: loaded });
    await act(() => settings.current.handleGetAllNotificationSettings());
    expect(settings.current.currentData?.items).toHaveLength(1);
  },
);

// The columns are the name, whether an edit is made, the status of the save, the expected
// `madeChanges` and the number of navigations.
test.each([
  ['keeps edits that the server refused', true, 500, true, 0],
  ['has no unsaved edits after a failed save without changes', false, 500, false, 0],
  ['leaves the screen after a successful save', true, 200, false, 1],
])('%s', async (_, hasEdits, status, madeChanges, ways) => {
  answerRequests({ [read]: loaded, [save]: { status } });
  const settings = open();
  await waitFor(() => expect(settings.current.loadingScreen).toBe(false));
  if (hasEdits) act(() => settings.current.handleUpdateValue(0, 'in_app', false));
  // Starts a new record of requests, so that `asked[0]` is the save and not the first load.
  const asked = answerRequests({ [save]: { status } });
  await act(() => settings.current.handleSendDataToSave());
  expect(asked[0]?.body).toMatchObject({ notification_settings: [{ type: 'chat', in_app: !hasEdits }] });
  // An error message of a later load would look as if the save had failed.
  expect(asked.slice(1).every(({ config }) => config.errorHandle === false)).toBe(true);
  expect(settings.current).toMatchObject({ madeChanges, loadingScreen: false, currentData: { items: [{ in_app: !hasEdits }] } });
  // `ways` is 1 only for the successful save, so it also selects the type of message expected
  // below.
  expect(navigate).toHaveBeenCalledTimes(ways);
  expect(mockSnackbar).toHaveBeenCalledWith(expect.objectContaining({ type: ways ? 'success' : 'error' }));
});

test("doesn't navigate if the cleaner has left during the save", async () => {
  answerRequests({ [read]: loaded });
  const settings = open();
  await waitFor(() => expect(settings.current.loadingScreen).toBe(false));
  mockIsInFront = false;
  // Only the load has a listed answer, and the test counts on the unlisted save succeeding.
  await act(() => settings.current.handleSendDataToSave());
  expect(mockSnackbar).toHaveBeenCalledWith(expect.objectContaining({ type: 'success' }));
  expect(navigate).not.toHaveBeenCalled();
});
