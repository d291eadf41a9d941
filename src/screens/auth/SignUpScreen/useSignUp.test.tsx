import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider as StoreProvider } from 'react-redux';
import { createStore } from '../../../reducers/store';
import { answerRequests } from '../../../services/answerRequests';
import { navigate } from '../../../utils/navigation';
import { registerSnackbar } from '../../../utils/snackbar';
import { useSignUp } from './useSignUp';

let mockIsInFront = true;
jest.mock('@react-navigation/native', () => ({ useNavigation: () => ({ isFocused: () => mockIsInFront }) }));
jest.mock('../../../platform/device', () => ({ device: { id: async () => 'device-1' } }));
jest.mock('../../../platform/secureStorage', () => ({ secureStorage: { setItem: async () => {} } }));
jest.mock('../../../services/analytics', () => ({ track: jest.fn() }));
jest.mock('../../../utils/navigation', () => ({ navigate: jest.fn() }));
const openSnackbar = jest.fn();
registerSnackbar(openSnackbar);
beforeEach(() => jest.clearAllMocks());

const create = 'POST /api/1.0/contractors/new';
const logIn = 'POST /oauth/token';
const token = { data: { access_token: 'abc' } };
const rosa = { firstName: 'Rosa', lastName: 'Díaz', email: 'rosa@example.com', password: 'eight888', agreesPrivacy: true } as never;

const wrapper = ({ children }: { children: ReactNode }) => <StoreProvider store={createStore()}>{children}</StoreProvider>;

test.each([
  ['no second account', { [logIn]: token }, [logIn]],
  ['the missing account', { [create]: { status: 201 }, [logIn]: { status: 401 } }, [logIn, create, logIn]],
])('after a lost response, a retry creates %s', async (_, answers, requests) => {
  const { result } = renderHook(() => useSignUp(), { wrapper });
  answerRequests({ [create]: 'no connection' });
  await act(() => result.current.signUp(rosa));
  expect(openSnackbar).toHaveBeenCalledTimes(1);

  const asked = answerRequests(answers);
  await act(() => result.current.signUp(rosa));
  expect(asked.map(({ request }) => request).slice(0, 3)).toEqual(expect.arrayContaining(requests));
  expect(asked.filter(({ request }) => request === create)).toHaveLength(requests.filter((request) => request === create).length);
});

test.each([true, false])('the app opens only if the sign-up is focused: %s', async (isInFront) => {
  mockIsInFront = isInFront;
  answerRequests({ [create]: { status: 201 }, [logIn]: token });
  const { result } = renderHook(() => useSignUp(), { wrapper });
  await act(() => result.current.signUp(rosa));
  expect(openSnackbar).toHaveBeenCalledWith(expect.objectContaining({ type: 'success' }));
  expect(navigate).toHaveBeenCalledTimes(isInFront ? 1 : 0);
});
