import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AdminSessionContext } from '../../hooks/useAdminSession';
import { ZelmoLogo } from '.';

jest.mock('../../utils/navigation', () => ({ navigate: jest.fn() }));
jest.mock('../../services/auth', () => ({ checkAdminSession: jest.fn() }));
const { navigate } = jest.requireMock('../../utils/navigation');
const { checkAdminSession } = jest.requireMock('../../services/auth');

const setAdminId = jest.fn();
const tap = (times: number) => {
  for (let i = 0; i < times; i += 1) fireEvent.press(screen.getByLabelText('Zelmo'));
};
const check = () =>
  act(async () => {
    fireEvent.press(screen.getByText('OK'));
  });

beforeEach(() => {
  jest.clearAllMocks();
  const authState = { adminSession: false, adminId: null };
  render(
    <AdminSessionContext.Provider value={{ authState, setAdminSession: () => {}, setAdminId }}>
      <ZelmoLogo currentLocale="en" />
    </AdminSessionContext.Provider>,
  );
});

test('only the tenth tap opens the log-in for administrators', () => {
  tap(9);
  expect(screen.queryByLabelText('Username')).toBeNull();
  tap(1);
  screen.getByLabelText('Username');
});

test.each([
  ['a valid log-in opens the administrator screen', 7, [['SecretAdminScreen']]],
  ['a response without an ID opens no screen', undefined, []],
])('%s', async (_, adminId, opened) => {
  tap(10);
  await check();
  expect(checkAdminSession).not.toHaveBeenCalled();

  checkAdminSession.mockResolvedValue(adminId);
  fireEvent.changeText(screen.getByLabelText('Username'), 'root');
  fireEvent.changeText(screen.getByLabelText('Password'), 'secret');
  await check();
  expect(navigate.mock.calls).toEqual(opened);
  expect(setAdminId.mock.calls).toEqual(opened.map(() => [adminId]));
});
