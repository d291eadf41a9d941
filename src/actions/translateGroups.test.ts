/*
 * Runs the toggling and queueing of translations through a real store, with the server's answers
 * faked at `http.post`, so the thunks, the reducers and the translate service act together. A test
 * sets a language or a group that is already shown, lets the post succeed or fail, and then checks
 * the request bodies, the returned flag or the stored groups. Queued texts leave 500 ms after the
 * last one was added, so the fake clock must move before such a request can be seen.
 */
import { setProfile } from '../reducers/contractor';
import { resetStore } from '../reducers/rootReducer';
import { setLanguageServerTranslation, setServerTranslation } from '../reducers/serverTranslation';
import { createStore } from '../reducers/store';
import { http } from '../services/http';
import { queueTranslation, toggleTranslation } from './translateGroups';

const post = jest.spyOn(http, 'post');
const asked = () => post.mock.calls.map(([url, body]) => [String(url).split('/').pop(), body]);
/**
 * `more` lands beside the inner `data`. The answer has one translation, so in a batch of two the
 * second text keeps its original wording.
 */
const answer = (more = {}) => post.mockResolvedValue({ data: { data: { items: [{ translation: 'Vertaald' }] }, ...more } });
const notes = (text: string) => ({ text, masterKey: 'notes' });
/**
 * `sendQueue` drops texts whose group isn't shown as translated, so without this a queued text
 * would never be sent.
 */
const show = (masterKey: string) => setServerTranslation({ masterKey: { [masterKey]: { showTranslated: true, translations: {} } } });

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'error').mockImplementation();
  post.mockReset();
});
afterEach(() => jest.useRealTimers());

test('the chosen language applies to a text and its group, also for the locale xbr', async () => {
  const store = createStore();
  store.dispatch(setProfile({ locale_code: 'xbr' } as Parameters<typeof setProfile>[0]));
  // The chosen 'nl' has to win over the locale, for which `targetOf` would give 'pt'.
  store.dispatch(setLanguageServerTranslation({ code: 'nl', language: 'Dutch' }));
  answer();
  expect(await store.dispatch(toggleTranslation(notes('Hola')))).toBe(true);
  await store.dispatch(queueTranslation(notes('Adiós')));
  await jest.advanceTimersByTimeAsync(500);
  // The server's endpoint for every chosen language.
  expect(asked()).toEqual([
    ['unsupported-language', { texts: ['Hola'], target: 'nl' }],
    ['unsupported-language', { texts: ['Adiós'], target: 'nl' }],
  ]);
});

test("a text that is already in the chosen language isn't translated", async () => {
  const store = createStore();
  store.dispatch(setLanguageServerTranslation({ code: 'nl', language: 'Dutch' }));
  answer({ targetLangIsSameAsSource: true });
  expect(await store.dispatch(toggleTranslation(notes('Hallo')))).toBe(false);
  expect(store.getState().serverTranslation.serverTranslation).toEqual({});
});

test('texts of a failed request are sent with the next request, but not after a log-out', async () => {
  const store = createStore();
  const fail = async (text: string) => {
    store.dispatch(show('notes'));
    post.mockRejectedValueOnce(new Error('Network Error.'));
    await store.dispatch(queueTranslation(notes(text)));
    await jest.advanceTimersByTimeAsync(500);
  };
  const sentWith = async (text: string) => {
    // `resetStore` removes the group. If it weren't shown again, 'Mañana' would be dropped and
    // `lastCall` would still be the request for 'Gracias'.
    store.dispatch(show('notes'));
    answer();
    await store.dispatch(queueTranslation(notes(text)));
    await jest.advanceTimersByTimeAsync(500);
    return post.mock.lastCall?.[1];
  };
  await fail('Hola');
  expect(await sentWith('Adiós')).toMatchObject({ texts: ['Hola', 'Adiós'] });
  await fail('Gracias');
  store.dispatch(resetStore());
  expect(await sentWith('Mañana')).toMatchObject({ texts: ['Mañana'] });
});

test('a newly chosen language applies to the group even if the pressed text is written in it', async () => {
  const store = createStore();
  store.dispatch(setLanguageServerTranslation({ code: 'en', language: 'English' }));
  answer({ targetLangIsSameAsSource: true });
  // `isJustChosen` stores the text as its own translation, so the group counts as shown and the
  // queued 'Hornear' passes the filter.
  expect(await store.dispatch(toggleTranslation(notes('Checklist'), true))).toBe(true);
  answer();
  await store.dispatch(queueTranslation(notes('Hornear')));
  await jest.advanceTimersByTimeAsync(500);
  expect(asked().at(-1)).toEqual(['unsupported-language', { texts: ['Hornear'], target: 'en' }]);
});
