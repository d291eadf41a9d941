import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { AxiosError, type AxiosResponse } from 'axios';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider as StoreProvider } from 'react-redux';
import { UIWrapper } from '../../../../components/UIWrapper';
import { GenericModalProvider } from '../../../../providers/GenericModalProvider';
import { SnackbarProvider } from '../../../../providers/SnackbarProvider';
import { createStore } from '../../../../reducers/store';
import { http } from '../../../../services/http';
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

async function openList() {
  get.mockResolvedValue(page);
  render(
    <StoreProvider store={createStore()}>
      <GenericModalProvider>
        <SafeAreaProvider>
          <SnackbarProvider>
            <UIWrapper>
              <NavigationContainer>
                <Stack.Navigator>
                  <Stack.Screen name="CalendarScreen">{() => <FilteredProjectList navigateToProjectDetails={jest.fn()} />}</Stack.Screen>
                </Stack.Navigator>
              </NavigationContainer>
            </UIWrapper>
          </SnackbarProvider>
        </SafeAreaProvider>
      </GenericModalProvider>
    </StoreProvider>,
  );
  await screen.findByText('House 2');
}

async function acceptAll() {
  fireEvent.press(screen.getByTestId('accept-all-projects-button'));
  screen.getByText('Are you sure you want to accept 12 projects?');
  fireEvent.press(screen.getByTestId('confirm-accept-all-projects-button'));
}

test.each([
  [507, 'You have no projects to accept!'],
  [500, 'Something went wrong. Please try again later or contact Customer Support.'],
])('after the status %d the offers are still there to be accepted', async (status, text) => {
  await openList();
  post.mockRejectedValueOnce(failure(status));
  await acceptAll();
  await screen.findByText(text);
  screen.getByTestId('accept-all-projects-button');
});

test('offers that overlap are decided on later, when the question is waved away', async () => {
  await openList();
  post.mockRejectedValueOnce(failure(506, { numberOfOverlappingProjects: 2, acceptedOffers: 10, overlappingProjectOffersIds: [1, 2] }));
  await acceptAll();
  await screen.findByText('Overlapping Projects');
  get.mockClear();
  fireEvent.press(screen.getByTestId('modal-backdrop'));
  await waitFor(() => expect(get).toHaveBeenCalledWith('/api/3.0/contractors/calendar/project-offers?page=1', expect.anything()));
  await screen.findByTestId('accept-all-projects-button');
});
