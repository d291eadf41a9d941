import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { GenericModalProvider } from '../../../providers/GenericModalProvider';
import { SnackbarProvider } from '../../../providers/SnackbarProvider';
import { setProject, updateChangeReason, updateStartedAt } from '../../../reducers/project';
import { createStore } from '../../../reducers/store';
import type { ProjectAnswer } from '../../../services/projects';
import { dayjs } from '../../../utils/date';
import { MarkAsCompleted } from '.';

jest.mock('@react-navigation/native', () => ({ useNavigation: () => ({ setOptions: () => {} }), useIsFocused: () => false }));
jest.mock('../../../platform/permissions', () => ({}));
jest.mock('../../../utils/navigation', () => ({ navigate: jest.fn() }));

test('changed times and their reason outlast a look at the details, which read the job anew', () => {
  const job = { id: 1, projectId: 3, isAssignment: true, startedAt: '2024-05-01T10:00:00Z' } as unknown as ProjectAnswer;
  const store = createStore();
  store.dispatch(setProject(job));
  render(
    <Provider store={store}>
      <GenericModalProvider>
        <SnackbarProvider>
          <MarkAsCompleted />
        </SnackbarProvider>
      </GenericModalProvider>
    </Provider>,
  );
  const picked = dayjs('2024-05-01T09:30:00Z');
  act(() => {
    store.dispatch(updateStartedAt(picked));
    store.dispatch(updateChangeReason('The key was late'));
  });
  const { finishedAt } = store.getState().project;
  act(() => void store.dispatch(setProject(job)));
  expect(store.getState().project).toMatchObject({ startedAt: picked, finishedAt, changeReason: 'The key was late' });
});
