import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider as StoreProvider } from 'react-redux';
import { copyText } from '../../platform/clipboard';
import { SnackbarProvider } from '../../providers/SnackbarProvider';
import { store } from '../../reducers/store';
import { VersionNumber } from '.';

jest.mock('../../platform/permissions', () => {
  const granted = { status: async () => 'granted' };
  return { permissions: { camera: granted, photoLibrary: granted, notifications: granted, location: granted } };
});
jest.mock('../../platform/network', () => ({ connectionType: async () => 'wifi' }));
jest.mock('../../platform/device', () => ({ device: { modelName: 'Phone 7', id: async () => '0123456789abcdef' } }));
jest.mock('../../platform/clipboard', () => ({ copyText: jest.fn() }));
const copy = jest.mocked(copyText);

const show = (detailed: boolean) =>
  render(
    <StoreProvider store={store}>
      <SnackbarProvider>
        <VersionNumber detailed={detailed} />
      </SnackbarProvider>
    </StoreProvider>,
  );

const tap = (times: number) => {
  for (let i = 0; i < times; i++) fireEvent.press(screen.getByTestId('version-number'));
};

test('five taps show the developer information, which can be copied', async () => {
  show(true);
  tap(4);
  expect(screen.queryByText('DEV INFORMATION')).toBeNull();
  tap(1);
  await waitFor(() => expect(screen.getByText('Phone 7')).toBeOnTheScreen());

  copy.mockResolvedValueOnce(false);
  await act(async () => fireEvent.press(screen.getByText('Copy')));
  expect(screen.queryByText('Copied to clipboard')).toBeNull();

  copy.mockResolvedValueOnce(true);
  await act(async () => fireEvent.press(screen.getByText('Copy')));
  expect(screen.getByText('Copied to clipboard')).toBeOnTheScreen();
  const lines = copy.mock.calls[0]?.[0].split('\n');
  expect(lines).toHaveLength(14);
  expect(lines?.slice(0, 2)).toEqual(['Email: ', 'Device Model: Phone 7']);
  expect(lines).toContain('Device ID: abcdef');
});

test('on the login form the taps do nothing', () => {
  show(false);
  tap(5);
  expect(screen.queryByText('DEV INFORMATION')).toBeNull();
});
