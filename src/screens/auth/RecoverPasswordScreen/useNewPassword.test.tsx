import { act, renderHook } from '@testing-library/react-native';
import { AxiosError } from 'axios';
import { requestAccountToken } from '../../../services/auth';
import { confirmNewPassword } from '../../../services/oneTimeCodes';
import { unfinishedLogout } from '../../../utils/unfinishedLogout';
import { useNewPassword } from './useNewPassword';

const mockForgetPassword = jest.fn(async () => {});
jest.mock('../../../hooks/useHardwareAuthContext', () => ({
  useHardwareAuthContext: () => ({ forgetPassword: mockForgetPassword, hardwareAuthState: { email: 'ana@example.com' } }),
}));
jest.mock('../../../services/auth', () => ({ requestAccountToken: jest.fn(async () => undefined) }));
jest.mock('../../../services/oneTimeCodes', () => ({ confirmNewPassword: jest.fn() }));
const confirm = jest.mocked(confirmNewPassword);

function typePassword(typedEmail: string, onSaved: () => void) {
  const { result } = renderHook(() => useNewPassword('token-1', typedEmail, onSaved));
  act(() => {
    result.current.fields.onChangePassword('eight888');
    result.current.fields.onChangePasswordConfirmation('eight888');
  });
  return () => act(() => result.current.saveNewPassword());
}

test('the stored password is only removed after the new password is saved', async () => {
  await unfinishedLogout.remember({ email: 'ana@example.com', deviceId: 'device-1' });
  const onSaved = jest.fn();
  const save = typePassword('', onSaved);

  confirm.mockRejectedValueOnce(new Error('refused')).mockResolvedValueOnce();
  await save();
  expect([mockForgetPassword.mock.calls.length, await unfinishedLogout.exists(), onSaved.mock.calls.length]).toEqual([0, true, 0]);

  await save();
  expect([mockForgetPassword.mock.calls.length, await unfinishedLogout.exists(), onSaved.mock.calls.length]).toEqual([1, false, 1]);
});

test.each([
  ['eva@example.com', 'eva@example.com'],
  ['', 'ana@example.com'],
])('a lost response counts as saved if the new password logs in (typed: "%s", tried: %s)', async (typedEmail, email) => {
  confirm.mockRejectedValueOnce(new AxiosError('Network Error'));
  jest.mocked(requestAccountToken).mockResolvedValueOnce('access');
  const onSaved = jest.fn();
  await typePassword(typedEmail, onSaved)();
  expect(requestAccountToken).toHaveBeenLastCalledWith({ email, password: 'eight888' }, { errorHandle: false });
  expect(onSaved).toHaveBeenCalledTimes(1);
});
