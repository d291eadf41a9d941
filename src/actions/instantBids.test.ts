/*
 * Checks that the stored status and settings of automatic bids stay right through success, failure
 * and a lost response. Each test seeds a store, sets the server's answers with `answerRequests`
 * and reads the contractor state afterwards.
 */
import { setInstantBidsSettings, updateAreInstantBidsEnabled } from '../reducers/contractor';
import { createStore } from '../reducers/store';
import { answerRequests } from '../services/answerRequests';
import { getInstantPayoutsSettings, switchInstantBids } from './instantBids';

const change = 'POST /api/3.0/contractor-instant-bids/change-status';

test('only a successful switch changes the status and settings', async () => {
  const store = createStore();
  // The currency and message must survive the switch, which replaces just `is_enabled` in these
  // settings.
  store.dispatch(setInstantBidsSettings({ currency: 'USD', settings: { is_enabled: false, bid_message: 'Hello' } }));
  answerRequests({ [change]: { status: 500 } });
  await expect(store.dispatch(switchInstantBids(true))).rejects.toThrow();
  expect(store.getState().contractor.instantBidsSettings?.settings?.is_enabled).toBe(false);

  const asked = answerRequests({});
  await store.dispatch(switchInstantBids(true));
  expect(asked).toContainEqual(expect.objectContaining({ request: change, body: { status: true } }));
  expect(store.getState().contractor).toMatchObject({
    areInstantBidsEnabled: true,
    instantBidsSettings: { currency: 'USD', settings: { is_enabled: true, bid_message: 'Hello' } },
  });
});

test.each([true, false])('a saved switch to %s survives a lost response', async (isOn) => {
  const store = createStore();
  // Starts from the opposite value, so that an unchanged store fails the test.
  store.dispatch(updateAreInstantBidsEnabled(!isOn));
  // The change gets no response, but the status request confirms the wanted value, so the switch
  // must resolve instead of throwing.
  answerRequests({ [change]: 'no connection', 'GET /api/3.0/contractor-instant-bids/status': { data: { status: isOn } } });
  await store.dispatch(switchInstantBids(isOn));
  expect(store.getState().contractor.areInstantBidsEnabled).toBe(isOn);
});

test('a failed load keeps the known settings', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const store = createStore();
  store.dispatch(setInstantBidsSettings({ currency: 'USD' }));
  // A failed request and a successful one without settings must both leave the store alone.
  for (const answer of [{ status: 500 }, { data: {} }]) {
    answerRequests({ 'GET /api/3.0/instant-bid-settings': answer });
    await store.dispatch(getInstantPayoutsSettings());
    expect(store.getState().contractor.instantBidsSettings).toEqual({ currency: 'USD' });
  }
});
