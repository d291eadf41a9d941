/*
 * Tests the home screen as a whole, with a real store, query client and navigator but canned
 * server answers and a simulated clock. `openHome` renders it for a given cleaner, `pass` moves
 * time forward, and the tests then read the screen, the recorded requests or the calls of the
 * mocked `navigate`. Changes arrive as they would in the app: through `deviceEvents`, store
 * actions, app state or network listeners. The query client is shared between the tests and has to
 * be emptied after each one.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { notifyManager, QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { AxiosResponse } from 'axios';
import type { ContextType } from 'react';
import { AppState, type AppStateStatus } from 'react-native';
import { Provider } from 'react-redux';
import { contractorRecord } from '../../../../sandbox/areas/contractor';
import { renewPushToken } from '../../../actions/pushToken';
import { AdminSessionContext } from '../../../hooks/useAdminSession';
import { HardwareAuthContext, initialHardwareAuthState } from '../../../hooks/useHardwareAuthContext';
import { AsyncStorageContext } from '../../../hooks/useInformationPrompts';
import { onNetworkChange } from '../../../platform/network';
import { setProfile, updateRequiresTosAcceptance, updateStatusMarketplaceSuspension } from '../../../reducers/contractor';
import { setProject } from '../../../reducers/project';
import { createStore } from '../../../reducers/store';
import { answerRequests } from '../../../services/answerRequests';
import type { ContractorAnswer } from '../../../services/contractor';
import { http } from '../../../services/http';
import type { ProjectAnswer } from '../../../services/projects';
import { reportFailedRequests } from '../../../services/requestErrors';
import { deviceEvents } from '../../../utils/deviceEvents';
import { navigate } from '../../../utils/navigation';
import { queryClient } from '../../../utils/queryClient';
import { registerSnackbar } from '../../../utils/snackbar';
import { HomeScreen } from '.';

// Jest moves these mocks above the imports, so the modules imported at the top already receive
// them.
jest.mock('../../../actions/pushToken', () => ({ renewPushToken: jest.fn() }));
// The mock returns a function for unsubscribing and records the listeners. Tests report a
// reconnect by calling the recorded listeners with `online`.
jest.mock('../../../platform/network', () => ({ onNetworkChange: jest.fn(() => () => {}) }));
jest.mock('../../../platform/push', () => ({ push: {} }));
jest.mock('../../../platform/survey', () => require('../../../platform/survey.web'));
// Only `navigate` is replaced, so dialogs that would open are recorded in its calls and don't
// cover the home screen. Moving between screens for real goes through `container`.
jest.mock('../../../utils/navigation', () => ({ ...jest.requireActual('../../../utils/navigation'), navigate: jest.fn() }));
jest.useFakeTimers();
// By default, the query library delivers its notifications in a timeout. Calling them directly
// means that they need no extra step of the simulated clock.
notifyManager.setScheduler((callback) => callback());

const Stack = createStackNavigator();
/**
 * Lets tests leave and return to the home screen, which changes whether it is focused without
 * unmounting it.
 */
const container = createNavigationContainerRef<{ HomeScreen: undefined; JobScreen: undefined }>();
const ana = contractorRecord(5, { firstName: 'Ana', lastName: 'Lopes', email: 'ana@example.com', phone: '' }) as ContractorAnswer;
const hardwareAuthState = { ...initialHardwareAuthState, email: ana.email, onboarding: null };
const hardwareAuth = { hardwareAuthState } as ContextType<typeof HardwareAuthContext>;
/**
 * Reports each prompt as visible, so that no stored choice of the cleaner can suppress a banner.
 */
const prompts = { visiblePrompts: {}, setVisiblePrompts: () => {}, hidePrompt: () => {}, getPromptVisibility: () => true };

/**
 * Method and path serve as the key both for choosing an answer and for counting the recorded
 * requests.
 */
const info = 'GET /api/3.0/contractors/home-info';
const home = { data: { assignments: [], pendingProjectOffers: [], pendingProjectOffersCount: 0, marketplaceRequests: [], payouts: [] } };
const nothing = { data: { data: [] } };
/**
 * The quiet case: each list is empty and no dialog is due. Tests override single entries to make
 * one thing happen.
 */
const defaultAnswers = {
  [info]: home,
  'GET /api/3.0/contractors/contractor-data': { data: ana },
  'GET /api/3.0/contractors/marketplace/recent-connections': nothing,
  'GET /api/3.0/cleaner/get-customer-with-pending-review': { data: { data: null } },
  'GET /api/3.0/notifications': { data: { notifications: [], currentPage: 1, lastPage: 1, totalUnreadCount: 0 } },
};

/** Advances in steps, so that React can render between them. */
async function pass(milliseconds: number) {
  // A wait of 250 ms is split into steps of 100, 100 and 50.
  for (let left = milliseconds; left > 0; left -= 100) await act(() => jest.advanceTimersByTimeAsync(Math.min(left, 100)));
}
/**
 * Lists the names of the opened screens in order. `navigate` is called with either a name or an
 * object that holds it.
 */
const opened = () => jest.mocked(navigate).mock.calls.map(([to]) => (typeof to === 'string' ? to : to.screen));

/**
 * Fills the store before rendering, so the first render already sees the cleaner. Given answers
 * replace the defaults with the same key. The final 100 ms let the first answers arrive; `loads`
 * counts afresh at each call, including this first load.
 */
async function openHome(cleaner: Partial<ContractorAnswer> = {}, answers: Parameters<typeof answerRequests>[0] = {}, adminSession = false) {
  const admin = { authState: { adminSession, adminId: 501 }, setAdminSession: () => {}, setAdminId: () => {} };
  const asked = answerRequests({ ...defaultAnswers, ...answers });
  const store = createStore();
  store.dispatch(setProfile({ ...ana, ...cleaner }));
  render(
    <Provider store={store}>
      <QueryClientProvider client={queryClient}>
        <AdminSessionContext.Provider value={admin}>
          <HardwareAuthContext.Provider value={hardwareAuth}>
            <AsyncStorageContext.Provider value={prompts}>
              <NavigationContainer ref={container}>
                <Stack.Navigator>
                  <Stack.Screen name="HomeScreen" component={HomeScreen} />
                  <Stack.Screen name="JobScreen">{() => null}</Stack.Screen>
                </Stack.Navigator>
              </NavigationContainer>
            </AsyncStorageContext.Provider>
          </HardwareAuthContext.Provider>
        </AdminSessionContext.Provider>
      </QueryClientProvider>
    </Provider>,
  );
  await pass(100);
  return { store, asked, loads: () => asked.filter(({ request }) => request === info).length };
}

beforeEach(() => {
  // `opened` reads the calls collected by the mock, so those of an earlier test have to go.
  jest.mocked(navigate).mockClear();
  jest.spyOn(console, 'error').mockImplementation(() => {});
});
// Cached answers would otherwise fill the next test's screen before its own requests are answered.
afterEach(() => queryClient.clear());

test('each open task appears when the more urgent tasks are done', async () => {
  const missing = (...requirements: string[]) =>
    requirements.map((requirement) => ({ requirement, status: 'initial_state', allow_to_bid: false }));
  // Each step removes the most urgent reason and names the prompt that must follow. The changes
  // add up, so the later reasons are present from the start but hidden.
  const steps: [Partial<ContractorAnswer>, RegExp][] = [
    [{}, /Confirm my phone number/],
    [{ phoneConfirmed: true }, /Call with your Account Manager/],
    [{ suspensionInfo: null }, /Your Background Check did not pass/],
    [{ allRequirements: {} }, /Update my Payout Account/],
    [{ stripeType: 'express' }, /Contact Stripe/],
    [{ missingRequirements: missing('welcome_call') }, /Mandatory Welcome Call/],
  ];
  let cleaner: Partial<ContractorAnswer> = {
    phoneConfirmed: false,
    suspensionInfo: { is_suspended: true, suspensionId: 12 },
    allRequirements: { backgroundCheck: 'rejected' },
    currentStripeExpressMigrationRound: 1,
    stripeType: 'custom',
    missingRequirements: missing('payment_account', 'welcome_call'),
  };
  const { store } = await openHome(cleaner);
  for (const [change, text] of steps) {
    cleaner = { ...cleaner, ...change };
    await act(async () => store.dispatch(setProfile({ ...ana, ...cleaner })));
    // The record carries no status for the suspension, and the banner needs both an ID and a
    // status. It is therefore set again after each new profile.
    await act(async () => store.dispatch(updateStatusMarketplaceSuspension('INITIAL_STATE')));
    await pass(300);
    // Exactly one match is required, so a text that appears twice fails as well.
    expect(screen.getAllByText(text)).toHaveLength(1);
  }
});

// The actions are functions because the button and the listeners exist only after the screen is
// rendered.
test.each([
  ['after a press', () => fireEvent.press(screen.getByTestId('reload-button'))],
  ['after a reconnect', () => jest.mocked(onNetworkChange).mock.calls.forEach(([tell]) => void tell('online'))],
])("a failed first load doesn't show an empty list, and is retried %s", async (_, tryAgain) => {
  await openHome({}, { [info]: { status: 500 } });
  // An empty list would claim that there are no projects, although the server has not said so.
  expect(screen.queryByTestId('home-screen-you-dont-have-accepted-projects')).toBeNull();
  // From now on the server works, so the retry can succeed.
  answerRequests(defaultAnswers);
  await act(async () => tryAgain());
  await pass(500);
  expect(screen.getByTestId('home-screen-you-dont-have-accepted-projects')).toBeVisible();
});

test('the content of the home screen is requested first', async () => {
  const { asked } = await openHome();
  expect(asked[0]?.request).toBe(info);
});

test("a job without a type is shown; dialogs about deleted records don't open", async () => {
  // The records are incomplete on purpose: the job has no type, the review has no project and the
  // reminder has no customer.
  const job = { id: 1, projectId: 9, date: '2024-05-01T10:00:00Z', propertyAlias: 'Loft', projectType: null, propertyOwnerName: 'Olivia' };
  const review = { id: 3, first_name: 'Olivia', first_completed_assignment: { charge_type: 'FLAT', project: null } };
  await openHome(
    {},
    {
      [info]: { data: { ...home.data, assignments: [job] } },
      'GET /api/3.0/cleaner/get-customer-with-pending-review': { data: { data: review } },
      'GET /api/3.0/contractors/first-marketplace-project-reminders': { data: { data: { items: [{ customer: null, project: job }] } } },
    },
  );
  // Long enough for a dialog to open if one were due; in the test of due dialogs, the same wait is
  // enough.
  await pass(3000);
  expect(screen.getByText('#9')).toBeVisible();
  expect(opened()).toEqual([]);
});

test('a new suspension immediately shows what to do', async () => {
  // The profile dispatched below has an ID but no status. The status comes from this answer, whose
  // path ends in the same ID, 12.
  const { store } = await openHome({}, { 'GET /api/3.0/marketplace-suspension-call-status/12': { data: { data: { status: 'MISSED' } } } });
  await act(async () => store.dispatch(setProfile({ ...ana, suspensionInfo: { is_suspended: true, suspensionId: 12 } })));
  await pass(300);
  expect(screen.getByText('Re-schedule my Call')).toBeVisible();
});

/** Opens the home screen and leaves the app for an hour. Returns a function that opens it again. */
async function leaveHome() {
  AppState.currentState = 'active';
  // The spy has to be in place before the screen mounts, to catch its listeners. `mockClear` drops
  // listeners recorded by an earlier test, which would otherwise be called too.
  const follow = jest.spyOn(AppState, 'addEventListener').mockClear();
  const go = (state: AppStateStatus) => act(async () => follow.mock.calls.forEach(([, change]) => void change(state)));
  await openHome();
  await pass(500);
  await go('background');
  // Moves the clock by 3,600,000 ms, one hour, without running the timers in between, much like a
  // phone that suspends the app.
  jest.setSystemTime(Date.now() + 3_600_000);
  return () => go('active');
}

test("after a long absence, this phone's push token is compared with the server's", async () => {
  const comeBack = await leaveHome();
  await comeBack();
  await pass(500);
  // The action is mocked, so what counts is that it is called with the token from the cleaner's
  // record.
  expect(renewPushToken).toHaveBeenCalledWith(ana.expoPushToken);
});

test('the old content stays visible while the home screen reloads', async () => {
  const comeBack = await leaveHome();
  const asked: unknown[] = [];
  // Requests are recorded but stay unanswered for the rest of the test. That holds the screen in
  // its loading state, where the old content could disappear.
  http.defaults.adapter = ({ url }) => {
    asked.push(url);
    return new Promise(() => {});
  };
  await comeBack();
  await pass(6000);
  expect(asked).toEqual(expect.arrayContaining(['/api/3.0/contractors/home-info', '/api/3.0/notifications']));
  expect(screen.getByTestId('home-screen-you-dont-have-accepted-projects')).toBeVisible();

  deviceEvents.emit('RefreshHomeInfo');
  await pass(6000);
  // The first request is still open, yet the event causes a second one. Six seconds cover the
  // five-second delay of such reloads.
  expect(asked.filter((url) => url === '/api/3.0/contractors/home-info')).toHaveLength(2);
  expect(screen.getByTestId('home-screen-you-dont-have-accepted-projects')).toBeVisible();
});

test('an accepted request is replaced by its job', async () => {
  const project = {
    id: 1,
    projectId: 105,
    date: '2090-03-05T14:00:00Z',
    propertyAlias: 'Loft by the sea',
    projectType: { key: 'cleaning' },
  };
  // Another job is there from the start, so the list isn't empty before the request is accepted.
  const job = { ...project, id: 3, projectId: 104 };
  await openHome({}, { [info]: { data: { ...home.data, assignments: [job], pendingProjectOffers: [project] } } });
  const openRequests = () => fireEvent.press(screen.getByText('Requests'));
  openRequests();
  screen.getByText('#105');
  // The project keeps its number 105 but comes back as an assignment with the ID 2. The card is
  // found by the new ID and recognised by the old number.
  answerRequests({ ...defaultAnswers, [info]: { data: { ...home.data, assignments: [{ ...project, id: 2 }] } } });
  deviceEvents.emit('RefreshHomeInfo');
  await pass(6000);
  expect(screen.getByTestId('home-screen-project-card-2')).toHaveTextContent(/#105/);
  openRequests();
  expect(screen.getByText("You don't have any project requests.")).toBeVisible();
});

test('a quiet reload shows no error message, but an ordinary reload does', async () => {
  // Turns on the reporting of failed requests, without which the silence checked below would prove
  // nothing.
  reportFailedRequests();
  const tell = jest.fn();
  const stop = registerSnackbar(tell);
  await openHome();
  answerRequests({ ...defaultAnswers, [info]: 'no connection' });
  deviceEvents.emit('RefreshHomeInfo');
  await pass(6000);
  // No event follows this change of answers. If the count of 3 appears, the failed quiet reload
  // has been repeated by itself.
  answerRequests({ ...defaultAnswers, [info]: { data: { ...home.data, pendingProjectOffersCount: 3 } } });
  await pass(6000);
  screen.getByText('You have 3 requests to review.');
  expect(tell).not.toHaveBeenCalled();

  answerRequests({ ...defaultAnswers, [info]: 'no connection' });
  // Unlike `RefreshHomeInfo`, this event starts an ordinary reload, and half a second is enough
  // for its error to show.
  deviceEvents.emit('RefreshProfileData');
  await pass(500);
  expect(tell).toHaveBeenCalled();
  // Unregisters the mock, so that later tests don't send messages to it.
  stop();
});

// The last column counts the first load as well: a 401 isn't repeated, while a 500 leads to two
// more attempts within 20 seconds.
test.each([
  ['once', 'the session has ended', { status: 401 }, 1],
  ['again', 'the server fails', { status: 500 }, 3],
])('home loads %s if %s', async (_, __, answer, count) => {
  const { loads } = await openHome({}, { [info]: answer });
  await pass(20_000);
  expect(loads()).toBe(count);
});

test('several changes cause one reload, five seconds after the last change', async () => {
  const { loads } = await openHome();
  // The events come at 0, 1 and 2 seconds, and the loop ends at 3 seconds.
  for (const _ of [1, 2, 3]) {
    deviceEvents.emit('RefreshHomeInfo');
    await pass(1000);
  }
  // This is 4.9 seconds after the last event, so there is just the first load. The next 200 ms
  // reach 5.1 seconds and bring the one reload.
  await pass(3900);
  expect(loads()).toBe(1);
  await pass(200);
  expect(loads()).toBe(2);
});

test('home reloads again when the server has accepted all offers', async () => {
  const { loads } = await openHome();
  // Both events are sent together to check that the early reload doesn't cancel the later one.
  // After 59 seconds there are the first load and the early reload; the third follows before 69
  // seconds.
  deviceEvents.emit('EmptyProjectOffers');
  deviceEvents.emit('RefreshHomeInfo');
  await pass(59_000);
  expect(loads()).toBe(2);
  await pass(10_000);
  expect(loads()).toBe(3);
});

test('home reloads once if the page of a job shows another time than its row', async () => {
  const job = { id: 1, projectId: 105, date: '2090-03-05T14:00:00Z', propertyAlias: 'Loft by the sea' };
  const { store, loads } = await openHome({}, { [info]: { data: { ...home.data, assignments: [job] } } });
  // Simulates opening a job's page, which puts its project into the store. Twelve seconds leave
  // room for a delayed reload.
  const open = async (projectStart: string) => {
    await act(async () => store.dispatch(setProject({ projectId: 105, projectStart } as ProjectAnswer)));
    await pass(12_000);
  };
  // 09:00 at an offset of -05:00 is 14:00 UTC, the same moment as in the row. Comparing the texts
  // would wrongly cause a reload.
  await open('2090-03-05T09:00:00-05:00');
  expect(loads()).toBe(1);
  // 15:30 differs from the row's 14:00, so the first visit reloads. The server still answers
  // 14:00, and the second visit must not reload again, or each visit would.
  for (const _ of [1, 2]) await open('2090-03-05T15:30:00Z');
  expect(loads()).toBe(2);
});

test('stale responses are ignored, and a change during a load causes another load', async () => {
  await openHome();
  const loads: ((pendingProjectOffersCount: number) => void)[] = [];
  answerRequests(defaultAnswers);
  // Takes the adapter that `answerRequests` has just installed and wraps it. Home requests now
  // wait until the test resolves them through `loads`, in whatever order it likes; others are
  // answered as usual.
  const answer = http.defaults.adapter as (config: object) => Promise<AxiosResponse>;
  http.defaults.adapter = async (config) => {
    const usual = await answer(config);
    if (!config.url?.endsWith('home-info')) return usual;
    const count = await new Promise<number>((resolve) => loads.push(resolve));
    return { ...usual, data: { ...home.data, pendingProjectOffersCount: count } };
  };
  const refresh = async () => {
    deviceEvents.emit('RefreshProfileData');
    await pass(100);
  };
  await refresh();
  await refresh();
  // The second request is answered first, with 1. The older one follows with 2 and must not
  // overwrite it.
  loads[1]?.(1);
  await pass(100);
  loads[0]?.(2);
  await pass(500);
  screen.getByText('You have 1 request to review.');

  await refresh();
  // The change arrives while the third load is open, whose answer may predate it. A fourth load
  // must therefore start within 100 ms of that answer; if it didn't, `loads[3]` would be missing
  // and the count of 3 wouldn't appear.
  deviceEvents.emit('RefreshHomeInfo');
  loads[2]?.(1);
  await pass(100);
  loads[3]?.(3);
  await pass(500);
  screen.getByText('You have 3 requests to review.');
});

test('the sheet for the phone code stays open during a reload', async () => {
  await openHome({ phoneConfirmed: false });
  fireEvent.press(screen.getByText('Confirm my phone number'));
  await pass(500);
  // Keeps the element itself rather than looking it up again later. A sheet that closed and
  // reopened would be another element, and the last check would fail.
  const sheet = screen.getByText('Phone Number Confirmation');
  deviceEvents.emit('RefreshHomeInfo');
  await pass(6000);
  expect(sheet).toBeOnTheScreen();
});

const connection = { account_id: 4, first_name: 'Ethan' };
const review = {
  id: 303,
  first_name: 'Amelia',
  last_name: 'Clark',
  first_completed_assignment: { charge_type: 'FLAT', contractor_price: 90, project: { property: {}, project_type_id: 1 } },
};
const reviewAnswer = { 'GET /api/3.0/cleaner/get-customer-with-pending-review': { data: { data: review } } };

// The columns are the test's name, changes to the cleaner's record, changed answers and the
// screens expected to open.
test.each<[string, Partial<ContractorAnswer>, Parameters<typeof answerRequests>[0], string[]]>([
  ['nothing if nothing is due', {}, {}, []],
  ['new terms', { requires_tos_acceptance: true }, {}, ['UpdatedTermsAndConditionsModalScreen']],
  ['the advice to raise prices', { shouldSeePriceChangePromotionDialog: true }, {}, ['PriceChangePromotionScreen']],
  [
    'the rules for a new customer',
    {},
    { 'GET /api/3.0/contractors/marketplace/recent-connections': { data: { data: [connection] } } },
    ['RulesReminder'],
  ],
  [
    'a reminder of first projects',
    {},
    { 'GET /api/3.0/contractors/first-marketplace-project-reminders': { data: { data: { items: [{ customer: {} }] } } } },
    ['FirstMarketplaceProjectReminder'],
  ],
  [
    'the feedback form for the welcome call',
    { isAcceptingWelcomeCallFeedback: true, welcomeCallFeedback: { account_manager: 'Laura', account_manager_img_url: '' } },
    {},
    ['WelcomeCallFeedbackScreen'],
  ],
  ['the review of a customer', {}, reviewAnswer, ['CustomerReviewScreen']],
])('home opens %s, except for an administrator; reloading the record opens nothing more', async (_, cleaner, answers, screens) => {
  // The first round runs as an administrator, who must see none of the dialogs. Unmounting and
  // emptying the cache then give the second round a fresh start.
  await openHome(cleaner, answers, true);
  await pass(3000);
  expect(opened()).toEqual([]);
  screen.unmount();
  queryClient.clear();

  const { store } = await openHome(cleaner, answers);
  await pass(3000);
  expect(opened()).toEqual(screens);
  // The clone has equal content but new objects. Code that reacts to a changed reference instead
  // of a changed value would open the dialog twice.
  await act(async () => store.dispatch(setProfile(structuredClone({ ...ana, ...cleaner }))));
  await pass(3000);
  expect(opened()).toEqual(screens);
});

test('a failed check for reminders is repeated until it succeeds', async () => {
  const reminders = 'GET /api/3.0/contractors/first-marketplace-project-reminders';
  await openHome({}, { [reminders]: 'no connection' });
  await pass(4000);
  // Again no event is sent: the reminder can appear only if the failed check repeats itself.
  answerRequests({ ...defaultAnswers, [reminders]: { data: { data: { items: [{ customer: {} }] } } } });
  await pass(3000);
  expect(opened()).toEqual(['FirstMarketplaceProjectReminder']);
  // A reconnect after the success must not open the same reminder a second time.
  await act(async () => jest.mocked(onNetworkChange).mock.calls.forEach(([tell]) => void tell('online')));
  await pass(3000);
  expect(opened()).toHaveLength(1);
});

test('the dialogs about terms and prices wait until the screen is focused', async () => {
  const { store } = await openHome({ shouldSeePriceChangePromotionDialog: true });
  await act(async () => container.navigate('JobScreen'));
  await act(async () => store.dispatch(setProfile({ ...ana, requires_tos_acceptance: true })));
  await pass(3000);
  // The list covers the time since the start of the test, so the price dialog hasn't opened in the
  // 100 ms before leaving either.
  expect(opened()).toEqual([]);
  await act(async () => container.goBack());
  await pass(100);
  // The order matters too: the terms come first, then the advice on prices.
  expect(opened()).toEqual(['UpdatedTermsAndConditionsModalScreen', 'PriceChangePromotionScreen']);
});

test('the new terms open again until the cleaner accepts them', async () => {
  const { store } = await openHome({ requires_tos_acceptance: true });
  const leaveAndReturn = async () => {
    await act(async () => container.navigate('JobScreen'));
    await act(async () => container.goBack());
    await pass(100);
  };
  await leaveAndReturn();
  // The first entry is from opening the screen, the second from returning to it. After acceptance,
  // another return adds nothing.
  expect(opened()).toEqual(['UpdatedTermsAndConditionsModalScreen', 'UpdatedTermsAndConditionsModalScreen']);
  await act(async () => store.dispatch(updateRequiresTosAcceptance(false)));
  await leaveAndReturn();
  expect(opened()).toHaveLength(2);
});

test('the message about instant payouts is shown until the cleaner closes it', async () => {
  const payouts = 'GET /api/3.0/contractor/instant-payouts/contractor-data';
  const news = 'You’re now getting paid faster';
  await openHome({}, { [payouts]: { data: { data: { openInstantPayoutEnabledDialog: true } } } });
  // The server reports the news once and then answers `false`. The message has to outlast that
  // answer until the cleaner presses OK.
  answerRequests({ ...defaultAnswers, [payouts]: { data: { data: { openInstantPayoutEnabledDialog: false } } } });
  const leaveAndReturn = async () => {
    await act(async () => container.navigate('JobScreen'));
    await pass(500);
    await act(async () => container.goBack());
    await pass(500);
  };
  await leaveAndReturn();
  screen.getByText(news);
  fireEvent.press(screen.getByText('OK'));
  await leaveAndReturn();
  expect(screen.queryByText(news)).toBeNull();
});

test('a review waits until the screen is focused', async () => {
  const { store } = await openHome();
  await act(async () => container.navigate('JobScreen'));
  answerRequests({ ...defaultAnswers, ...reviewAnswer });
  // The review arrives while another screen is in front, so it is known but has to wait.
  await act(() => queryClient.refetchQueries());
  await pass(1000);
  expect(opened()).toEqual([]);
  await act(async () => container.goBack());
  await pass(1000);
  expect(opened()).toEqual(['CustomerReviewScreen']);
  expect(store.getState().navigation.shouldHighlightHomeBadge).toBe(false);
});

// Each event announces that the next customer can be handled, and its dialog opens two seconds
// later: not yet after 1.9 seconds, but after 2.1.
test.each([
  ['RulesReminder', () => deviceEvents.emit('ConnectionCheckContinues', [connection])],
  ['FirstMarketplaceProjectReminder', () => deviceEvents.emit('FirstProjectPutOff', [])],
])('the %s for the next customer opens only while the screen is focused', async (name, goOn) => {
  await openHome();
  goOn();
  await pass(1900);
  expect(opened()).toEqual([]);
  await pass(200);
  expect(opened()).toEqual([name]);

  goOn();
  // This time the two seconds run out behind another screen. The dialog is kept back, not lost,
  // and opens within 100 ms of the return.
  await act(async () => container.navigate('JobScreen'));
  await pass(3000);
  expect(opened()).toEqual([name]);
  await act(async () => container.goBack());
  await pass(100);
  expect(opened()).toEqual([name, name]);

  goOn();
  // If the screen is gone before the delay ends, the waiting dialog must be dropped with it.
  screen.unmount();
  await pass(3000);
  expect(opened()).toEqual([name, name]);
});
