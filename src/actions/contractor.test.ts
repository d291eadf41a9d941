/*
 * Checks what happens when the contractor's record is loaded again: a slow response must not undo
 * a newer change, and a new language must reach the translations and lists. Each test sets the
 * server's answers, dispatches real actions on a new store and looks at the outcome. The app's
 * language and the session headers are set outside the store, so they carry over from one store to
 * the next within a test.
 */
import { contractorRecord } from '../../sandbox/areas/contractor';
import { setServerTranslation } from '../reducers/serverTranslation';
import { createStore } from '../reducers/store';
import { answerRequests } from '../services/answerRequests';
import { http } from '../services/http';
import { setSessionHeaders } from '../services/requestDefaults';
import { deviceEvents } from '../utils/deviceEvents';
import { currentLocale, setCurrentLocale } from '../utils/translation';
import { requestAccountUpdate, saveAddress } from './account';
import { refreshContractor } from './contractor';
import { switchInstantBids } from './instantBids';

const ana = contractorRecord(5, { firstName: 'Ana', lastName: 'Lopes', email: 'ana@example.com', phone: '' });

/**
 * Only builds the action. The request starts when a test dispatches it.
 */
const moveTo = (streetAddress: string) =>
  saveAddress({ streetAddress, city: 'Boston', state: 'MA', country: 'USA', latitude: null, longitude: null });

// Each row gives a name, the change to make, the fields the server returns afterwards and the
// fields the store must show.
test.each([
  ['a newly saved address', moveTo('7 Bay Road'), { street_address: '7 Bay Road' }, { streetAddress: '7 Bay Road' }],
  ['instant bids that were turned off', switchInstantBids(false), { areInstantBidsEnabled: false }, { areInstantBidsEnabled: false }],
])("a stale response doesn't overwrite %s", async (_, change, saved, shown) => {
  const { dispatch, getState } = createStore();
  answerRequests({ 'GET /api/3.0/contractors/contractor-data': { data: { ...ana, ...saved } } });
  // Replaced by the promise's `resolve` below, which lets the test choose when the stale response
  // arrives.
  let answer = (_: object) => {};
  // Only the first load is held back. Later ones get the up-to-date record from the table.
  jest.spyOn(http, 'get').mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));

  // The order is the point: the load starts before the change and is answered after it, with the
  // old address and instant bids still on.
  const refreshed = dispatch(refreshContractor());
  await dispatch(change);
  answer({ data: { ...ana, areInstantBidsEnabled: true } });
  await refreshed;
  // The first name shows that a record was loaded at all, and the other field that the change
  // survived.
  expect(getState().contractor).toMatchObject({ firstName: 'Ana', ...shown });
});

test('a language change on another device clears the translations and reloads the lists', async () => {
  const { dispatch, getState } = createStore();
  const path = 'GET /api/3.0/contractors/contractor-data';
  answerRequests({ [path]: { data: ana } });
  // The first load sets the starting language. The second brings the same one and must not reload
  // the lists, and only the third brings a new one.
  await dispatch(refreshContractor());
  dispatch(setServerTranslation({ masterKey: { reviews: { showTranslated: true, translations: { 1: 'Great work' } } } }));
  const listsReloaded = jest.fn();
  const stop = deviceEvents.on('ReloadList', listsReloaded);
  await dispatch(refreshContractor());
  expect(listsReloaded).not.toHaveBeenCalled();
  const types = [{ id: 1, translated_key: 'Ménage' }];
  answerRequests({ [path]: { data: { ...ana, locale_code: 'fr' } }, 'GET /api/3.0/project-types': { data: { data: { items: types } } } });
  await dispatch(refreshContractor());
  // `refreshContractor` doesn't wait for the project types, so pending promises get a turn before
  // the store is checked.
  await new Promise(setImmediate);
  stop();
  expect(getState().serverTranslation.serverTranslation).toEqual({});
  expect(listsReloaded).toHaveBeenCalledTimes(1);
  expect(getState().projectTypes.projectTypes).toEqual(types);
});

test("an administrator's app keeps its language until the next cleaner logs in", async () => {
  const account = { email: ana.email, password: '', newPassword: '', usesMilitaryTime: 1, firstDayOfWeek: 1, usesMiles: 0 };
  answerRequests({
    'GET /api/3.0/contractors/contractor-data': { data: { ...ana, locale_code: 'fr' } },
    'GET /api/3.0/project-types': { data: { data: { items: [] } } },
  });
  setCurrentLocale('de');
  // Here the session has a second argument, 501. The cleaner's session further down has none, and
  // that is the difference under test.
  setSessionHeaders('Bearer admin', 501);
  const { dispatch } = createStore();
  // The record says "fr", but the app must stay in "de".
  await dispatch(refreshContractor());
  const listsReloaded = jest.fn();
  const stop = deviceEvents.on('ReloadList', listsReloaded);
  // "de" is already the app's language but not the record's, so it has to reload the lists just as
  // "es" does. That makes two reloads.
  for (const language of ['de', 'es']) await dispatch(requestAccountUpdate({ ...account, language }));
  stop();
  expect(currentLocale()).toBe('de');
  // The server translates the lists for the cleaner.
  expect(listsReloaded).toHaveBeenCalledTimes(2);

  // The same record now sets the language: with the cleaner's own session, "fr" replaces the "de"
  // left from before.
  setSessionHeaders('Bearer ana');
  await createStore().dispatch(refreshContractor());
  expect(currentLocale()).toBe('fr');
});
