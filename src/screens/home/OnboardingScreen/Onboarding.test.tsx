import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { notifyManager, QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { createStore } from '../../../reducers/store';
import { answerRequests } from '../../../services/answerRequests';
import { queryClient } from '../../../utils/queryClient';
import { Onboarding, type OnboardingStep } from '.';

notifyManager.setScheduler((callback) => callback());
const Stack = createStackNavigator();

const list = 'GET /api/3.0/about-us/list';
const save = 'POST /api/3.0/contractors/save-onboarding-informations';
const reasons = { data: { data: { reasonsList: [{ id: 3, title: 'A friend' }] } } };
const press = (id: string) => act(async () => fireEvent.press(screen.getByTestId(id)));

function page(initialStep?: OnboardingStep) {
  const route = { params: { initialStep } } as Parameters<typeof Onboarding>[0]['route'];
  return (
    <Provider store={createStore()}>
      <QueryClientProvider client={queryClient}>
        <NavigationContainer>
          <Stack.Navigator>
            <Stack.Screen name="OnboardingScreen">{() => <Onboarding route={route} />}</Stack.Screen>
          </Stack.Navigator>
        </NavigationContainer>
      </QueryClientProvider>
    </Provider>
  );
}

beforeEach(() => jest.spyOn(console, 'error').mockImplementation(() => {}));
afterEach(() => queryClient.clear());

test('reasons that failed to load are requested again, and a double tap saves once', async () => {
  answerRequests({ [list]: { status: 500 } });
  render(page());
  await act(async () => {});
  const asked = answerRequests({ [list]: reasons });
  await press('how-did-you-hear-about-us-prompt');
  await press('how-did-you-hear-about-us-option-3');
  await press('cleaner-info-option-1');
  await press('numeric-stepper-plus-button-how-many-cleaners');
  const next = screen.getByTestId('button-how-would-you-like-to-continue');
  await act(async () => {
    fireEvent.press(next);
    fireEvent.press(next);
  });
  expect(asked.filter(({ request }) => request === save).map(({ body }) => body)).toEqual([
    { about_us_reason_id: 3, description: 2, is_cleaning_company: true, team_size: 2 },
  ]);
  expect(screen.getByText('How would you like to continue?')).toBeOnTheScreen();
});

test('the back arrow appears only after a failed save', async () => {
  answerRequests({ [list]: reasons, [save]: { status: 500 } });
  render(page());
  await act(async () => {});
  await press('how-did-you-hear-about-us-prompt');
  await press('how-did-you-hear-about-us-option-3');
  await press('cleaner-info-option-0');
  expect(screen.queryByLabelText('button-arrow-back')).toBeNull();
  await press('button-how-would-you-like-to-continue');
  expect(screen.getByLabelText('button-arrow-back')).toBeOnTheScreen();
});

test('the cleaner can go on if there are no reasons to choose from', async () => {
  answerRequests({ [list]: { data: { data: { reasonsList: [] } } } });
  render(page());
  await act(async () => {});
  await press('cleaner-info-option-0');
  await press('button-how-would-you-like-to-continue');
  expect(screen.getByText('How would you like to continue?')).toBeOnTheScreen();
});

test('the tour can be opened more than once', async () => {
  render(page('tour'));
  for (const _ of [1, 2]) {
    expect(screen.getByText('Introducing Zelmo')).toBeOnTheScreen();
    await act(async () => fireEvent.press(screen.getByLabelText('button-arrow-back')));
    expect(screen.getByText('How would you like to continue?')).toBeOnTheScreen();
    screen.rerender(page('tour'));
  }
});
