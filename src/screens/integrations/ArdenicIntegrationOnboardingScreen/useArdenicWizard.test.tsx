import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { createStore } from '../../../reducers/store';
import { answerRequests } from '../../../services/answerRequests';
import { useArdenicWizard } from './useArdenicWizard';

const mockNavigation = { goBack: () => {}, dispatch: () => {} };
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => mockNavigation,
  useRoute: () => ({ key: 'wizard' }),
}));

test.each([
  ['stays on the step if it is refused', { status: 422 }, true, 4],
  ['continues if it is accepted without account data', { data: {} }, false, 5],
  ['continues if only the response is lost', 'no connection' as const, false, 5],
  ['stays on the step if the request is lost', 'no connection' as const, true, 4],
])('on a double tap, the wizard sends the rate once and %s', async (_, answer, canOptInArdenic, step) => {
  jest.spyOn(console, 'error').mockImplementation();
  const join = 'POST /api/3.0/cleaner/settings/integrations/opt-in-ardenic';
  const asked = answerRequests({ [join]: answer, 'GET /api/3.0/contractors/contractor-data': { data: { canOptInArdenic } } });
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={createStore()}>{children}</Provider>;
  const wizard = renderHook(useArdenicWizard, { wrapper }).result;
  await act(async () => {});
  for (const _step of [1, 2, 3]) await act(() => wizard.current.goOn());
  act(() => wizard.current.rate.typeRate('35.50'));
  await act(() => Promise.all([wizard.current.goOn(), wizard.current.goOn()]));
  expect(wizard.current).toMatchObject({ step, account: undefined, isLoading: false });
  expect(asked.filter(({ request }) => request === join).map(({ body }) => body)).toEqual([{ hourlyPricePerPerson: 35.5 }]);
});
