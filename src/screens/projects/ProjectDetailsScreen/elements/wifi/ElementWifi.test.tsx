import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { copyText } from '../../../../../platform/clipboard';
import { connectionType } from '../../../../../platform/network';
import { storage } from '../../../../../platform/storage';
import { registerSnackbar } from '../../../../../utils/snackbar';
import { ElementWifi, type ElementWifiProps } from './ElementWifi';

const mockNavigation = { isFocused: () => true, addListener: () => () => {} };
jest.mock('@react-navigation/native', () => ({ useNavigation: () => mockNavigation }));
jest.mock('../../../../../platform/clipboard', () => ({ copyText: jest.fn(async () => true) }));
jest.mock('../../../../../platform/network', () => ({
  connectionType: jest.fn(async () => 'cellular'),
  onNetworkChange: () => () => {},
}));
const copy = jest.mocked(copyText);

const openSnackbar = jest.fn();
registerSnackbar(openSnackbar);
const home = {
  projectId: 42,
  propertyAlias: 'Loft',
  wifiName: 'Guest',
  wifiPassword: 'sunrise',
  isAssignment: true,
  projectCompleted: false,
};
const element = (props: Partial<ElementWifiProps>) => (
  <>
    <ElementWifi {...home} {...props} />
  </>
);
const settle = () => act(async () => {});

async function open(props: Partial<ElementWifiProps> = {}) {
  render(element(props));
  await settle();
}
const follow = jest.spyOn(AppState, 'addEventListener');
async function leaveAndReturn() {
  for (const state of ['background', 'active'] as const) act(() => follow.mock.calls.forEach(([, change]) => void change(state)));
  await settle();
}
const prompt = () => screen.queryByText('Wi-Fi Available');
/** Index 0 is the button of the element, 1 that of the prompt. */
const pressCopy = async (index: number) => {
  for (const button of screen.getAllByText('Copy password').slice(index, index + 1)) fireEvent.press(button);
  await settle();
};

beforeEach(async () => {
  openSnackbar.mockClear();
  await storage.removeItem('MODAL_WIFI_PROJECT_142');
});

test.each<[string, Partial<ElementWifiProps>]>([
  ['an offer', { isAssignment: false }],
  ['a completed job', { projectCompleted: true }],
  ['a home without a network', { wifiName: null }],
])('%s shows neither the network nor the prompt', async (_, props) => {
  await open(props);
  expect(screen.toJSON()).toBeNull();
});

test.each([
  ['', 'Password: Not provided'],
  [null, 'Password: Not required'],
])('with the password %j there is nothing to copy', async (wifiPassword, text) => {
  await open({ wifiPassword });
  expect(screen.getByText(text)).toBeOnTheScreen();
  expect(screen.queryByText('Copy password')).toBeNull();
});

test('the prompt is shown for each project until dismissed, but not on Wi-Fi', async () => {
  jest.mocked(connectionType).mockResolvedValueOnce('wifi');
  await open();
  expect(prompt()).toBeNull();
  await leaveAndReturn();
  expect(prompt()).toBeOnTheScreen();
  fireEvent.press(screen.getByTestId('modal-backdrop'));
  screen.unmount();

  await open();
  expect(prompt()).toBeNull();
  screen.rerender(element({ projectId: 43 }));
  await settle();
  expect(prompt()).toBeOnTheScreen();
});

test('copying the password shows a message and, in the prompt, dismisses it', async () => {
  await open();
  await pressCopy(0);
  expect(copy).toHaveBeenCalledWith('sunrise');
  expect(await storage.getItem('MODAL_WIFI_PROJECT_142')).toBeNull();

  await pressCopy(1);
  expect(await storage.getItem('MODAL_WIFI_PROJECT_142')).toBe('true');
  expect(openSnackbar).toHaveBeenCalledTimes(2);
  expect(openSnackbar).toHaveBeenLastCalledWith(
    expect.objectContaining({ type: 'success', message: 'Password copied to your clipboard!' }),
  );
});

test("an error is shown if copying fails, and the prompt isn't dismissed", async () => {
  await open();
  copy.mockRejectedValueOnce(new Error('not allowed'));
  await pressCopy(1);
  expect(openSnackbar).toHaveBeenCalledWith({ message: expect.stringContaining('Something went wrong') });
  expect(await storage.getItem('MODAL_WIFI_PROJECT_142')).toBeNull();
});
