import { act, renderHook } from '@testing-library/react-native';
import { AxiosError, type AxiosResponse } from 'axios';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { createStore } from '../../../reducers/store';
import { http } from '../../../services/http';
import { useRotamintWizard } from './useRotamintWizard';

const mockSnackbar = jest.fn();
jest.mock('../../../utils/snackbar', () => ({
  ...jest.requireActual('../../../utils/snackbar'),
  showSnackbar: (options: object) => mockSnackbar(options),
}));

const get = jest.spyOn(http, 'get');
const post = jest.spyOn(http, 'post');
const answered = (status: number) => new AxiosError('', '', undefined, undefined, { status } as AxiosResponse);

let answerCheck = (_: boolean) => {};
let link: object | null;

async function open() {
  get.mockImplementation((path) =>
    path.includes('email-has')
      ? new Promise((resolve) => {
          answerCheck = (emailAlreadyExists) => resolve({ data: { data: { emailAlreadyExists } } });
        })
      : path.endsWith('integrations/rotamint')
        ? Promise.resolve({ data: { data: link } })
        : // The cleaner's record. The wizard doesn't wait for it.
          new Promise(() => {}),
  );
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={createStore()}>{children}</Provider>;
  const { result } = renderHook(() => useRotamintWizard(), { wrapper });
  act(() => result.current.goOn());
  act(() => result.current.goOn());
  return result;
}

beforeEach(() => {
  jest.clearAllMocks();
  link = null;
  jest.spyOn(console, 'error').mockImplementation(() => {});
});

test("a double tap creates one account, and a late email check doesn't hide its password", async () => {
  post.mockResolvedValue({ data: { data: { email: 'a@example.com', password: 'secret' } } });
  const result = await open();
  await act(() => Promise.all([result.current.create(), result.current.create()]));
  expect(post).toHaveBeenCalledTimes(1);
  await act(async () => answerCheck(true));
  expect(result.current).toMatchObject({ step: 4, hasAccount: false, outcome: { isRefused: false, password: 'secret' } });
});

test('an email address that is linked to somebody else ends the wizard', async () => {
  post.mockRejectedValue(answered(403));
  const result = await open();
  await act(() => result.current.create());
  expect(result.current).toMatchObject({ step: 4, outcome: { isRefused: true } });
});

test('after a lost response, the new account is found without its password', async () => {
  post.mockRejectedValue(new AxiosError('Network Error'));
  link = { created_at: '2026-01-01' };
  const result = await open();
  await act(() => result.current.create());
  expect(result.current).toMatchObject({ step: 4, outcome: { isRefused: false, mayLackPassword: true } });
});

test.each([
  ['status 500', answered(500)],
  ['status 422', answered(422)],
  ['a lost request', new AxiosError('Network Error')],
])('after %s, the cleaner sees an error and can try again', async (_, failure) => {
  post.mockRejectedValue(failure);
  const result = await open();
  await act(() => result.current.create());
  expect(mockSnackbar).toHaveBeenCalledWith({ message: expect.stringContaining('Unexpected error') });
  expect(result.current).toMatchObject({ step: 3, isCreating: false });
});
