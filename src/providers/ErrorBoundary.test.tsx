/*
 * Makes a screen crash on demand and presses the error message's button, to check when the
 * boundary remounts its children and when it restarts the app.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { updates } from '../platform/updates';
import { ErrorBoundary } from './ErrorBoundary';

jest.mock('../platform/updates', () => ({ updates: { areOffered: true, restart: jest.fn(async () => {}) } }));

/**
 * Read at each render, so a test can repair the screen before it presses the button.
 */
let isBroken = false;

function Screen() {
  if (isBroken) throw new Error('No such module');
  return <Text>Home</Text>;
}

test('the first crash remounts the screens, and the second restarts the app', () => {
  jest.spyOn(console, 'error').mockImplementation();
  const open = () =>
    render(
      <ErrorBoundary>
        <Screen />
      </ErrorBoundary>,
    );
  const press = () => fireEvent.press(screen.getByText('OK'));

  isBroken = true;
  open();
  isBroken = false;
  press();
  screen.getByText('Home');
  expect(updates.restart).not.toHaveBeenCalled();

  isBroken = true;
  open();
  // This new boundary hasn't remounted anything yet, so it tries that first. The screen is still
  // broken and crashes again.
  press();
  expect(updates.restart).not.toHaveBeenCalled();
  // Comes within 60 seconds of the remount, so the app restarts.
  press();
  expect(updates.restart).toHaveBeenCalledTimes(1);
});
