/*
 * Checks what a press on the start button sends, and whether the started project is opened
 * afterwards. `pressStart` renders the hook with a store, presses once and waits for the result,
 * while `answerRequests` records the requests in order. The central rule is that the start is sent
 * at most once for a job, even after a lost response or a start on another phone. The position is
 * an extra that must never hold up the start. Mocks keep their last return value from test to
 * test, so each test sets the permission it needs.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { storage } from '../../../platform/storage';
import { setProject, setRotamintProjectAssignees } from '../../../reducers/project';
import { createStore } from '../../../reducers/store';
import { answerRequests } from '../../../services/answerRequests';
import type { ProjectAnswer } from '../../../services/projects';
import { registerSnackbar } from '../../../utils/snackbar';
import { useStartProject } from './useStartProject';

const mockStatus = jest.fn();
/**
 * By default the route stays the same during the whole start, which means that the cleaner is
 * still on the details of this project.
 */
const mockRoute = jest.fn(() => ({ key: 'details', params: { projectId: 107 } }));
// The mock is called inside an arrow function because Jest moves `jest.mock` above the constants.
// It is looked up when the route is read, after it has been defined.
jest.mock('../../../utils/navigation', () => ({ navigationRef: { current: { getCurrentRoute: () => mockRoute() } } }));
jest.mock('../../../platform/permissions', () => ({ permissions: { location: { status: () => mockStatus() } } }));
const mockCanAskAgain = jest.fn(() => true);
jest.mock('expo-location', () => ({
  Accuracy: {},
  getCurrentPositionAsync: async () => ({ coords: { latitude: 1, longitude: 2 } }),
  getForegroundPermissionsAsync: async () => ({ canAskAgain: mockCanAskAgain() }),
  // A request for the permission is granted here, so whether a position is sent depends on the
  // status, `canAskAgain` and the stored setting.
  requestForegroundPermissionsAsync: async () => ({ granted: true }),
}));

const key = 'brindlecove:do_not_ask_for_location_permission_on_project_details';
const start = 'POST /api/3.0/contractors/assignments/7/update-start/?2';
const job = 'GET /api/3.0/contractors/assignments/7';
const position = 'POST /api/3.0/contractors/assignments/7/update-start-location';

/**
 * Each call renders a new hook, by default with a new store. The returned values are those after
 * the press has been handled, not the ones the press started from.
 */
async function pressStart(store = createStore()) {
  const openStartedProject = jest.fn();
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const { result } = renderHook(() => useStartProject(7, openStartedProject), { wrapper });
  await act(async () => result.current.handleStartProject());
  return { ...result.current, openStartedProject };
}

// With the setting 'false' the job starts without a position, even if the permission is granted.
// With 'true' an undetermined permission sends nothing yet and shows the explanation first, while
// a denied one starts the job at once without a position.
test.each([
  ['granted', 'true', [start, position]],
  ['denied', 'true', [start]],
  ['forgotten', 'true', [start, position]],
  ['forgotten', 'false', [start]],
  ['undetermined', 'true', []],
  ['granted', 'false', [start]],
])('with permission "%s" and the stored setting "%s", a press sends %j', async (permission, asks, sent) => {
  await storage.setItem(key, asks);
  const isForgotten = permission === 'forgotten';
  // 'forgotten' isn't a status of its own: the status reads 'denied', but `canAskAgain` is false.
  // In the plain 'denied' case it is true, and that difference alone decides whether the position
  // is sent.
  mockStatus.mockResolvedValue(isForgotten ? 'denied' : permission);
  mockCanAskAgain.mockReturnValue(!isForgotten);
  const asked = answerRequests({});
  const { locationExplainModalVisible, updatingProject, openStartedProject } = await pressStart();
  expect(asked.map(({ request }) => request)).toEqual(sent);
  expect(locationExplainModalVisible).toBe(sent.length === 0);
  expect(openStartedProject).toHaveBeenCalledTimes(sent.length === 0 ? 0 : 1);
  expect(updatingProject).toBe(false);
});

test("the position isn't sent if the cleaner allows it hours after the start", async () => {
  jest.spyOn(console, 'error').mockImplementation();
  await storage.removeItem(key);
  mockStatus.mockResolvedValue('denied');
  const clock = jest.spyOn(Date, 'now');
  // Reading `canAskAgain` moves the clock two hours on and leaves it there, as if the cleaner had
  // taken that long to answer. The permission is then granted, but a position from that time
  // wouldn't be the place of the start.
  mockCanAskAgain.mockImplementationOnce(() => {
    clock.mockReturnValue(Date.now() + 2 * 60 * 60 * 1000);
    return false;
  });
  const asked = answerRequests({});
  await pressStart();
  clock.mockRestore();
  expect(asked.map(({ request }) => request)).toEqual([start]);
});

test("a job starts even if the permission can't be read", async () => {
  await storage.removeItem(key);
  mockStatus.mockRejectedValue(new Error('not available'));
  const asked = answerRequests({});
  const { openStartedProject } = await pressStart();
  expect(asked.map(({ request }) => request)).toEqual([start]);
  expect(openStartedProject).toHaveBeenCalledTimes(1);
});

test("a start isn't sent again after a lost response", async () => {
  jest.spyOn(console, 'error').mockImplementation();
  mockStatus.mockResolvedValue('denied');
  // Both the start and the read that follows it get no answer, so the app can't know whether the
  // server has started the job. No screen opens.
  answerRequests({ [start]: 'no connection', [job]: 'no connection' });
  expect((await pressStart()).openStartedProject).not.toHaveBeenCalled();

  const asked = answerRequests({ [job]: { data: { id: 7, isAssignment: true, startedAt: '2026-03-05T09:00:00Z' } } });
  // This press has a new store and a new hook, so the memory of the unconfirmed start must outlive
  // both. The job is read first, and its `startedAt` shows that the start had arrived, so nothing
  // is posted.
  expect((await pressStart()).openStartedProject).toHaveBeenCalledTimes(1);
  expect(asked.map(({ request }) => request)).toEqual([job]);
});

test("a job that was started on another phone isn't started again", async () => {
  mockStatus.mockResolvedValue('denied');
  const started = { id: 7, isAssignment: true, startedAt: '2026-03-05T09:00:00Z' } as ProjectAnswer;
  const store = createStore();
  // Here the store already has a start time, so the press reads the job instead of starting it,
  // and then opens it as usual.
  store.dispatch(setProject(started));
  const asked = answerRequests({ [job]: { data: started } });
  expect((await pressStart(store)).openStartedProject).toHaveBeenCalledTimes(1);
  expect(asked.map(({ request }) => request)).toEqual([job]);
});

test('only a message appears if the cleaner opened another project', async () => {
  mockStatus.mockResolvedValue('denied');
  const open = jest.fn();
  registerSnackbar(open);
  answerRequests({ [start]: { data: { id: 7, isAssignment: true, projectId: 107 } } });
  // The first read of the route gives project 107 and the next one 108. The route's key is the
  // same both times, so comparing keys alone would miss the change and open the screen over
  // another project.
  mockRoute
    .mockReturnValueOnce({ key: 'details', params: { projectId: 107 } })
    .mockReturnValueOnce({ key: 'details', params: { projectId: 108 } });
  expect((await pressStart()).openStartedProject).not.toHaveBeenCalled();
  expect(open).toHaveBeenCalledWith({ type: 'success', message: 'Project #107: Started' });
});

test('a started job keeps its crew', async () => {
  mockStatus.mockResolvedValue('denied');
  const record = { id: 7, isAssignment: true, projectId: 107 } as ProjectAnswer;
  const startedAt = '2026-03-05T09:00:00Z';
  const assignees = [{ id: 1, first_name: 'Ana', last_name: 'Li' }];
  const store = createStore();
  store.dispatch(setProject(record));
  store.dispatch(setRotamintProjectAssignees({ assignees }));
  // The answer has no assignees, so replacing the project with it would empty the crew card. The
  // crew in the store must survive.
  answerRequests({ [start]: { data: { ...record, startedAt } } });
  await pressStart(store);
  expect(store.getState().project).toMatchObject({ startedAt, rotamint_project_assignees: assignees });
});

test('a failed start opens no screen', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const asked = answerRequests({ [start]: { status: 500 } });
  mockStatus.mockResolvedValue('granted');
  const { updatingProject, openStartedProject } = await pressStart();
  // After the failure the job is read once to find out whether it has started. That read brings no
  // start time, so no screen opens and `updatingProject` is false again.
  expect(asked.map(({ request }) => request)).toEqual([start, job]);
  expect(openStartedProject).not.toHaveBeenCalled();
  expect(updatingProject).toBe(false);
});
