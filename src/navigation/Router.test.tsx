/*
 * Renders the real `Router` with a real store, and replaces the app and the log-in screen with
 * plain texts, so that the visible text tells which side is shown.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { HardwareAuthContext, type HardwareAuthContextValue } from '../hooks/useHardwareAuthContext';
import { updateIsLoggedIn } from '../reducers/navigation';
import { resetStore } from '../reducers/rootReducer';
import { createStore } from '../reducers/store';
import { Router } from './Router';

/**
 * Jest hoists `jest.mock` above the imports and lets a factory use outer variables only if their
 * names start with `mock`.
 */
const mockScreen = (text: string) => () => <Text>{text}</Text>;
jest.mock('../platform/push', () => ({ push: {} }));
jest.mock('./loggedStack', () => ({ loggedStack: { component: () => mockScreen('the app') } }));
// `AuthLoader` stays real, so the way to the log-in runs through its own code.
jest.mock('./routes/login', () => ({
  loginRoutes: [
    { name: 'AuthLoader', screen: () => require('../screens/auth/AuthLoader').AuthLoader },
    { name: 'LoginScreen', screen: () => mockScreen('the log-in') },
  ],
}));

test('recreated screens show the app to a logged-in cleaner, and the log-in after a log-out', async () => {
  const store = createStore();
  // Dispatched before rendering, so the first render already finds a logged-in cleaner.
  store.dispatch(updateIsLoggedIn(true));
  const mergeHardwareAuthState = jest.fn();
  render(
    <Provider store={store}>
      <HardwareAuthContext.Provider value={{ mergeHardwareAuthState } as Partial<HardwareAuthContextValue> as HardwareAuthContextValue}>
        <Router />
      </HardwareAuthContext.Provider>
    </Provider>,
  );
  expect(await screen.findByText('the app')).toBeVisible();
  expect(mergeHardwareAuthState).toHaveBeenCalledWith({ onboarding: null });

  // `act` lets the updates that follow the reset finish before the next check.
  await act(async () => store.dispatch(resetStore()));
  expect(await screen.findByText('the log-in')).toBeVisible();
});
