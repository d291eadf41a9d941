import { CommonActions, createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { SnackbarProvider } from '../../../providers/SnackbarProvider';
import { createStore } from '../../../reducers/store';
import { answerRequests } from '../../../services/answerRequests';
import { queryClient } from '../../../utils/queryClient';
import { ReplyToReviews } from '.';

jest.spyOn(console, 'error').mockImplementation();
jest.mock('../../../utils/navigation', () => ({ navigate: jest.fn() }));
const { navigate } = jest.requireMock('../../../utils/navigation');
afterEach(() => queryClient.clear());

const { Navigator, Screen } = createStackNavigator();
const review = (id: number) => ({ id, rating: 5, text: `Comment ${id}`, location: null, reviewTags: [], reply: null });
const REPLY = 'POST /api/3.0/reply/create';

async function open(params: object, answers: Parameters<typeof answerRequests>[0] = {}) {
  const asked = answerRequests(answers);
  const navigation = createNavigationContainerRef<Record<string, object | undefined>>();
  render(
    <QueryClientProvider client={queryClient}>
      <Provider store={createStore()}>
        <SnackbarProvider>
          <NavigationContainer ref={navigation}>
            <Navigator>
              <Screen name="Reply" component={ReplyToReviews as ComponentType} initialParams={params} />
              <Screen name="Elsewhere" component={() => <Text>Elsewhere</Text>} />
            </Navigator>
          </NavigationContainer>
        </SnackbarProvider>
      </Provider>
    </QueryClientProvider>,
  );
  await act(async () => {});
  return { navigation, replies: () => asked.filter(({ request }) => request === REPLY) };
}

const reply = async () => {
  fireEvent.changeText(screen.getByPlaceholderText('Leave a message'), 'Thanks');
  fireEvent.press(screen.getByText('Send Reply'));
  const yes = screen.getByText('Yes, send the reply');
  await act(async () => {
    fireEvent.press(yes);
    fireEvent.press(yes);
  });
};

test('a reply goes out once, and leads back only who is still there', async () => {
  const { navigation, replies } = await open({ review: review(1) });
  await reply();
  await act(async () => {});
  expect(replies().map(({ body }) => body)).toEqual([{ contractor_references_id: 1, reply_text: 'Thanks' }]);
  expect(navigate).toHaveBeenCalledWith('ReviewsScreen');

  navigate.mockClear();
  fireEvent.press(screen.getByText('Send Reply'));
  await act(async () => {
    fireEvent.press(screen.getByText('Yes, send the reply'));
    navigation.dispatch(CommonActions.navigate('Elsewhere'));
  });
  expect(replies()).toHaveLength(2);
  expect(navigate).not.toHaveBeenCalled();
});

test('each link brings its own review, and one without a review offers another try', async () => {
  const answer = { data: { reviews: [review(2)], pagination: {}, cleanerLocation: { city: 'Austin', state: 'Texas' } } };
  const { navigation } = await open({ review: review(1) }, { 'GET /api/3.0/contractors/reviews': answer });
  fireEvent.changeText(screen.getByPlaceholderText('Leave a message'), 'Thanks');
  await act(async () => navigation.setParams({ review: undefined, reviewId: 2 }));
  expect(await screen.findByText('Comment 2')).toBeOnTheScreen();
  expect(screen.getByText('Vacation Rental Host in Austin, Texas')).toBeOnTheScreen();
  expect(screen.getByPlaceholderText('Leave a message').props.value).toBe('');
  await act(async () => navigation.setParams({ reviewId: undefined }));
  expect(screen.getByLabelText('reload-button')).toBeOnTheScreen();
});

test('a link can name a review, not write one', async () => {
  const answer = { data: { reviews: [review(2)], pagination: {}, cleanerLocation: null } };
  await open({ review: 'x', reviewId: '2', deeplink: true }, { 'GET /api/3.0/contractors/reviews': answer });
  expect(await screen.findByText('Comment 2')).toBeOnTheScreen();
});

test('a reply whose answer got lost counts as sent once the review shows it, not for an earlier one that was refused', async () => {
  const reviewed = (one: object) => ({ data: { reviews: [one], pagination: {}, cleanerLocation: null } });
  const refused = { ...review(3), reply: { reply_text: 'Call me', approved: false, rejected_at: '2026-12-01' } };
  await open({ review: refused }, { [REPLY]: 'no connection', 'GET /api/3.0/contractors/reviews': reviewed(refused) });
  navigate.mockClear();
  await reply();
  expect(navigate).not.toHaveBeenCalled();

  const replied = { ...review(3), reply: { reply_text: 'Thanks', approved: false } };
  const asked = answerRequests({ 'GET /api/3.0/contractors/reviews': reviewed(replied) });
  await reply();
  expect(navigate).toHaveBeenCalledWith('ReviewsScreen');
  expect(asked.map(({ request }) => request)).not.toContain(REPLY);
});
