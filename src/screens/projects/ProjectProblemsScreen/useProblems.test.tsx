import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { AppState } from 'react-native';
import { Provider } from 'react-redux';
import { getProblems } from '../../../actions/problems';
import { type AppStore, createStore } from '../../../reducers/store';
import { answerRequests } from '../../../services/answerRequests';
import { useProblems } from './useProblems';

jest.mock('@react-navigation/native', () => ({ useNavigation: () => mockNavigation }));
const mockNavigation = { isFocused: () => true, addListener: () => () => {} };

const request = 'GET /api/3.0/contractors/problems';
const page = (current_page = 1) => ({ data: { data: [{ id: current_page }], current_page, last_page: 3, total: 30 } });

const follow = jest.spyOn(AppState, 'addEventListener');

/** Opens the list after another screen has loaded the problems in `seen`. */
async function open(store: AppStore, seen: { propertyId: number; canEdit: boolean }, loadProblemsOnMount = false) {
  answerRequests({ [request]: page() });
  await store.dispatch(getProblems(seen.propertyId, seen.canEdit));
  const asked = answerRequests({ [request]: page() });
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const { result } = renderHook(useProblems, {
    wrapper,
    initialProps: { propertyId: 6, projectId: 5, canEdit: true, loadProblemsOnMount },
  });
  await act(async () => {});
  return { result, asked };
}

test.each([
  ["isn't loaded again for the same list", { propertyId: 6, canEdit: true }, false, 0],
  ['is loaded again with loadProblemsOnMount', { propertyId: 6, canEdit: true }, true, 1],
  ['is loaded after a read-only list', { propertyId: 6, canEdit: false }, false, 1],
  ['is loaded after the list of another property', { propertyId: 7, canEdit: true }, false, 1],
])('the first page %s', async (_, seen, loadProblemsOnMount, requests) => {
  const store = createStore();
  const { asked } = await open(store, seen, loadProblemsOnMount);
  expect(asked).toHaveLength(requests);
  expect(store.getState().problems).toMatchObject({ propertyId: 6, canEdit: true });
});

test.each([
  ['the cleaner refreshes the list', ({ reload }: ReturnType<typeof useProblems>) => reload()],
  ['the app becomes active', async () => follow.mock.calls.forEach(([, change]) => void change('active'))],
])('an error stops loading until %s', async (_, comeBack) => {
  jest.spyOn(console, 'error').mockImplementation();
  const { result } = await open(createStore(), { propertyId: 6, canEdit: true });
  const failing = answerRequests({ [request]: { status: 500 } });
  await act(async () => result.current.loadMore());
  await act(async () => result.current.loadMore());
  expect(failing).toHaveLength(1);
  expect(result.current).toMatchObject({ error: true, list: [] });

  answerRequests({ [request]: page() });
  await act(() => comeBack(result.current));
  expect(result.current).toMatchObject({ error: false, list: [{ id: 1 }] });
});
