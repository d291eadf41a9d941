import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { setProject } from '../../../reducers/project';
import { createStore } from '../../../reducers/store';
import { http } from '../../../services/http';
import type { ProjectAnswer } from '../../../services/projects';
import { KeyNestPickupDetails } from '.';

jest.mock('../../../platform/permissions', () => ({ permissions: {} }));
const mockNavigation = { setOptions: () => {}, isFocused: () => true, addListener: () => () => {} };
jest.mock('@react-navigation/native', () => ({ useNavigation: () => mockNavigation, useIsFocused: () => true }));
jest.mock('../../../utils/navigation', () => ({ navigate: jest.fn() }));

test("shows the code while the key's availability is still loading", async () => {
  let answer = (_: object) => {};
  jest.spyOn(http, 'get').mockReturnValue(
    new Promise((resolve) => {
      answer = resolve;
    }),
  );
  const store = createStore();
  const today = new Date().toISOString();
  const propertyAccessIntegration = { platform_id: 13, listing_id: '88', url: 'key', extra_data: null };
  const job = { id: 1, isAssignment: true, accessCode: 'KN-1', begin_time_iso: today, end_time_iso: today, propertyAccessIntegration };
  store.dispatch(setProject(job as unknown as ProjectAnswer));
  render(
    <Provider store={store}>
      <KeyNestPickupDetails />
    </Provider>,
  );
  expect(screen.getByLabelText('KN-1')).toBeOnTheScreen();
  expect(screen.queryByText(/available/i)).toBeNull();
  await act(async () => answer({ data: { isAvailable: true, lastUser: '' } }));
  expect(screen.getByText('Available')).toBeOnTheScreen();
});
