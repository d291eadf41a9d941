import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { showProject } from '../../../actions/projects';
import { GenericModalContext } from '../../../hooks/useGenericModal';
import { SnackbarProvider } from '../../../providers/SnackbarProvider';
import { setProject, updateChangeReason, updateFinishedAt, updateStartedAt } from '../../../reducers/project';
import { createStore } from '../../../reducers/store';
import type { ProjectAnswer } from '../../../services/projects';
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

test('changed times and their reason outlast a look at the details, which read the job anew', () => {
  const store = open();
  act(() => {
    store.dispatch(updateStartedAt(picked));
    store.dispatch(updateChangeReason('The key was late'));
  });
  const { finishedAt } = store.getState().project;
  act(() => void store.dispatch(showProject(job)));
  expect(store.getState().project).toMatchObject({ startedAt: picked, finishedAt, changeReason: 'The key was late' });
});

test('a start that was changed on an earlier visit still needs its reason', () => {
  open(updateStartedAt(picked));
  fireEvent.press(screen.getByTestId('mark-as-completed'));
  expect(navigate).toHaveBeenCalledWith('AssignmentEditReasonScreen');
});

test('a job that was ended elsewhere tells which times count in place of those that were picked', () => {
  const store = open(updateStartedAt(picked));
  const times = { assignmentStartedTime: '6:00 AM', assignmentCompletedTime: '8:00 AM' };
  act(() => void store.dispatch(showProject({ ...job, completed: true, ...times })));
  expect(screen.queryByTestId('mark-as-completed')).toBeNull();
  screen.getByText('The project was marked as completed with these times: 6:00 AM to 8:00 AM.');
});

test('an end that was picked on an earlier visit is still there', () => {
  open(updateFinishedAt(dayjs('2024-05-01T11:15:00Z')));
  expect(screen.getByText('7:15 AM')).toBeOnTheScreen();
});

test('from 6:00 to 7:00 is an hour, though the recorded start has seconds', () => {
  open(updateFinishedAt(dayjs('2024-05-01T11:00:00Z')), updateChangeReason('The key was late'));
  fireEvent.press(screen.getByTestId('mark-as-completed'));
  expect(openModal).toHaveBeenCalledWith(expect.objectContaining({ description: 'Time Spent: 1 hrs 0 min' }));
});

test('the times are written as the cleaner writes them, also in Brazil', () => {
  setCurrentLocale('xbr');
  open();
  expect(screen.getByText('01 de mai de 2024')).toBeOnTheScreen();
  expect(screen.getByText('06h00')).toBeOnTheScreen();
  act(() => setCurrentLocale('en'));
});
