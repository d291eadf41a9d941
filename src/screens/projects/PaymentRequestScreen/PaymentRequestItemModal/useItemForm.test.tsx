import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { SnackbarProvider } from '../../../../providers/SnackbarProvider';
import { setProject } from '../../../../reducers/project';
import { createStore } from '../../../../reducers/store';
import { answerRequests } from '../../../../services/answerRequests';
import type { ProjectAnswer } from '../../../../services/projects';
import { useItemForm } from './useItemForm';

jest.mock('../../../../utils/navigation', () => ({ navigate: jest.fn() }));

const SAVE = 'POST /api/3.0/contractor/payment-requests/draft';
const soap = { title: 'Soap', description: 'Empty', quantity: 1, unitPrice: 3 };

test.each(['submit', 'handleDeleteItem'] as const)('two quick taps do it once: %s', async (button) => {
  const store = createStore();
  const draft = { items: [soap, { ...soap, title: 'Bulb' }] };
  const paymentRequests = [{ id: 1, status: { label: 'draft', token: 'Draft' }, draft }];
  store.dispatch(setProject({ id: 7, projectId: 70, isAssignment: true, paymentRequests } as unknown as ProjectAnswer));
  const asked = answerRequests({ [SAVE]: { data: { data: { draft } } } });
  const onClose = jest.fn();
  const { result } = renderHook(() => useItemForm(7, { ...soap, place: 0 }, onClose), {
    wrapper: ({ children }) => (
      <Provider store={store}>
        <SnackbarProvider>{children}</SnackbarProvider>
      </Provider>
    ),
  });
  const { [button]: press } = result.current;
  await act(() => Promise.all([press(), press()]));
  expect(asked.filter(({ request }) => request === SAVE)).toHaveLength(1);
  expect(onClose).toHaveBeenCalledTimes(1);
});
