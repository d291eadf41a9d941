/*
 * Tests when the text of an unfinished form is kept and when it has to disappear. `openForm`
 * mounts `useKeptDraft` with a store and a route, `go` plays the app's move to the background or
 * back, and opening the form once more shows whether `restore` receives a draft. Drafts belong to
 * a cleaner, whose session starts with `keptDrafts.begin` and ends with `keptDrafts.end`. Storage
 * isn't emptied between the steps of a test, so their order decides the result.
 */
import { NavigationRouteContext } from '@react-navigation/native';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { Directory, File, Paths } from 'expo-file-system';
import type { ReactNode } from 'react';
import { AppState, type AppStateStatus } from 'react-native';
import { Provider } from 'react-redux';
import { z } from 'zod';
import { ownFiles } from '../platform/ownFiles';
import { storage } from '../platform/storage';
import { updates } from '../platform/updates';
import { setProfile } from '../reducers/contractor';
import { createStore } from '../reducers/store';
import type { ContractorAnswer } from '../services/contractor';
import { deviceEvents } from '../utils/deviceEvents';
import { keptDrafts } from '../utils/keptDrafts';
import { navigationRef } from '../utils/navigation';
import { restartApp } from '../utils/restartApp';
import { unsavedForms } from '../utils/unsavedForm';
import { useKeptDraft } from './useKeptDraft';

// Jest moves this call above the imports, so that modules that import `updates` get the mock too.
jest.mock('../platform/updates', () => ({ updates: { restart: jest.fn() } }));
/**
 * Records the listeners, so that `go` can call them.
 */
const follow = jest.spyOn(AppState, 'addEventListener');
const go = (state: AppStateStatus) =>
  act(async () => {
    // Set before the listeners run, so that one that reads `currentState` sees the new state.
    AppState.currentState = state;
    // This includes the listeners of forms that have been closed since `beforeEach`, because the
    // mock keeps its calls.
    for (const [, change] of follow.mock.calls) change(state);
  });

const route = { key: '', name: 'Bio' };

/** Opens the form. Returns a mock that receives the restored draft, and functions that empty and close the form. */
function openForm(read: () => object | undefined = () => undefined, { cleanerId = 7, isLoaded = true } = {}) {
  const restore = jest.fn();
  const initialProps = { read, isLoaded };
  const store = createStore();
  // Each form has a store of its own, so forms of different cleaners can be open in one test.
  store.dispatch(setProfile({ id: cleanerId } as ContractorAnswer));
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>
      <NavigationRouteContext.Provider value={route}>{children}</NavigationRouteContext.Provider>
    </Provider>
  );
  const { unmount, rerender } = renderHook(
    (form: typeof initialProps) => useKeptDraft({ name: 'bio', schema: z.object({ bio: z.string() }), restore, ...form }),
    { wrapper, initialProps },
  );
  // `empty` renders the form again with a `read` that returns undefined, as if it had been
  // submitted but stayed open.
  return { restore, empty: () => act(async () => rerender({ read: () => undefined, isLoaded })), close: unmount };
}

beforeEach(async () => {
  // A test may have ended this cleaner's session, and no drafts are kept after that.
  await keptDrafts.begin(7);
  // The key gets one character longer, so no test shares it with an earlier one. `route` is
  // changed in place, because `openForm` passes this same object.
  route.key += '1';
  follow.mockClear();
  AppState.currentState = 'active';
});

test('restores the draft after the app has ended in the background, until the form is closed', async () => {
  const first = openForm(() => ({ bio: 'Ten years by the sea', photo: 'file:/me.jpg' }));
  await go('background');
  // Closing the form in the background stands for the end of the app, so the draft stays.
  first.close();

  await go('active');
  const second = openForm();
  // `photo` isn't in the schema, and zod drops keys that an object schema doesn't name.
  await waitFor(() => expect(second.restore).toHaveBeenCalledWith({ bio: 'Ten years by the sea' }));
  // The app is active here, so this counts as leaving the form and deletes the draft.
  second.close();

  const third = openForm();
  // Gives a pending read of the storage time to finish. Without this, the check below could pass
  // before a draft had arrived.
  await act(async () => {});
  expect(third.restore).not.toHaveBeenCalled();
});

test('restores the draft even if the old screens unmount after new screens have opened', async () => {
  const { close } = openForm(() => ({ bio: 'Ten years by the sea' }));
  await go('background');
  await go('active');
  // Stands for the navigator of the new screens. After this, closing the old form no longer counts
  // as leaving it, even though the app is active.
  navigationRef.current = {} as typeof navigationRef.current;
  close();
  const { restore } = openForm();
  await waitFor(() => expect(restore).toHaveBeenCalled());
});

test('deletes unused files at the log-in, and all files at the log-out', async () => {
  const keepFile = (name: string) => {
    const file = new File(Paths.cache, name);
    file.write('pixels');
    return ownFiles.ofForms(9).keep(file.uri);
  };
  const [bio, other] = ['me.jpg', 'other.jpg'].map(keepFile);
  const files = () => new Directory(Paths.document, 'forms_9').list().map(({ uri }) => uri);
  openForm(() => ({ bio }), { cleanerId: 9 });
  await go('background');
  expect(files()).toEqual([bio, other]);
  // The stored draft names only `bio`, so `other` is unused and is deleted.
  await keptDrafts.begin(9);
  expect(files()).toEqual([bio]);

  // After an error, the home screen may start again while a form is open.
  const shown = keepFile('shown.jpg');
  // No draft names `shown` either, but unlike `other` it was added after the session had begun, so
  // it has to stay.
  await keptDrafts.begin(9);
  expect(files()).toEqual([bio, shown]);

  await keptDrafts.end(9);
  expect(files()).toEqual([]);
});

test('keeps the draft while another cleaner uses the phone, until its own cleaner logs out', async () => {
  const first = openForm(() => ({ bio: 'Ten years by the sea' }));
  await go('background');
  first.close();
  await go('active');
  const other = openForm(undefined, { cleanerId: 8 });
  await act(async () => {});
  expect(other.restore).not.toHaveBeenCalled();
  other.close();
  // Must leave the draft of cleaner 7 alone.
  await keptDrafts.end(8);
  const own = openForm();
  await waitFor(() => expect(own.restore).toHaveBeenCalled());

  await keptDrafts.end(7);
  // Another browser tab shows the form until it is notified of the log-out.
  openForm(() => ({ bio: 'Ten years by the sea' }));
  // The session is over, so the open form must not store its text; otherwise the next log-in would
  // bring it back.
  await go('background');
  await keptDrafts.begin(7);
  const { restore } = openForm();
  await act(async () => {});
  expect(restore).not.toHaveBeenCalled();
});

test('keeps drafts again after a log-in, even if the log-out was in another browser tab', async () => {
  // Written directly instead of through `keptDrafts.end`, so that `keptDrafts` in this tab isn't
  // told of the log-out.
  await storage.setItem('brindlecove_cleaner:drafts_7', 'null');
  await keptDrafts.begin(7);
  openForm(() => ({ bio: 'Ten years by the sea' }));
  await go('background');
  const { restore } = openForm();
  await waitFor(() => expect(restore).toHaveBeenCalled());
});

test('deletes the draft once the form is submitted', async () => {
  const form: { typed?: object } = { typed: { bio: 'Ten years by the sea' } };
  const { close } = openForm(() => form.typed);
  await go('background');
  await go('active');
  // From now on `read` returns undefined, so the next move to the background deletes the draft
  // that the first one stored.
  delete form.typed;
  await go('background');
  close();
  const { restore } = openForm();
  await act(async () => {});
  expect(restore).not.toHaveBeenCalled();
});

test('keeps the draft if the same form is open and empty in another tab', async () => {
  openForm(() => ({ bio: 'Ten years by the sea' }));
  // This form never had any text, so its empty state must not delete the draft of the other one.
  openForm();
  await go('background');
  const { restore } = openForm();
  await waitFor(() => expect(restore).toHaveBeenCalled());
});

test("doesn't overwrite text that was typed while the draft was loading", async () => {
  const { close } = openForm(() => ({ bio: 'Ten years by the sea' }));
  await go('background');
  close();
  await go('active');
  // The form already has text when the draft arrives, so the typed text wins.
  const { restore } = openForm(() => ({ bio: 'Eleven' }));
  await act(async () => {});
  expect(restore).not.toHaveBeenCalled();
});

test('restores the draft after the cleaner had to log in again', async () => {
  const { close } = openForm(() => ({ bio: 'Ten years by the sea' }));
  // Stores the draft while the app is active. Closing the form afterwards doesn't delete it.
  await act(async () => deviceEvents.emit('FormsCutOff'));
  close();
  const { restore } = openForm();
  await waitFor(() => expect(restore).toHaveBeenCalledWith({ bio: 'Ten years by the sea' }));
});

test('stores the draft before the app restarts', async () => {
  openForm(() => ({ bio: 'Ten years by the sea' }));
  let kept: string | null = null;
  jest.mocked(updates.restart).mockImplementation(async () => {
    // Reads the storage at the moment of the restart, so a draft that is written too late fails
    // the test.
    kept = await storage.getItem('brindlecove_cleaner:drafts_7');
  });
  await act(async () => restartApp());
  await waitFor(() => expect(kept).toContain('Ten years by the sea'));
});

// The last column is the number of questions asked. `photo` isn't in the schema, so the draft
// can't keep it.
test.each([
  ['without a question if the draft is complete', { bio: 'Ten years by the sea' }, 0],
  ['after a question if a picture would be lost', { bio: 'Ten years by the sea', photo: 'file:/me.jpg' }, 1],
])('another log-in closes the form %s', async (_, typed, questions) => {
  const { close } = openForm(() => typed);
  // A second form on the same screen, e.g. in a sheet.
  const emptyForm = openForm();
  // `ask` agrees to leave at once. This `go` is the step to the log-in and hides the helper of the
  // same name.
  const [ask, go] = [jest.fn((leave: () => void) => leave()), jest.fn()];
  const unregister = unsavedForms.hold(route.key, ask);
  unsavedForms.leaveForLogIn(go);
  expect([ask, go].map(({ mock }) => mock.calls.length)).toEqual([questions, 1]);
  unregister();
  emptyForm.close();
  close();
});

test("keeps the draft if the form's data can't be loaded", async () => {
  const first = openForm(() => ({ bio: 'Ten years by the sea' }));
  await go('background');
  first.close();

  await go('active');
  // `read` returns undefined here because the data is missing, not because the form was submitted,
  // so the draft has to survive.
  const second = openForm(undefined, { isLoaded: false });
  await go('background');
  await go('active');
  second.close();

  const third = openForm();
  await waitFor(() => expect(third.restore).toHaveBeenCalled());
});

test.each(['background', 'active'] as const)('deletes the draft if the form is submitted but stays open (app state: %s)', async (state) => {
  const { empty } = openForm(() => ({ bio: 'Ten years by the sea' }));
  await go('background');
  await go(state);
  // The draft has to go right away, as no further change of the app state follows.
  await empty();
  const { restore } = openForm();
  await act(async () => {});
  expect(restore).not.toHaveBeenCalled();
});

test.each([
  ['in the background', ['leave', 'send', 'close']],
  ['in the background and the app ends before the screen closes', ['leave', 'send']],
  ['right before the cleaner leaves the app', ['send', 'leave']],
] as const)('deletes the draft if the form is submitted %s', async (_, steps) => {
  const { close } = openForm(() => ({ bio: 'Ten years by the sea' }));
  // After `send`, `read` still returns the text, so only `letGo` tells that the draft is no longer
  // needed.
  const take = { leave: () => go('background'), send: () => unsavedForms.letGo(route.key), close };
  for (const step of steps) await take[step]();
  const { restore } = openForm();
  await act(async () => {});
  expect(restore).not.toHaveBeenCalled();
});

test("doesn't throw in the background if a value doesn't match the schema", async () => {
  openForm(() => ({ bio: null }));
  // The listeners run inside `go`, so an error thrown by one would reject this promise.
  await expect(go('background')).resolves.toBeUndefined();
});
