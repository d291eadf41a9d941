import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { SnackbarProvider } from '../../../../providers/SnackbarProvider';
import { setProject } from '../../../../reducers/project';
import { createStore } from '../../../../reducers/store';
import { answerRequests } from '../../../../services/answerRequests';
import type { ProjectAnswer } from '../../../../services/projects';
import { type ListedItem, useItemForm } from './useItemForm';

jest.mock('../../../../utils/navigation', () => ({ navigate: jest.fn() }));
jest.mock('../../../../platform/permissions', () => ({}));

const SAVE = 'POST /api/3.0/contractor/payment-requests/draft';
const LOAD = 'GET /api/3.0/contractors/assignments/7';
const soap = { title: 'Soap', description: 'Empty', quantity: 1, unitPrice: 3 };
const bulb = { ...soap, title: 'Bulb' };
const job = (...items: (typeof soap)[]) => {
  const paymentRequests = [{ id: 1, status: { label: 'draft', token: 'Draft' }, draft: { items } }];
  return { id: 7, projectId: 70, isAssignment: true, paymentRequests } as unknown as ProjectAnswer;
};

/** Opens the form for the soap, the first item when the job was opened. `now` is the server's current record of the job. */
function open(now: ProjectAnswer, listed: ListedItem | null = { ...soap, place: 0 }) {
  const store = createStore();
  store.dispatch(setProject(job(soap, bulb)));
  const asked = answerRequests({ [SAVE]: { data: { data: { draft: {} } } }, [LOAD]: { data: now } });
  const onClose = jest.fn();
  const { result } = renderHook(() => useItemForm(7, listed ?? undefined, onClose), {
    wrapper: ({ children }) => (
      <Provider store={store}>
        <SnackbarProvider>{children}</SnackbarProvider>
      </Provider>
    ),
  });
  return { form: result.current, onClose, saves: () => asked.filter(({ request }) => request === SAVE) };
}

const itemsOf = (save?: { body: unknown }) => JSON.parse(new Map(save?.body as Iterable<[string, string]>).get('draft') ?? '{}').items;

test.each(['submit', 'handleDeleteItem'] as const)('a second tap is ignored: %s', async (button) => {
  const { form, onClose, saves } = open(job(soap, bulb));
  const { [button]: press } = form;
  await act(() => Promise.all([press(), press()]));
  expect(saves()).toHaveLength(1);
  expect(onClose).toHaveBeenCalledTimes(1);
});

test.each([
  ['another phone has moved the item', [bulb, soap]],
  ['another phone has deleted the item', [bulb]],
  ['the fields arrive in another order', [{ unitPrice: 3, quantity: 1, description: 'Empty', title: 'Soap' }, bulb]],
])('no other item is deleted if %s', async (_, items) => {
  const { form, saves } = open(job(...items));
  await act(() => form.handleDeleteItem());
  expect(itemsOf(saves()[0])).toEqual([bulb]);
});

test.each([
  ['new', null, [soap, bulb], [soap, bulb, { ...soap, unitPrice: 12 }]],
  ['changed', { ...soap, place: 0 }, [soap, bulb], [{ ...soap, unitPrice: 12 }, bulb]],
])("a %s item isn't saved twice after a lost response", async (_, listed, before, after) => {
  const { form } = open(job(...before), listed);
  form.reset({ ...soap, unitPrice: 12 });
  answerRequests({ [SAVE]: 'no connection', [LOAD]: { data: job(...before) } });
  await act(() => form.submit());
  const asked = answerRequests({ [SAVE]: { data: { data: { draft: {} } } }, [LOAD]: { data: job(...after) } });
  await act(() => form.submit());
  expect(itemsOf(asked.find(({ request }) => request === SAVE))).toEqual(after);
});
