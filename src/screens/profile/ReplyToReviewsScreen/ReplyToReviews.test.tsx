import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { moreOptionsRoutes } from '../../../navigation/routes/moreOptions';
import { SnackbarProvider } from '../../../providers/SnackbarProvider';
import { createStore } from '../../../reducers/store';
import { answerRequests } from '../../../services/answerRequests';
import type { Reply } from '../../../services/profile';
import { goBack, isReadyRef, navigate, navigationRef } from '../../../utils/navigation';
import { queryClient } from '../../../utils/queryClient';
import { ReplyToReviews } from '.';

jest.spyOn(console, 'error').mockImplementation();
isReadyRef.current = true;
afterEach(() => queryClient.clear());

const { Navigator, Screen } = createStackNavigator();
const route = moreOptionsRoutes.find(({ name }) => name === 'ReplyToReviewsScreen');
const review = (id: number) => ({ id, rating: 5, text: `Comment ${id}`, location: null, reviewTags: [], reply: null as Reply | null });
const loaded = (one: object) => ({ data: { reviews: [one], pagination: {}, cleanerLocation: { city: 'Austin', state: 'Texas' } } });
const REPLY = 'POST /api/3.0/reply/create';
const REVIEWS = 'GET /api/3.0/contractors/reviews';

async function open(params: object, answers: Parameters<typeof answerRequests>[0] = {}) {
  const asked = answerRequests(answers);
  render(
    <QueryClientProvider client={queryClient}>
      <Provider store={createStore()}>
        <SnackbarProvider>
          <NavigationContainer
            ref={navigationRef}
            initialState={{ routes: [{ name: 'MoreOptionsScreen' }, { name: 'ReplyToReviewsScreen', params }] }}
          >
            <Navigator screenOptions={{ animation: 'none' }}>
              {['MoreOptionsScreen', 'ReviewsScreen', 'MyCustomersScreen'].map((name) => (
                <Screen key={name} name={name}>
                  {() => <Text>{`at ${name}`}</Text>}
                </Screen>
              ))}
              <Screen name="ReplyToReviewsScreen" component={ReplyToReviews as ComponentType} getId={route?.getId} />
            </Navigator>
          </NavigationContainer>
        </SnackbarProvider>
      </Provider>
    </QueryClientProvider>,
  );
  await act(async () => {});
  return { replies: () => asked.filter(({ request }) => request === REPLY) };
}

const follow = (reviewId?: number) => act(async () => navigate('ReplyToReviewsScreen', { reviewId, deeplink: true }));
const typed = () => screen.getByPlaceholderText('Leave a message').props.value;
const forms = () => screen.queryAllByPlaceholderText('Leave a message', { includeHiddenElements: true }).length;

const sendReply = async (meanwhile = () => {}) => {
  fireEvent.changeText(screen.getByPlaceholderText('Leave a message'), 'Thanks');
  fireEvent.press(screen.getByText('Send Reply'));
  const yes = screen.getByText('Yes, send the reply');
  await act(async () => {
    fireEvent.press(yes);
    fireEvent.press(yes);
    meanwhile();
  });
  await act(async () => {});
};

test('a reply is sent once and closes its form, even if the cleaner has left it', async () => {
  const { replies } = await open({ review: review(1) });
  await sendReply();
  expect(replies().map(({ body }) => body)).toEqual([{ contractor_references_id: 1, reply_text: 'Thanks' }]);
  expect(screen.getByText('at ReviewsScreen')).toBeOnTheScreen();
  expect(forms()).toBe(0);

  await act(async () => navigate('ReplyToReviewsScreen', { review: review(2) }));
  await sendReply(() => navigate('MyCustomersScreen'));
  expect(replies()).toHaveLength(2);
  expect(screen.getByText('at MyCustomersScreen')).toBeOnTheScreen();
  expect(forms()).toBe(0);
});

test('a link opens a separate form for each review and keeps the text typed for others', async () => {
  await open({ review: review(1) }, { [REVIEWS]: loaded(review(2)) });
  fireEvent.changeText(screen.getByPlaceholderText('Leave a message'), 'Thanks for');
  await follow(1);
  expect(typed()).toBe('Thanks for');
  await follow(2);
  expect(await screen.findByText('Comment 2')).toBeOnTheScreen();
  expect(screen.getByText('Vacation Rental Host in Austin, Texas')).toBeOnTheScreen();
  expect(typed()).toBe('');
  await follow();
  expect(screen.getByLabelText('reload-button')).toBeOnTheScreen();
  for (const _ of ['to the second', 'to the first']) await act(async () => void goBack());
  expect(typed()).toBe('Thanks for');
});

test("a link's review is loaded by its ID, also after a failure", async () => {
  await open({ review: 'x', reviewId: '2', deeplink: true }, { [REVIEWS]: { status: 404 } });
  answerRequests({ [REVIEWS]: loaded(review(2)) });
  fireEvent.press(await screen.findByLabelText('reload-button'), { nativeEvent: {} });
  expect(await screen.findByText('Comment 2')).toBeOnTheScreen();
});

test('after a lost response, a reply counts as sent only if the review contains it', async () => {
  const refused = { ...review(3), reply: { reply_text: 'Call me', approved: false, rejected_at: '2026-12-01' } };
  await open({ review: refused }, { [REPLY]: 'no connection', [REVIEWS]: loaded(refused) });
  await sendReply();
  expect(typed()).toBe('Thanks');

  const asked = answerRequests({ [REVIEWS]: loaded({ ...review(3), reply: { reply_text: 'Thanks', approved: false } }) });
  await sendReply();
  expect(screen.getByText('at ReviewsScreen')).toBeOnTheScreen();
  expect(asked.map(({ request }) => request)).not.toContain(REPLY);
});

test('after the reply was sent, the same link shows it instead of a form', async () => {
  await open({ reviewId: 4, deeplink: true }, { [REVIEWS]: loaded(review(4)) });
  await screen.findByText('Comment 4');
  await sendReply();
  answerRequests({ [REVIEWS]: 'no connection' });
  await follow(4);
  expect(screen.getByText('Pending')).toBeOnTheScreen();
  expect(screen.getByText('Thanks')).toBeOnTheScreen();
  expect(forms()).toBe(0);
});
