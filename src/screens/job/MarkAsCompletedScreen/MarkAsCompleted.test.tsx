import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { showProject } from '../../../actions/projects';
import { GenericModalContext } from '../../../hooks/useGenericModal';
import { SnackbarProvider } from '../../../providers/SnackbarProvider';
import { setProject, updateChangeReason, updateFinishedAt, updateStartedAt } from '../../../reducers/project';
import { createStore } from '../../../reducers/store';
import { answerRequests } from '../../../services/answerRequests';
import { http } from '../../../services/http';
import type { ProjectAnswer } from '../../../services/projects';
import { followServerClock } from '../../../services/serverClock';
import { dayjs } from '../../../utils/date';
import { navigate } from '../../../utils/navigation';
import { setCurrentLocale } from '../../../utils/translation';
import { MarkAsCompleted } from '.';

jest.mock('@react-navigation/native', () => ({
  useNavigation: () => ({ setOptions: () => {}, getParent: () => undefined }),
  useRoute: () => ({ key: 'a' }),
  useIsFocused: () => false,
}));
jest.mock('../../../platform/permissions', () => ({}));
jest.mock('../../../utils/navigation', () => ({ navigate: jest.fn(), navigationRef: {} }));

const job = { id: 1, projectId: 3, isAssignment: true, startedAt: '2024-05-01T10:00:40Z' } as unknown as ProjectAnswer;
const openModal = jest.fn();
const picked = dayjs('2024-05-01T09:30:00Z');

followServerClock();
beforeEach(() => jest.clearAllMocks());

function open(...before: Parameters<ReturnType<typeof createStore>['dispatch']>[0][]) {
  const store = createStore();
  for (const action of [setProject(job), ...before]) store.dispatch(action);
  render(
    <Provider store={store}>
      <GenericModalContext.Provider value={{ modalProps: {}, openModal, closeModal: () => {} }}>
        <SnackbarProvider>
          <MarkAsCompleted />
        </SnackbarProvider>
      </GenericModalContext.Provider>
    </Provider>,
  );
  return store;
}

test('keeps changed times and their reason when the job is reloaded', () => {
  const store = open();
  act(() => {
    store.dispatch(updateStartedAt(picked));
    store.dispatch(updateChangeReason('The key was late'));
  });
  const { finishedAt } = store.getState().project;
  act(() => void store.dispatch(showProject(job)));
  expect(store.getState().project).toMatchObject({ startedAt: picked, finishedAt, changeReason: 'The key was late' });
});

test.each([
  ['another minute', 1, picked],
  ['the recorded minute', 0, dayjs('2024-05-01T10:00:00Z')],
])('with the start time set to %s, the number of required reasons is %s', (_, times, start) => {
  open(updateStartedAt(start));
  fireEvent.press(screen.getByTestId('mark-as-completed'));
  expect(navigate).toHaveBeenCalledTimes(times);
});

test('shows the final times of a job that was completed elsewhere', () => {
  const store = open(updateStartedAt(picked));
  const times = { assignmentStartedTime: '6:00 AM', assignmentCompletedTime: '8:00 AM' };
  act(() => void store.dispatch(showProject({ ...job, completed: true, ...times })));
  expect(screen.queryByTestId('mark-as-completed')).toBeNull();
  screen.getByText('The project was marked as completed with these times: 6:00 AM to 8:00 AM.');
});

test('shows a stored end time, and clears it when the cleaner leaves the screen', () => {
  const store = open(updateFinishedAt(dayjs('2024-05-01T11:15:00Z')));
  screen.getByText('7:15 AM');
  screen.unmount();
  expect(store.getState().project.finishedAt).toBeNull();
});

test("doesn't clear the end time of another job when it closes", () => {
  const store = open();
  act(() => void store.dispatch(setProject({ ...job, id: 2 })));
  act(() => void store.dispatch(updateFinishedAt(picked)));
  screen.unmount();
  expect(store.getState().project.finishedAt).toEqual(picked);
});

test.each([
  ['with a correct phone clock', '2024-05-01T12:00:20Z', 'Wed, 01 May 2024 12:00:20 GMT', '2024-05-01T10:00:40Z', '2 hrs 0 min'],
  ['with a slow phone clock', '2024-05-02T11:20:20Z', 'Thu, 02 May 2024 12:00:20 GMT', '2024-05-02T10:00:40Z', '2 hrs 0 min'],
  ['with a fast phone clock', '2024-05-03T17:00:20Z', 'Fri, 03 May 2024 12:00:20 GMT', '2024-05-03T10:00:40Z', '2 hrs 0 min'],
  ['when daylight saving time ends', '2024-11-03T06:25:20Z', 'Sun, 03 Nov 2024 06:25:20 GMT', '2024-11-03T05:30:40Z', '0 hrs 55 min'],
])('counts the full working time %s', async (_, phone, date, startedAt, spent) => {
  jest.useFakeTimers({ now: new Date(phone) });
  const asked = answerRequests({ 'GET /home': { headers: { date } } });
  await http.get('/home');
  open(setProject({ ...job, startedAt, chargeType: 'HOURLY' }));
  fireEvent.press(screen.getByTestId('mark-as-completed'));
  const { description, buttons } = openModal.mock.lastCall[0];
  expect(description).toBe(`Time Spent: ${spent}`);
  await act(() => buttons[0].action());
  const endTime = new Date(date).toISOString().replace(/20.000Z/, '00Z');
  expect(asked.find(({ body }) => body)?.body).toMatchObject({ endTime });
  jest.useRealTimers();
});

test("doesn't send an hourly job that ends before it begins", async () => {
  const asked = answerRequests({});
  open(setProject({ ...job, chargeType: 'HOURLY' }), updateFinishedAt(picked), updateChangeReason('The key was late'));
  fireEvent.press(screen.getByTestId('mark-as-completed'));
  await act(() => openModal.mock.lastCall[0].buttons[0].action());
  expect(asked).toEqual([]);
});

test('ignores the seconds of the recorded start time', () => {
  open(updateFinishedAt(dayjs('2024-05-01T11:00:00Z')), updateChangeReason('The key was late'));
  fireEvent.press(screen.getByTestId('mark-as-completed'));
  expect(openModal).toHaveBeenCalledWith(expect.objectContaining({ description: 'Time Spent: 1 hrs 0 min' }));
});

test('shows the date and time in the Brazilian format', () => {
  setCurrentLocale('xbr');
  open();
  expect(screen.getByText('01 de mai de 2024')).toBeOnTheScreen();
  expect(screen.getByText('06h00')).toBeOnTheScreen();
  act(() => setCurrentLocale('en'));
});
