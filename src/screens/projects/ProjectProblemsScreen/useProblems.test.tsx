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
  ['the same list', { propertyId: 6, canEdit: true }, false, 0],
  ['the same list, to be loaded anew', { propertyId: 6, canEdit: true }, true, 1],
  ['a list that only shows', { propertyId: 6, canEdit: false }, false, 1],
  ['the list of another property', { propertyId: 7, canEdit: true }, false, 1],
])('after %s the first page is loaded as needed', async (_, seen, loadProblemsOnMount, requests) => {
  const store = createStore();
  const { asked } = await open(store, seen, loadProblemsOnMount);
  expect(asked).toHaveLength(requests);
  expect(store.getState().problems).toMatchObject({ propertyId: 6, canEdit: true });
});

test.each([
  ['a pull', ({ reload }: ReturnType<typeof useProblems>) => reload()],
  ['a comeback', async () => follow.mock.calls.forEach(([, change]) => void change('active'))],
])('a failing server is asked again only by %s', async (_, comeBack) => {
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
