/*
 * Drives the snackbar from outside React, as the app does, by calling `showSnackbar` and
 * `takeFailureAway` while an empty provider is mounted. Fake timers make closing depend on `pass`
 * alone, so the tests can check the moments just before and after a timeout.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { showSnackbar, takeFailureAway } from '../utils/snackbar';
import { SnackbarProvider } from './SnackbarProvider';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * Timers that fire change React state, so the clock is moved inside `act`.
 */
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

test('a message that replaces another stays for its full timeout', () => {
  render(<SnackbarProvider>{null}</SnackbarProvider>);
  act(() => showSnackbar({ message: 'First', timeout: 8000 }));
  pass(6000);
  act(() => showSnackbar({ message: 'Second', timeout: 8000 }));
  // The first message would have closed 2000 ms into this wait. The second is still there after
  // 7900 of its 8000 ms, and gone after 8100.
  pass(7900);
  expect(screen.getByText('Second')).toBeOnTheScreen();
  pass(200);
  expect(screen.queryByTestId('snackbar-container')).toBeNull();
});

test('the callback runs only when the cleaner closes the message', () => {
  const afterCloseSnackbar = jest.fn();
  render(<SnackbarProvider>{null}</SnackbarProvider>);
  act(() => showSnackbar({ message: 'Saved', afterCloseSnackbar }));
  pass(4100);
  expect(afterCloseSnackbar).not.toHaveBeenCalled();

  act(() => showSnackbar({ message: 'Saved', afterCloseSnackbar, textButtonClose: 'OK' }));
  fireEvent.press(screen.getByText('OK'));
  expect(afterCloseSnackbar).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Saved')).toBeNull();
});

test('a later success hides only the error message of the same request', () => {
  render(<SnackbarProvider>{null}</SnackbarProvider>);
  act(() => showSnackbar({ message: 'Saved', type: 'success' }));
  // Without a moment, it may close an error message, but must leave a success alone.
  act(() => takeFailureAway());
  screen.getByText('Saved');
  act(() => showSnackbar({ message: 'Not saved' }));
  // Silent requests that failed earlier or later, and then succeeded, don't close the message.
  for (const moment of [-5000, 1]) act(() => takeFailureAway(Date.now() + moment));
  screen.getByText('Not saved');
  // The fake clock stands still between the calls, so this is exactly the moment at which the
  // message was shown, unlike 5000 ms earlier or 1 ms later.
  act(() => takeFailureAway(Date.now()));
  expect(screen.queryByText('Not saved')).toBeNull();
});
