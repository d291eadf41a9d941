/*
 * Renders the four notification category screens against fake server answers and presses their
 * controls as a user would. Each test mounts a real screen with a fresh Redux store through
 * `open`, which lets the first load finish before it returns. The settings go in as server items,
 * and the tests check what comes out: the title, the requests and the body of the save. Only the
 * navigation and the snackbar are mocked, so the real hook and the functions in `settings.ts` are
 * covered too.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Provider } from 'react-redux';
import { createStore } from '../../../reducers/store';
import { answerRequests } from '../../../services/answerRequests';
import type { SettingItem } from '../../../services/notificationSettings';
import { Messages, Projects, TeammatesAndBids, UserFeedback } from '.';
import { CheckboxSubProjectType } from './CheckboxSubProjectType';

/**
 * Holds the options that the screen last passed to `setOptions`, so that a test can read the
 * title. The `mock` prefix lets the hoisted `jest.mock` factories refer to such variables.
 */
let mockOptions: { title?: string };
const mockNavigation = {
  addListener: () => () => {},
  setOptions: (options: object) => {
    mockOptions = options;
  },
};
jest.mock('@react-navigation/native', () => ({
  useNavigation: () => mockNavigation,
  useRoute: () => ({ key: 'settings' }),
  useIsFocused: () => true,
}));
jest.mock('../../../utils/snackbar', () => ({ ...jest.requireActual('../../../utils/snackbar'), showSnackbar: () => {} }));
jest.mock('../../../utils/navigation', () => ({ navigate: jest.fn() }));

const read = 'GET /api/3.0/new-notification-settings';
const save = 'POST /api/3.0/cleaner/settings/notifications';

const item = (id: number, input_type: string, fields: Partial<SettingItem> = {}): SettingItem => ({
  notification_type_id: id,
  notification_type: `kind_${id}`,
  notification_category_key: 'all',
  input_type,
  title: `Kind ${id}`,
  in_app: true,
  email: null,
  mobile: false,
  ...fields,
});

async function open(Screen: ComponentType, items: SettingItem[]) {
  // The save is answered with status 500, which is enough here because the request body is
  // recorded before the answer matters. The screen also stays open, as the hook leaves it only
  // after a successful save.
  const asked = answerRequests({
    [read]: { data: { data: { items, options: { hours: ['8:00 AM', '9:00 AM'] } } } },
    [save]: { status: 500 },
  });
  jest.spyOn(console, 'error').mockImplementation();
  render(
    <Provider store={createStore()}>
      <Screen />
    </Provider>,
  );
  // Lets the pending promises settle, so that the load has updated the screen before a test looks
  // for its controls.
  await act(async () => {});
  return {
    asked,
    saved: async () => {
      await act(async () => fireEvent.press(screen.getByTestId('notification-settings-button-update')));
      // Gives undefined if no save was sent, so a button that does nothing makes the later
      // `toMatchObject` fail.
      return asked.find(({ request }) => request === save)?.body;
    },
  };
}

test.each([
  ['Customers & Offers', 'teammatesAndBids', TeammatesAndBids],
  ['Projects', 'projects', Projects],
  ['Messages', 'messages', Messages],
  ['User Feedback', 'user_feedback', UserFeedback],
])('the screen "%s" loads its settings', async (title, type, Screen) => {
  const { asked } = await open(Screen, []);
  expect(mockOptions.title).toBe(title);
  // The first recorded request must be the load, with the category in its query.
  expect(asked[0]?.request).toBe(`${read}?notificationSettingType=${type}`);
});

test('each control changes only its own setting, and unknown settings are saved unchanged', async () => {
  const choices = [15, 30].map((value) => ({ value, text: `${value} minutes` }));
  const { saved } = await open(Projects, [
    item(1, 'checkbox'),
    item(2, 'inputAndCheckbox', {
      notification_type: 'project_not_started_reminder',
      input_options: choices,
      key_to_change: 'reminder_minutes_since_project_started',
      reminder_minutes_since_project_started: 15,
    }),
    item(3, 'checkboxAndBigRadioButton', { titleRadioButton: 'Sound', radioButtonValue: true }),
    item(4, 'projectTypes', {
      projectTypes: [{ key: 'cleaning', in_app: false, email: null, mobile: null }],
      notificationQuestion: {
        immediately: { title: 'Immediately', currentActive: true },
        onceADay: { title: 'Once a day', currentActive: false, startAt: '8:00 AM' },
      },
    }),
    item(5, 'of tomorrow'),
  ]);
  // No control exists for the type `of tomorrow`, so the row is missing here, yet `kind_5` must
  // still be in the saved list below.
  expect(screen.queryByText('Kind 5')).toBeNull();

  fireEvent.press(screen.getByLabelText('notification-settings-single-checkbox-kind_1-mobile-unchecked'));
  fireEvent.press(screen.getByText('15 minutes'));
  fireEvent.press(screen.getByText('30 minutes'));
  fireEvent.press(screen.getByText('OK'));
  fireEvent.press(screen.getByRole('switch', { name: 'Sound' }));
  // `getByText` throws when nothing matches, so this line is itself a check that the switch has
  // changed.
  screen.getByText('Off');
  fireEvent.press(screen.getByText('Once a day'));
  fireEvent.press(screen.getByText('8:00 AM'));
  fireEvent.press(screen.getByText('9:00 AM'));
  // More than one OK button may be in the tree by now, so the last one is pressed. The cast is
  // needed because `at` may return undefined.
  fireEvent.press(screen.getAllByText('OK').at(-1) as never);

  // The array must have the same length and order, but each entry names only the fields of
  // interest. The 30 comes from the picked option: `settingsToSend` writes its value into the
  // field named by `key_to_change`.
  expect(await saved()).toMatchObject({
    notification_settings: [
      { in_app: true, email: null, mobile: true },
      { reminder_minutes_since_project_started: 30 },
      { radioButtonValue: false },
      { notificationQuestion: { immediately: { currentActive: false }, onceADay: { currentActive: true, startAt: '9:00 AM' } } },
      { notification_type: 'kind_5', mobile: false },
    ],
  });
});

// The second name can't be derived from its key by changing case, so the names need a lookup.
test.each([
  ['pool_cleaning', 'Pool Cleaning'],
  ['checkout', 'Checkout / Departure'],
])('the project type "%s" is called "%s"', (key, name) => {
  render(<CheckboxSubProjectType projectType={{ key, in_app: true, email: true, mobile: null }} change={jest.fn()} />);
  screen.getByText(name);
  screen.getByRole('checkbox', { name: `${name}, Email` });
});
