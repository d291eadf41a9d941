import { useNavigation, useRoute } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { GenericModalProvider } from '../../../providers/GenericModalProvider';
import { setProject, updateNotes } from '../../../reducers/project';
import { createStore } from '../../../reducers/store';
import type { ProjectAnswer } from '../../../services/projects';
import { projectDetailsScreenTestIds as ids } from '../../../utils/projectTestIds';
import { unsavedForms } from '../../../utils/unsavedForm';
import { ProjectIssues } from '.';

jest.mock('@react-navigation/native', () => ({ useNavigation: jest.fn(), useRoute: jest.fn(), useIsFocused: () => true }));
jest.mock('../../../platform/permissions', () => ({ permissions: {} }));
jest.mock('../../../utils/navigation', () => ({ navigate: jest.fn(), navigationRef: {} }));

test('notes from another phone are shown unless the cleaner has typed something', async () => {
  const navigation = { isFocused: () => true, addListener: () => () => {}, setOptions: () => {}, getParent: () => undefined };
  jest.mocked(useNavigation).mockReturnValue(navigation);
  jest.mocked(useRoute).mockReturnValue({ name: 'A', key: 'a', params: undefined });
  const store = createStore();
  store.dispatch(setProject({ id: 1, projectId: 3, isAssignment: true, notes: 'Dry' } as ProjectAnswer));
  render(
    <Provider store={store}>
      <GenericModalProvider>
        <ProjectIssues />
      </GenericModalProvider>
    </Provider>,
  );
  const input = () => screen.getByTestId(ids.LEAVE_A_NOTE_INPUT);
  await act(async () => void store.dispatch(updateNotes('The lamp is broken')));
  expect(input()).toHaveProp('value', 'The lamp is broken');
  expect(unsavedForms.areAny()).toBe(false);

  fireEvent.changeText(input(), '');
  await act(async () => void store.dispatch(updateNotes('The lamp is broken, too')));
  expect(input()).toHaveProp('value', '');
  expect(unsavedForms.areAny()).toBe(true);
});
