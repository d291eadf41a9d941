/*
 * Checks the account thunks against a simulated server: each test sets the answers by method and
 * path, dispatches a thunk on a new store, and compares the recorded requests and the state. Much
 * of it concerns lost responses, where the server may or may not have made the change. The thunks
 * then look for evidence, such as a log-in that works or a new e-mail address, before they report
 * success or send again.
 */
import { setProfile, updateEmailConfirmed } from '../reducers/contractor';
import { initialContractor } from '../reducers/contractorRecord';
import { createStore } from '../reducers/store';
import { answerRequests, fieldNames } from '../services/answerRequests';
import type { ContractorAnswer } from '../services/contractor';
import { deviceEvents } from '../utils/deviceEvents';
import { currentLocale } from '../utils/translation';
import { requestAccountDeletion, requestAccountUpdate, requestOneTimeCode, requestPasswordChange, saveAddress } from './account';

const sendCode = 'POST /api/3.0/free-sign-in/send-code';
const phone = '+13055550142';

// The last column holds the expected request bodies, so an empty list also means that the result
// is false. An empty e-mail address still counts as given, because the thunk only checks for a
// string: ['', phone] sends { email: '' } and ignores the phone number.
test.each([
  ['by e-mail', ['ana@example.com'], [{ email: 'ana@example.com' }]],
  ['by phone number', [undefined, phone], [{ phone_number: phone }]],
  ['by e-mail if both are given', ['', phone], [{ email: '' }]],
  ['only if either is given', [], []],
] as const)('a code is requested %s', async (_, [email, number], bodies) => {
  const asked = answerRequests({});
  await expect(createStore().dispatch(requestOneTimeCode(email, number))).resolves.toBe(bodies.length > 0);
  expect(asked.map(({ body }) => body)).toEqual(bodies.map((body) => ({ from_contractor_app: true, ...body })));
});

// Neither status makes the thunk reject. Even 201, a success in HTTP terms, resolves to false
// here.
test.each([
  ['status 201', { status: 201 }],
  ['status 429', { status: 429 }],
])('%s means no code', async (_, answer) => {
  answerRequests({ [sendCode]: answer });
  await expect(createStore().dispatch(requestOneTimeCode('ana@example.com'))).resolves.toBe(false);
});

// Unlike a refusal, which resolves to false, these failures must reject, so that a caller can tell
// them apart.
test.each([
  ['a server error', { status: 500 }],
  ['a lost connection', 'no connection'],
] as const)('requesting a new password fails after %s', async (_, answer) => {
  answerRequests({ 'POST /api/3.0/password/send-recover-link': answer });
  await expect(createStore().dispatch(requestPasswordChange('ana@example.com'))).rejects.toThrow();
});

const account = { email: 'ana@example.com', password: 'old', usesMilitaryTime: 1, firstDayOfWeek: 1, usesMiles: 0, language: 'es' };

test.each([
  ['', []],
  ['new-password', ['old_password', 'new_password']],
])('the account is saved with the new password "%s"', async (newPassword, passwordFields) => {
  const store = createStore();
  // The new store doesn't have the language "es" yet, so saving also reloads the translated
  // project types, which need an answer.
  const asked = answerRequests({ 'GET /api/3.0/project-types': { data: { data: { items: [] } } } });
  const homeRefreshed = jest.fn();
  const stop = deviceEvents.on('RefreshHomeInfo', homeRefreshed);
  await store.dispatch(requestAccountUpdate({ ...account, newPassword }));
  stop();
  expect(homeRefreshed).toHaveBeenCalledTimes(1);
  // The save is the first request, because the settings are only applied after it has succeeded.
  // An empty new password leaves out both password fields, the old one included.
  expect(fieldNames(asked[0]?.body)).toEqual([
    'email',
    'phone_number',
    ...passwordFields,
    'preferred_time_format',
    'preferred_first_weekday',
    'preferred_unit_of_length',
    'preferred_locale',
  ]);
  expect(store.getState().contractor).toMatchObject({ email: 'ana@example.com', localeCode: 'es' });
  expect(currentLocale()).toBe('es');
});

test.each([
  ['omits the new password if it already works', { data: { access_token: 'token' } }, []],
  ["sends the new password again if it doesn't work yet", { status: 401 }, ['old_password', 'new_password']],
])('after a lost response, a retry %s', async (_, logIn, passwordFields) => {
  const save = 'POST /api/3.0/cleaner/settings/account/update';
  const store = createStore();
  // With the same e-mail address and language as in the values, the thunk neither looks up the
  // contractor's data nor reloads translations. That leaves exactly the two requests expected
  // below.
  store.dispatch(setProfile({ email: account.email, locale_code: account.language } as ContractorAnswer));
  const update = () => store.dispatch(requestAccountUpdate({ ...account, newPassword: 'new-password' }));
  // The lost response makes the actions module remember "new-password" as unanswered. Only a retry
  // with that same password tries it in a log-in first.
  answerRequests({ [save]: 'no connection' });
  await expect(update()).rejects.toThrow();
  const asked = answerRequests({ 'POST /oauth/token': logIn });
  await update();
  // The log-in must come before the save, since its result decides whether the save contains the
  // passwords.
  expect(asked.map(({ request }) => request)).toEqual(['POST /oauth/token', save]);
  expect(fieldNames(asked[1]?.body).filter((name) => name.includes('password'))).toEqual(passwordFields);
});

test("a retry that waits for a check isn't sent after another cleaner has logged in", async () => {
  const store = createStore();
  store.dispatch(updateEmailConfirmed(account.email));
  const update = () => store.dispatch(requestAccountUpdate({ ...account, newPassword: 'new-password' }));
  answerRequests({ 'POST /api/3.0/cleaner/settings/account/update': 'no connection' });
  await expect(update()).rejects.toThrow();
  const asked = answerRequests({
    // The getter runs when the log-in's answer is looked up, so contractor 8 takes over the store
    // exactly while the retry waits for its check.
    get 'POST /oauth/token'() {
      store.dispatch(setProfile({ id: 8 } as ContractorAnswer));
      return {};
    },
  });
  await expect(update()).rejects.toThrow('logged out');
  // Only the log-in was sent. The save would have changed the account in the wrong session.
  expect(asked).toHaveLength(1);
});

test('a lost response counts as success if the server has the new e-mail address', async () => {
  const store = createStore();
  const save = () => store.dispatch(requestAccountUpdate({ ...account, newPassword: '' }));
  const record = (email: string) => ({ data: { email } });
  const [update, contractor] = ['POST /api/3.0/cleaner/settings/account/update', 'GET /api/3.0/contractors/contractor-data'];
  // The server still has the former address, so nothing shows that the update arrived, and the
  // error reaches the caller.
  answerRequests({ [update]: 'no connection', [contractor]: record('former@example.com') });
  await expect(save()).rejects.toThrow();
  answerRequests({ [update]: 'no connection', [contractor]: record(account.email) });
  // Now the server's address equals the one being saved. The thunk resolves to an empty object in
  // place of the lost answer, and the settings are stored as usual.
  await expect(save()).resolves.toBeDefined();
  expect(store.getState().contractor.email).toBe(account.email);
});

// The second column completes the test's title and is also the expected result. Only two refusals
// prove the deletion: a refused password may just be mistyped, and a log-in without a response
// proves nothing.
test.each([
  ['both log-ins are refused', 'found gone', { status: 401 }, { status: 401 }],
  ['only the password is refused', 'still there', { status: 401 }, { data: { token: 'token' } }],
  ['only the password is accepted', 'still there', { data: { access_token: 'token' } }, { status: 401 }],
  ['both log-ins get no response', 'still there', 'no connection', 'no connection'],
] as const)('if %s after a lost deletion response, the account is %s', async (_, found, byPassword, byDevice) => {
  answerRequests({
    'POST /api/3.0/cleaner/settings/account/delete': 'no connection',
    'POST /oauth/token': byPassword,
    'POST /api/1.0/contractors/session-login?appType=cleaner': byDevice,
  });
  const store = createStore();
  // A rejection and a result of false both mean that the account wasn't deleted, so they are
  // treated alike.
  const isDeleted = await store.dispatch(requestAccountDeletion('secret', 'I move')).catch(() => false);
  expect([isDeleted, store.getState().navigation.accountDeleted]).toEqual(Array(2).fill(found === 'found gone'));
});

test('an address is only stored after the server has accepted it', async () => {
  const store = createStore();
  const address = {
    streetAddress: '1 Bay Street',
    city: 'Miami',
    state: 'Florida',
    country: 'United States',
    latitude: 25.7,
    longitude: -80.1,
  };
  answerRequests({ 'POST /api/3.0/cleaner/address/update': { status: 422 } });
  await expect(store.dispatch(saveAddress(address))).rejects.toThrow();
  expect(store.getState().contractor).toEqual(initialContractor);

  const asked = answerRequests({});
  await store.dispatch(saveAddress(address));
  // The coordinates are sent as strings, 25.7 as "25.7", while the store keeps the numbers.
  expect(asked[0]?.body).toMatchObject({ street_address: '1 Bay Street', latitude: '25.7', longitude: '-80.1' });
  expect(store.getState().contractor).toMatchObject(address);
});
