import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { AppState, Text, TextInput } from 'react-native';
import { Provider } from 'react-redux';
import { onNetworkChange } from '../../platform/network';
import { setChecklistItems } from '../../reducers/checklist';
import { setProjectInventoryItems } from '../../reducers/inventory';
import { setProject, updateChangeReason } from '../../reducers/project';
import { createStore } from '../../reducers/store';
import { answerRequests } from '../../services/answerRequests';
import type { ChecklistItemRecord, InventoryItem } from '../../services/job';
import type { ProjectAnswer } from '../../services/projects';
import { deviceEvents } from '../../utils/deviceEvents';
import { registerSnackbar } from '../../utils/snackbar';
import { useScreenProject } from './useScreenProject';
import { useScreenRecord } from './useScreenRecord';

let mockIsFocused = true;
jest.mock('../../platform/permissions', () => ({ permissions: {} }));
jest.mock('@react-navigation/native', () => ({
  useIsFocused: () => mockIsFocused,
  useNavigation: () => ({ isFocused: () => mockIsFocused }),
}));
jest.mock('../../utils/navigation', () => ({ navigate: jest.fn() }));
jest.mock('../../platform/network', () => ({ onNetworkChange: jest.fn(() => () => {}) }));

const job = (id: number) => ({ id, projectId: 100 + id, isAssignment: true, propertyAlias: `Home ${id}` }) as unknown as ProjectAnswer;

function Note() {
  const { project, isInStore, cover } = useScreenProject();
  const [note, setNote] = useState('');
  return (
    <>
      <Text>{`${project.propertyAlias}, ${project.changeReason}, ${isInStore ? 'may send' : 'waits'}`}</Text>
      <TextInput testID="note" value={note} onChangeText={setNote} />
      {cover}
    </>
  );
}

test('when focused again, a screen reloads its own job and keeps the typed text', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const store = createStore();
  store.dispatch(setProject(job(1)));
  store.dispatch(updateChangeReason('Late guests'));
  const view = () => (
    <Provider store={store}>
      <Note />
    </Provider>
  );
  const { rerender } = render(view());
  fireEvent.changeText(screen.getByTestId('note'), 'The key is stuck');

  const own = '/api/3.0/contractors/assignments/1';
  const asked = answerRequests({ [`GET ${own}`]: 'no connection' });
  mockIsFocused = false;
  rerender(view());
  act(() => void store.dispatch(setProject(job(2))));
  screen.getByText('Home 1, Late guests, waits');
  expect(asked).toEqual([]);

  mockIsFocused = true;
  await act(async () => rerender(view()));
  answerRequests({ [`GET ${own}`]: { data: job(1) } });
  await act(async () => fireEvent.press(screen.getByTestId('reload-button')));
  screen.getByText('Home 1, Late guests, may send');
  expect(screen.getByTestId('note')).toHaveProp('value', 'The key is stuck');
  expect(screen.queryByTestId('reload-button')).toBeNull();
});

test('a record is loaded again if its load has ended without it', async () => {
  mockIsFocused = true;
  const isLoading = new Promise(() => {});
  const reopen = jest.fn().mockReturnValue(isLoading).mockResolvedValueOnce(undefined);
  renderHook(() => useScreenRecord({ item: {}, id: 2, screenId: 1, reopen }));
  await act(async () => {});
  expect(reopen).toHaveBeenCalledTimes(2);
});

test.each([
  ['another offer', { ...job(2), isAssignment: false }],
  ['a job with the same id', job(1)],
])('the screen of an offer reloads it after %s was opened', async (_, other) => {
  const offer = { ...job(1), isAssignment: false };
  const store = createStore();
  store.dispatch(setProject(offer));
  mockIsFocused = false;
  const view = () => (
    <Provider store={store}>
      <Note />
    </Provider>
  );
  const { rerender } = render(view());
  act(() => void store.dispatch(setProject(other)));
  answerRequests({ 'GET /api/3.0/contractors/project-offers/1': { data: offer } });
  mockIsFocused = true;
  await act(async () => rerender(view()));
  screen.getByText(/^Home 1, .* may send$/);
  expect(store.getState().project).toMatchObject({ id: 1, isAssignment: false });
});

test.each([
  ['the app returns from the background', jest.spyOn(AppState, 'addEventListener'), 1, ['background', 'active']],
  ['the phone is online again', jest.mocked(onNetworkChange), 0, ['online', 'offline', 'online']],
])('when %s, the job, its checklist and its inventory are reloaded', async (_, follow, place, changes) => {
  jest.useFakeTimers();
  follow.mockClear();
  const store = createStore();
  store.dispatch(setProject(job(1)));
  const item = { id: 5, description: 'Mop the floors', comment: null } as ChecklistItemRecord;
  store.dispatch(setChecklistItems([item], 101));
  const towels = { id: 8, name: 'Towels', tracking_type: 'precise', quantity: null } as InventoryItem;
  store.dispatch(setProjectInventoryItems([towels]));
  render(
    <Provider store={store}>
      <Note />
    </Provider>,
  );
  const comment = 'The floor is cracked';
  const asked = answerRequests({
    'GET /api/3.0/contractors/assignments/1': { data: { ...job(1), completed: true } },
    'GET /api/3.0/contractors/assignments/project/101/checklist?new=true': { data: { checklistItems: [{ ...item, comment }] } },
    'GET /api/3.0/accounts/inventories/reports/101': { data: [{ ...towels, quantity: 5 }] },
  });
  const tell = (change: string) => follow.mock.calls.forEach((given) => void (given[place] as (change: string) => void)(change));
  for (const change of changes) await act(async () => tell(change));
  await act(async () => jest.advanceTimersByTime(1000));
  jest.useRealTimers();
  expect(asked).toHaveLength(3);
  expect(store.getState()).toMatchObject({
    project: { completed: true },
    checklist: { items: [{ comment }] },
    inventory: { items: [{ quantity: 5 }] },
  });
});

test("a job that was opened after its cancellation isn't reported at each return to the app", async () => {
  const follow = jest.spyOn(AppState, 'addEventListener').mockClear();
  const store = createStore();
  store.dispatch(setProject({ ...job(1), deleted_at: '2024-05-02' }));
  render(
    <Provider store={store}>
      <Note />
    </Provider>,
  );
  const asked = answerRequests({});
  for (const state of ['background', 'active'] as const) await act(async () => follow.mock.calls.forEach(([, tell]) => void tell(state)));
  expect(asked).toEqual([]);
});

test('a cancelled job is reported only while its screen is focused', () => {
  const tell = jest.fn();
  const stop = registerSnackbar(tell);
  const store = createStore();
  store.dispatch(setProject(job(1)));
  const view = () => (
    <Provider store={store}>
      <Note />
    </Provider>
  );
  const { rerender } = render(view());
  act(() => deviceEvents.emit('ProjectGone', 2));
  mockIsFocused = false;
  rerender(view());
  act(() => deviceEvents.emit('ProjectGone', 1));
  expect(tell).not.toHaveBeenCalled();

  mockIsFocused = true;
  rerender(view());
  act(() => deviceEvents.emit('ProjectGone', 1));
  const told = [{ type: 'info', message: 'This project is no longer available' }];
  expect(tell.mock.calls).toEqual([told, told]);
  stop();
});
