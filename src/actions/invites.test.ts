/*
 * Checks cancelling and resending an invitation through a real store, with the server's answers
 * given per request. The cancel tests load one invitation first and then swap the answers, so the
 * same list request can return something else on the reload.
 */
import { createStore } from '../reducers/store';
import { answerRequests } from '../services/answerRequests';
import { cancelInvite, getInvites, resendInvite } from './invites';

const list = 'GET /api/3.0/contractors/invites';
const ruth = { id: 4, name: 'Ruth', invitation_token: '4x', project_types: [] };
const invitesWith = (...items: unknown[]) => ({ data: { data: { items } } });

async function loadedStore() {
  const store = createStore();
  answerRequests({ [list]: invitesWith(ruth) });
  await store.dispatch(getInvites());
  return store;
}

const settle = () => new Promise(setImmediate);

// Each case pairs the answer to the deletion with the answer to a later list request. In the
// second case the reload fails, so the empty list has to come from the cancellation itself.
test.each<[string, Parameters<typeof answerRequests>[0], unknown[]]>([
  ['leaves the list', { 'DELETE /api/3.0/contractors/invites/4': {}, [list]: invitesWith() }, []],
  ['leaves the list even if the reload fails', { 'DELETE /api/3.0/contractors/invites/4': {}, [list]: { status: 500 } }, []],
  ['stays if the request fails', { 'DELETE /api/3.0/contractors/invites/4': { status: 500 }, [list]: invitesWith(ruth) }, [ruth]],
  ['leaves the list even after a lost response', { 'DELETE /api/3.0/contractors/invites/4': 'no connection', [list]: invitesWith() }, []],
])('a cancelled invitation %s', async (_, answers, invites) => {
  const store = await loadedStore();
  answerRequests(answers);
  await store.dispatch(cancelInvite(4));
  // Gives work that outlasts the dispatch two turns of the event loop to finish.
  await settle();
  await settle();
  expect(store.getState().invites).toMatchObject({ invites, loadingInvites: false, sendingInvite: false });
});

test.each([
  [200, true],
  [500, false],
])('after status %s, resending returns %s', async (status, isSent) => {
  const store = createStore();
  answerRequests({ 'GET /api/3.0/contractors/invites/4/resend': { status } });
  // A failure resolves to false instead of rejecting.
  await expect(store.dispatch(resendInvite(4))).resolves.toBe(isSent);
  expect(store.getState().invites.sendingInvite).toBe(false);
});
