import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { SnackbarContext } from '../../../hooks/useSnackbarContext';
import { confirmNewPassword } from '../../../services/oneTimeCodes';
import { unfinishedLogout } from '../../../utils/unfinishedLogout';
import { useNewPassword } from './useNewPassword';

const mockForgetPassword = jest.fn(async () => {});
jest.mock('../../../hooks/useHardwareAuthContext', () => ({ useHardwareAuthContext: () => ({ forgetPassword: mockForgetPassword }) }));
jest.mock('../../../services/oneTimeCodes', () => ({ confirmNewPassword: jest.fn() }));
const confirm = jest.mocked(confirmNewPassword);

const snackbar = { visible: false, openSnackbar: () => {}, closeSnackbar: () => {} };
const wrapper = ({ children }: { children: ReactNode }) => <SnackbarContext.Provider value={snackbar}>{children}</SnackbarContext.Provider>;

test('a saved password replaces what the phone kept of the last log-in; a refused one leaves it', async () => {
  await unfinishedLogout.remember();
  const onSaved = jest.fn();
  const { result } = renderHook(() => useNewPassword('token-1', onSaved), { wrapper });
  act(() => {
    result.current.fields.onChangePassword('eight888');
    result.current.fields.onChangePasswordConfirmation('eight888');
  });
  const save = () => act(() => result.current.saveNewPassword());

  confirm.mockRejectedValueOnce(new Error('refused')).mockResolvedValueOnce();
  await save();
  expect([mockForgetPassword.mock.calls.length, await unfinishedLogout.exists(), onSaved.mock.calls.length]).toEqual([0, true, 0]);

  await save();
  expect([mockForgetPassword.mock.calls.length, await unfinishedLogout.exists(), onSaved.mock.calls.length]).toEqual([1, false, 1]);
});
