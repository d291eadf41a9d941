import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { Provider } from 'react-redux';
import { createStore } from '../../../reducers/store';
import { answerRequests } from '../../../services/answerRequests';
import { http } from '../../../services/http';
import { isReadyRef, navigationRef } from '../../../utils/navigation';
import { queryClient } from '../../../utils/queryClient';
import { CustomerReview } from '.';

jest.spyOn(console, 'error').mockImplementation();
jest.useFakeTimers();
isReadyRef.current = true;
afterEach(() => queryClient.clear());

const texts = 'my_customers_cleaner.customer_reviews.questions';
const questions = [1, 2, 3, 4, 5].map((number) => ({
  question_token: `${texts}.question${number}.question`,
  options: ['yes', 'no'].map((answer, i) => ({
    id: 2 * number - 1 + i,
    option_token: `general.general.${answer}`,
    // The server may send booleans as numbers.
    additional_question: Number(number === 1 && answer === 'no'),
    additional_question_token: `${texts}.question1.additional_question`,
    additional_question_required: true,
  })),
}));

const params = {
  customer: { id: 301, first_name: 'Olivia', last_name: 'Bennett', full_name: 'Olivia Bennett' },
  property: { id: 601, alias: 'Loft' },
};
const Stack = createStackNavigator();
const Other = () => null;

async function openReview(items?: unknown[]) {
  const asked = answerRequests({ 'GET /api/3.0/customer-reference-questions': { data: { data: { items } } } });
  if (!items) http.defaults.adapter = () => new Promise(() => {});
  render(
    <Provider store={createStore()}>
      <QueryClientProvider client={queryClient}>
        <NavigationContainer
          ref={navigationRef}
          initialState={{ routes: [{ name: 'MoreOptionsScreen' }, { name: 'CustomerReviewScreen', params }] }}
        >
          <Stack.Navigator>
            {['MoreOptionsScreen', 'MyCustomersScreen', 'PriceChangeScreen'].map((name) => (
              <Stack.Screen key={name} name={name} component={Other} />
            ))}
            <Stack.Screen name="CustomerReviewScreen" component={CustomerReview} />
          </Stack.Navigator>
        </NavigationContainer>
      </QueryClientProvider>
    </Provider>,
  );
  await act(() => jest.advanceTimersByTimeAsync(1000));
  return asked;
}

const press = async (text: string) => {
  fireEvent.press(screen.getByText(text));
  await settle();
};

/** Waits until the next step is visible and accepts presses. */
const settle = async () => {
  for (const _ of ['comes', 'takes presses']) await act(() => jest.advanceTimersByTimeAsync(1000));
};

test('a review is sent with corrected answers and without line breaks', async () => {
  const asked = await openReview(questions);
  await press('Next');
  expect(screen.getByText('Please enter a rating')).toBeOnTheScreen();
  fireEvent.press(screen.getByTestId('customer-review-star-4'));
  await press('Next');
  // Pressed by mistake: the question stays long enough to correct the answer.
  fireEvent.press(screen.getByText('Yes'));
  // On a phone, a number that is rendered outside a text would crash the app.
  expect(JSON.stringify(screen.toJSON())).not.toMatch(/"0"[,\]]/);
  await press('No');
  await press('Next');
  expect(screen.getByText('The field above is required')).toBeOnTheScreen();
  fireEvent.changeText(screen.getByLabelText('What was different?'), 'Smaller,\nand dark');
  await press('Next');
  await press('No');
  fireEvent.press(screen.getByLabelText('button-arrow-back'));
  await settle();
  await press('Yes');
  for (const answer of ['Yes', 'Yes', 'No', 'Send', 'OK']) await press(answer);
  expect(asked.find(({ request }) => request.startsWith('POST'))?.body).toEqual({
    customer_id: 301,
    review_rating: 4,
    answers: [
      { selected_option_id: 2, additional_answer: 'Smaller, and dark' },
      ...[3, 5, 7, 10].map((id) => ({ selected_option_id: id, additional_answer: null })),
    ],
  });
  expect(screen.getByText('MyCustomersScreen')).toBeOnTheScreen();
});

test.each([
  ['if a question is missing', questions.slice(1), true],
  ['while the questions load', undefined, false],
])('the cleaner can leave %s', async (_, items, canReload) => {
  await openReview(items);
  expect(screen.queryByTestId('reload-button') !== null).toBe(canReload);
  expect(screen.getByLabelText('customer-review-leave-button')).toBeOnTheScreen();
});

test('after a lost response, a review counts as sent if it is no longer pending', async () => {
  await openReview(questions);
  fireEvent.press(screen.getByTestId('customer-review-star-5'));
  await press('Next');
  for (const answer of ['Yes', 'Yes', 'Yes', 'Yes', 'Yes']) await press(answer);
  const SEND = 'POST /api/3.0/cleaner/review';
  const pending = 'GET /api/3.0/cleaner/get-customer-with-pending-review';
  answerRequests({ [SEND]: 'no connection', [pending]: { data: { data: { id: 301 } } } });
  await press('Send');
  expect(screen.getByText('Send')).toBeOnTheScreen();
  const asked = answerRequests({ [pending]: { data: { data: null } } });
  await press('Send');
  await press('OK');
  expect(asked.map(({ request }) => request)).not.toContain(SEND);
});

test('the answers are restored after Android ends the app', async () => {
  AppState.currentState = 'active';
  const follow = jest.spyOn(AppState, 'addEventListener');
  await openReview(questions);
  fireEvent.press(screen.getByTestId('customer-review-star-4'));
  await press('Next');
  fireEvent.press(screen.getByText('No'));
  fireEvent.changeText(screen.getByLabelText('What was different?'), 'Smaller');
  AppState.currentState = 'background';
  for (const [, change] of follow.mock.calls) act(() => change('background'));
  await act(async () => screen.unmount());

  AppState.currentState = 'active';
  await openReview(questions);
  expect(screen.getByLabelText('What was different?')).toHaveProp('value', 'Smaller');
});
