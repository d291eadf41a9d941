import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider as StoreProvider } from 'react-redux';
import { updateAllNotificationDisabled } from '../../reducers/contractor';
import { createStore } from '../../reducers/store';
import { NotificationsFooterBadge } from '.';

jest.mock('../../utils/navigation', () => ({ navigate: jest.fn() }));
const { navigate } = jest.requireMock('../../utils/navigation');
beforeEach(() => navigate.mockClear());

const warning = /You have disabled all notifications and reminders/;

function renderBadge() {
  const store = createStore();
  render(
    <StoreProvider store={store}>
      <NotificationsFooterBadge />
    </StoreProvider>,
  );
  expect(screen.queryByText(warning)).toBeNull();
  act(() => void store.dispatch(updateAllNotificationDisabled(true)));
  return store;
}

test.each([
  ['Change settings', true],
  ['Cancel', false],
])('"%s" opens the settings: %s', (button, opens) => {
  renderBadge();
  fireEvent.press(screen.getByText(warning));
  fireEvent.press(screen.getByText(button));
  expect(navigate).toHaveBeenCalledTimes(opens ? 1 : 0);
});

test('the close button hides the warning', () => {
  const store = renderBadge();
  fireEvent.press(screen.getByLabelText('Close'));
  expect(screen.queryByText(warning)).toBeNull();
  expect(store.getState().contractor.allNotificationsDisabled).toBe(false);
});
