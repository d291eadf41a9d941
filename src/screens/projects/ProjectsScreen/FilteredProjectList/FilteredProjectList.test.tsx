import { createNavigationContainerRef, NavigationContainer, StackActions } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { AxiosError, type AxiosResponse } from 'axios';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider as StoreProvider } from 'react-redux';
import { UIWrapper } from '../../../../components/UIWrapper';
import { GenericModalProvider } from '../../../../providers/GenericModalProvider';
import { SnackbarProvider } from '../../../../providers/SnackbarProvider';
import { createStore } from '../../../../reducers/store';
import { http } from '../../../../services/http';
import { deviceEvents } from '../../../../utils/deviceEvents';
import { FilteredProjectList } from '.';

const get = jest.spyOn(http, 'get');
const post = jest.spyOn(http, 'post');

const offers = [1, 2].map((id) => ({
  id,
  projectId: id + 100,
  status: 'requested',
  projectStart: '2090-03-05T09:00:00Z',
  projectEnd: '2090-03-05T12:00:00Z',
  project_type: null,
  propertyAlias: `House ${id}`,
}));
const page = { data: { projectOffers: offers, total: 12, currentPage: 1, lastPage: 1 } };
const failure = (status: number, data: object = {}) =>
  new AxiosError('Failed', undefined, undefined, undefined, { status, data } as AxiosResponse);

const Stack = createStackNavigator();
const navigation = createNavigationContainerRef<Record<string, object | undefined>>();
const navigateToProjectDetails = jest.fn();

function renderList(params?: object) {
  const store = createStore();
  render(
    <StoreProvider store={store}>
      <GenericModalProvider>
        <SafeAreaProvider>
          <SnackbarProvider>
            <UIWrapper>
              <NavigationContainer ref={navigation}>
                <Stack.Navigator screenOptions={{ animation: 'none' }}>
                  <Stack.Screen name="CalendarScreen" initialParams={params}>
                    {() => <FilteredProjectList navigateToProjectDetails={navigateToProjectDetails} />}
                  </Stack.Screen>
                  <Stack.Screen name="ConversationScreen">{() => null}</Stack.Screen>
                </Stack.Navigator>
              </NavigationContainer>
            </UIWrapper>
          </SnackbarProvider>
        </SafeAreaProvider>
      </GenericModalProvider>
    </StoreProvider>,
  );
  return store;
}

async function openList() {
  get.mockResolvedValue(page);
  const store = renderList();
  await screen.findByText('House 2');
  return store;
}

async function acceptAll() {
  fireEvent.press(screen.getByTestId('accept-all-projects-button'));
  screen.getByText('Are you sure you want to accept 12 projects?');
  fireEvent.press(screen.getByTestId('confirm-accept-all-projects-button'));
}

test.each([
  [507, 'You have no projects to accept!'],
  [500, 'Something went wrong. Please try again later or contact Customer Support.'],
])('offers can still be accepted after the error %d', async (status, text) => {
  await openList();
  post.mockRejectedValueOnce(failure(status));
  await acceptAll();
  await screen.findByText(text);
  screen.getByTestId('accept-all-projects-button');
});

test('overlapping offers stay in the list if the dialog is dismissed', async () => {
  await openList();
  post.mockRejectedValueOnce(failure(506, { numberOfOverlappingProjects: 2, acceptedOffers: 10, overlappingProjectOffersIds: [1, 2] }));
  await acceptAll();
  await screen.findByText('Overlapping Projects');
  get.mockClear();
  fireEvent.press(screen.getByTestId('modal-backdrop'));
  const offersPage = '/api/3.0/contractors/calendar/project-offers?page=1';
  await waitFor(() => expect(get).toHaveBeenCalledWith(offersPage, expect.anything()));
  await screen.findByTestId('accept-all-projects-button');
});

test("a second press doesn't resend a request in flight, even after the list was reopened", async () => {
  let answer = (_: object) => {};
  post.mockClear().mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  await openList();
  await acceptAll();
  screen.unmount();
  await openList();
  await acceptAll();
  await act(async () => answer({ data: { data: {} } }));
  expect(post).toHaveBeenCalledTimes(1);
  screen.getByText('Projects Accepted');
  screen.getByText('You have no project requests.');
});

test.each([
  ['a success is shown if no offer is left', 0, 'Projects Accepted'],
  ['an error is shown if offers are left', 12, 'Something went wrong. Please try again later or contact Customer Support.'],
])('after a lost response, %s', async (_, total, text) => {
  await openList();
  post.mockRejectedValueOnce(new AxiosError('Network Error'));
  get.mockResolvedValue({ data: { ...page.data, total } });
  await acceptAll();
  await screen.findByText(text);
});

test("a failed rejection doesn't change the offers from a notification", async () => {
  get.mockResolvedValue({ data: { ...page.data, total: 2 } });
  renderList({ offerIds: [1, 2] });
  await screen.findByText('Showing only 2 projects');
  post.mockRejectedValueOnce(failure(500));
  get.mockRejectedValue(failure(500));
  fireEvent.press(screen.getByTestId('reject-project-button-0'));
  fireEvent.press(await screen.findByTestId('confirm-reject-project-button'));
  await screen.findByText('Something went wrong. Please try again later or contact Customer Support.');
  screen.getByText('Showing only 2 projects');
  screen.getByText('House 1');
});

test('the dialog updates the number of offers to accept', async () => {
  await openList();
  fireEvent.press(screen.getByTestId('accept-all-projects-button'));
  get.mockResolvedValue({ data: { ...page.data, total: 13 } });
  await act(async () => deviceEvents.emit('ReloadList'));
  screen.getByText('Are you sure you want to accept 13 projects?');
});

test('the accept dialog closes when the cleaner leaves and comes back', async () => {
  await openList();
  fireEvent.press(screen.getByTestId('accept-all-projects-button'));
  screen.getByText('Are you sure you want to accept 12 projects?');
  act(() => navigation.dispatch(StackActions.push('ConversationScreen')));
  await act(async () => navigation.goBack());
  await waitFor(() => expect(screen.queryByText('Are you sure you want to accept 12 projects?')).toBeNull());
});

test.each([
  ['stays', 'open if the offer is unchanged', {}],
  ['goes', 'away if the price changes', { priceLocalized: '$90.00' }],
  ['goes', 'away if the time changes', { projectStart: '2090-03-05T07:00:00Z' }],
])('the accept dialog %s %s', async (stays, _, change) => {
  const store = await openList();
  fireEvent.press(screen.getByTestId('accept-project-button-0'));
  get.mockResolvedValue({ data: { ...page.data, projectOffers: [{ ...offers[0], ...change }, offers[1]] } });
  jest.useFakeTimers();
  deviceEvents.emit('ProjectsChanged');
  await act(() => jest.advanceTimersByTimeAsync(2000));
  jest.useRealTimers();
  expect(store.getState().project.showConfirmAcceptModal).toBe(stays === 'stays');
});

test('a withdrawn offer disappears when the cleaner comes back, unless the reload fails', async () => {
  await openList();
  for (const answer of [undefined, { data: { ...page.data, projectOffers: offers.slice(1) } }]) {
    act(() => navigation.dispatch(StackActions.push('ConversationScreen')));
    if (answer) get.mockResolvedValue(answer);
    else get.mockRejectedValue(failure(500));
    await act(async () => navigation.goBack());
    screen.getByText('House 2');
    expect(screen.queryAllByText('House 1')).toHaveLength(answer ? 0 : 1);
  }
});

test('an empty list shows new offers when the cleaner comes back', async () => {
  get.mockResolvedValue({ data: { ...page.data, projectOffers: [], total: 0 } });
  renderList();
  await screen.findByText('You have no project requests.');
  act(() => navigation.dispatch(StackActions.push('ConversationScreen')));
  get.mockResolvedValue(page);
  await act(async () => navigation.goBack());
  screen.getByText('House 2');
});

test('an accepted offer from a notification opens only when the list is focused', async () => {
  const answers: Record<string, object> = {
    '/api/3.0/contractors/calendar/project-offers?page=1&ids[]=1': { projectOffers: [], total: 0, currentPage: 1, lastPage: 1 },
    '/api/3.0/contractors/project-offers/project/101': { data: { assignment_id: 77 } },
  };
  get.mockImplementation(async (url) => ({ data: answers[url] }));
  const store = renderList({ offerIds: [1], projectIds: [101], isFromParser: true });
  const { project } = store.getState();
  act(() => navigation.dispatch(StackActions.push('ConversationScreen')));
  await waitFor(() => expect(get).toHaveBeenCalledWith('/api/3.0/contractors/project-offers/project/101', expect.anything()));
  await act(async () => {});
  expect(navigateToProjectDetails).not.toHaveBeenCalled();
  // The cleaner may be looking at another project.
  expect(store.getState().project).toBe(project);

  act(() => navigation.goBack());
  expect(navigateToProjectDetails.mock.calls).toEqual([[77, 101, true]]);
});
