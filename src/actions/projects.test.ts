/*
 * Checks how offers are accepted and rejected, and how jobs and offers are opened and refreshed,
 * with `http.get` replaced by a spy that also answers the accept and reject calls. One-time
 * answers are used up in the order of the requests, so a test queues the main response first and
 * the follow-up check second. Results are read from the store, from the mocked `navigate` and from
 * device events. Each store is new, but the spies and the two listeners below are shared by all
 * tests.
 */
import { AxiosError, type AxiosResponse } from 'axios';
import { enterQuantity, setProjectInventoryItems } from '../reducers/inventory';
import {
  setRotamintEmployees,
  showConfirmAcceptModal,
  showConfirmRejectModal,
  updateChangeReason,
  updateFinishedAt,
} from '../reducers/project';
import { type AppThunk, createStore } from '../reducers/store';
import { hasUnsavedWork } from '../reducers/unsavedWork';
import { http } from '../services/http';
import type { AcceptAnswer } from '../services/projectOffers';
import { deviceEvents } from '../utils/deviceEvents';
import { navigate } from '../utils/navigation';
import {
  acceptProjectOffer,
  fetchProjectData,
  fetchProjectOffer,
  refreshAssignment,
  refreshOpenProject,
  rejectProjectOffer,
} from './projects';

/**
 * Jest moves `jest.mock` above the imports and lets its factory use outside variables only if
 * their names start with `mock`. The inner arrow function delays the access until the route is
 * read, when the constant has its value.
 */
const mockRoute = jest.fn(() => ({ key: 'offer' }));
jest.mock('../utils/navigation', () => ({ navigate: jest.fn(), navigationRef: { current: { getCurrentRoute: () => mockRoute() } } }));

const get = jest.spyOn(http, 'get');
const reloaded = jest.fn();
deviceEvents.on('ReloadList', reloaded);
const homeRefreshed = jest.fn();
deviceEvents.on('RefreshHomeInfo', homeRefreshed);

/**
 * The project's id is the record's id plus 100, so record 1 belongs to project 101. Tests rely on
 * this when they pass both ids.
 */
const record = (id: number, isAssignment = true) => ({ data: { id, isAssignment, projectId: id + 100 } });

// Clears the recorded calls but keeps the implementations, so an answer set with
// `mockResolvedValue` still applies in later tests until it is replaced.
beforeEach(() => jest.clearAllMocks());

test.each<[string, AcceptAnswer, string, object]>([
  ['an offer opens the calendar', {}, 'CalendarScreen', {}],
  [
    'an offer shows the new customer',
    {
      status: true,
      projectAssistant: { hasFirstMarketplaceAssignment: true, customers: [{ userId: 3, firstName: 'Amelia' }], channelExternalId: 'c1' },
    },
    'FirstMarketplaceProjectAcceptedScreen',
    { customers: [{ userId: 3, firstName: 'Amelia' }], channelExternalId: 'c1' },
  ],
])('accepting %s', async (_, answer, screen, params) => {
  get.mockResolvedValue({ data: answer });
  await createStore().dispatch(acceptProjectOffer(5));
  // The calendar may be opened without params. The default makes that equal to the empty object in
  // the table.
  const [route, given = {}] = jest.mocked(navigate).mock.lastCall ?? [];
  expect([route, given]).toEqual([{ stack: 'ProjectsStack', screen }, params]);
  expect(reloaded).toHaveBeenCalledTimes(1);
});

test.each([
  ['Somebody else was faster.', 'Somebody else was faster.'],
  ['', expect.any(Error)],
])('a refusal with the message "%s" rejects and refreshes the home screen', async (message, error) => {
  // Only an explicit `status: false` is a refusal, as the empty answer `{}` above counts as
  // accepted. A message is thrown as a plain string, and an empty one becomes an `Error`.
  get.mockResolvedValue({ data: { status: false, message } });
  const store = createStore();
  await expect(store.dispatch(acceptProjectOffer(5))).rejects.toEqual(error);
  expect(store.getState().project.loading).toBe(false);
  expect(navigate).not.toHaveBeenCalled();
  expect(reloaded).not.toHaveBeenCalled();
  expect(homeRefreshed).toHaveBeenCalledTimes(1);
});

test.each([
  ['counts as accepted if the project is now a job', 7, 1],
  ["isn't accepted if it is still an offer", null, 0],
])('an offer with a lost response %s', async (_, assignment_id, accepted) => {
  // An error without a response means that the outcome is unknown. The second answer belongs to
  // the check: an `assignment_id` shows that the offer has become a job, and `null` that it is
  // still open.
  get.mockRejectedValueOnce(new AxiosError('Network Error')).mockResolvedValueOnce({ data: { data: { assignment_id, offer_id: 5 } } });
  const store = createStore();
  // The dialog stores the project's id 105 along with the offer's id. The check needs it, because
  // it looks up the project and not the offer.
  store.dispatch(showConfirmAcceptModal(5, 105));
  await store.dispatch(acceptProjectOffer(5)).catch(() => {});
  expect(get).toHaveBeenLastCalledWith('/api/3.0/contractors/project-offers/project/105', expect.anything());
  expect(reloaded).toHaveBeenCalledTimes(accepted);
});

test('an offer refused because another phone has accepted it counts as accepted', async () => {
  // Here the server does answer, with a refusal, but the check finds an `assignment_id`. The
  // cleaner has the job, so it must not look like a failure.
  get.mockResolvedValueOnce({ data: { status: false, message: 'Gone' } }).mockResolvedValueOnce({ data: { data: { assignment_id: 7 } } });
  const store = createStore();
  store.dispatch(showConfirmAcceptModal(6, 106));
  await store.dispatch(acceptProjectOffer(6));
  expect(reloaded).toHaveBeenCalledTimes(1);
});

test.each([acceptProjectOffer, rejectProjectOffer])("a late response doesn't navigate after the cleaner has left", async (answer) => {
  get.mockImplementationOnce(async () => {
    // Queued only while the request runs: the route read before it is still `offer`, and the next
    // read gives another key. The answer would otherwise open the screen for a first marketplace
    // project.
    mockRoute.mockReturnValueOnce({ key: 'another job' });
    return { data: { projectAssistant: { hasFirstMarketplaceAssignment: true } } };
  });
  await createStore().dispatch(answer(5));
  // The lists are reloaded all the same, since the answer to the offer is valid wherever the
  // cleaner is now.
  expect(reloaded).toHaveBeenCalledTimes(1);
  expect(navigate).not.toHaveBeenCalled();
});

test.each([
  ['counts if the project is gone', 404, 1],
  ['fails if the check also fails', 500, 0],
])('a rejection with a lost response %s', async (_, status, rejected) => {
  // The response is the fifth argument of `AxiosError`. A 404 proves that the project is gone,
  // while a 500 says nothing about it, so the rejection stays failed.
  const failure = new AxiosError('Refused', undefined, undefined, undefined, { status } as AxiosResponse);
  get.mockRejectedValueOnce(new AxiosError('Network Error')).mockRejectedValueOnce(failure);
  const store = createStore();
  store.dispatch(showConfirmRejectModal(5, 105));
  await store.dispatch(rejectProjectOffer(5)).catch(() => {});
  expect(reloaded).toHaveBeenCalledTimes(rejected);
});

test.each([
  [{ assignment_id: 7, offer_id: 3 }, '/api/3.0/contractors/assignments/7'],
  [{ assignment_id: null, offer_id: 3 }, '/api/3.0/contractors/project-offers/3'],
])('the ids %j open a job or offer', async (data, url) => {
  // The first answer translates the project's id 107 into the ids of its job and offer. The job
  // wins if both are set: 7 is opened although offer 3 exists too.
  get.mockResolvedValueOnce({ data: { data } }).mockResolvedValueOnce(record(7));
  await createStore().dispatch(fetchProjectOffer(107));
  expect(get).toHaveBeenLastCalledWith(url, expect.objectContaining({ params: { deleted: true } }));
});

test("a stale response doesn't replace the project opened last", async () => {
  let answerFirst = (_: unknown) => {};
  // The first request stays open until `answerFirst` is called, which lets the second project
  // finish loading before the first response arrives.
  get.mockReturnValueOnce(new Promise((resolve) => (answerFirst = resolve))).mockResolvedValueOnce(record(2));
  const store = createStore();
  const first = store.dispatch(fetchProjectData(1, true));
  await store.dispatch(fetchProjectData(2, true));
  answerFirst(record(1));
  await first;
  expect(store.getState().project).toMatchObject({ id: 2, loading: false });
});

test('each project has its own inventory', async () => {
  const store = createStore();
  const open = (id: number) => {
    get.mockResolvedValueOnce(record(id));
    return store.dispatch(fetchProjectData(id, true));
  };
  await open(1);
  store.dispatch(setProjectInventoryItems([{ id: 9, name: 'Soap', tracking_type: 'estimate', quantity: null }]));
  // Reloading the same project must keep its inventory. Only the change to project 2 empties the
  // list.
  await open(1);
  expect(store.getState().inventory.items).toHaveLength(1);
  await open(2);
  expect(store.getState().inventory.items).toEqual([]);
});

test.each<[string, AppThunk<unknown>]>([
  ['a refresh', refreshAssignment(1)],
  ['a reload', fetchProjectData(1, true)],
])("%s keeps the cleaner's unsaved input and the open dialog", async (_, load) => {
  get.mockResolvedValue(record(1));
  const store = createStore();
  await store.dispatch(fetchProjectData(1, true));
  // Not awaited yet, so the input below is entered while the response is on its way. The response
  // must not overwrite it.
  const refreshed = store.dispatch(load);
  store.dispatch(updateFinishedAt(new Date('2024-05-01T12:00:00Z')));
  store.dispatch(updateChangeReason('The dryer was broken.'));
  store.dispatch(showConfirmAcceptModal(5, 105));
  store.dispatch(setRotamintEmployees({ employees: [], company_name: 'Clean Team' } as never));
  // Reads the value back from the store, so the comparison doesn't depend on the form in which the
  // store keeps a date.
  const { finishedAt } = store.getState().project;
  await refreshed;
  expect(store.getState().project).toMatchObject({
    finishedAt,
    changeReason: 'The dryer was broken.',
    showConfirmAcceptModal: true,
    projectOfferId: 5,
    rotamint_employees: { company_name: 'Clean Team' },
  });
});

test.each([
  ['stays', 'with the same price', '$120.00'],
  ['goes', 'with another price', '$90.00'],
])('the acceptance dialog %s if the offer reloads %s', async (stays, _, priceLocalized) => {
  // `record` wraps its fields in `data`, so they are unwrapped here before the price is added.
  const offer = (price: string) => ({ data: { ...record(1, false).data, priceLocalized: price } });
  get.mockResolvedValueOnce(offer('$120.00')).mockResolvedValueOnce(offer(priceLocalized));
  const store = createStore();
  await store.dispatch(fetchProjectData(1, false));
  store.dispatch(showConfirmAcceptModal(1, 101));
  await store.dispatch(refreshOpenProject());
  // The cleaner confirms the price on the screen. A reload with $120.00 again leaves the dialog
  // open, but $90.00 closes it, so nobody accepts a price they haven't seen.
  expect(store.getState().project).toMatchObject({ priceLocalized, showConfirmAcceptModal: stays === 'stays' });
});

test("accepting an offer doesn't report it as gone", async () => {
  const gone = jest.fn();
  const stop = deviceEvents.on('ProjectGone', gone);
  get.mockResolvedValueOnce(record(21, false));
  const store = createStore();
  await store.dispatch(fetchProjectData(21, false));
  // Once accepted, the offer no longer exists under its id, so every request except the acceptance
  // gets a 404.
  get.mockImplementation(async (url) => {
    if (url.includes('accept-project')) return { data: {} };
    throw new AxiosError('Gone', undefined, undefined, undefined, { status: 404 } as AxiosResponse);
  });
  // Not awaited, so that the refresh starts while the acceptance is still running. Its 404 must
  // not be reported as `ProjectGone`.
  const accepted = store.dispatch(acceptProjectOffer(21));
  await store.dispatch(refreshOpenProject());
  await accepted;
  expect(gone).not.toHaveBeenCalled();
  // This implementation would outlast the test, because `beforeEach` clears only the calls.
  get.mockReset();
  stop();
});

test('completing a job on another phone discards unsaved quantities here', async () => {
  const store = createStore();
  // 101 is the `projectId` of record 1, which ties the quantity to the job loaded below.
  store.dispatch(enterQuantity(101, 3, 2));
  for (const completed of [false, true]) {
    get.mockResolvedValueOnce({ data: { ...record(1).data, completed } });
    await store.dispatch(fetchProjectData(1, true));
    // The first load, of an open job, keeps the quantity. The second finds the job completed, so
    // there is nothing left to save it for.
    expect(hasUnsavedWork(store.getState())).toBe(!completed);
  }
});

test.each([false, true])('a refresh finds a deleted job only if it was completed: %s', async (completed) => {
  get.mockResolvedValue({ data: { ...record(1).data, deleted_at: '2024-05-02', completed } });
  const store = createStore();
  await store.dispatch(fetchProjectData(1, true));
  await store.dispatch(refreshOpenProject());
  // The last call is the refresh. It asks for deleted records only if the job was already
  // completed when it was loaded.
  expect(get).toHaveBeenLastCalledWith(expect.anything(), expect.objectContaining({ params: { deleted: completed } }));
});

test('a refresh reloads the open job or offer, and reports when it is gone', async () => {
  const gone = jest.fn();
  const stop = deviceEvents.on('ProjectGone', gone);
  const store = createStore();
  // Nothing has been opened in this store, so a refresh has nothing to request.
  await store.dispatch(refreshOpenProject());
  expect(get).not.toHaveBeenCalled();

  for (const isAssignment of [true, false]) {
    const changed = { data: { ...record(1, isAssignment).data, start_time: '9:00 AM' } };
    // Only the second answer has a start time, so the refresh has to bring it into the store.
    get.mockResolvedValueOnce(record(1, isAssignment)).mockResolvedValueOnce(changed);
    await store.dispatch(fetchProjectData(1, isAssignment));
    await store.dispatch(refreshOpenProject());
    expect(store.getState().project.startTime).toBe('9:00 AM');
  }

  const refuse = (data?: string) =>
    get.mockRejectedValueOnce(new AxiosError('Refused', undefined, undefined, undefined, { status: 403, data } as AxiosResponse));
  // A 403 with an HTML page doesn't come from the API itself, so it says nothing about the offer,
  // and no event is sent.
  refuse('<html>Blocked by the firewall</html>');
  await store.dispatch(refreshOpenProject());
  expect(gone).not.toHaveBeenCalled();
  // A 403 without such a page does count as gone. The loop ended with offer 1 open, hence the id
  // in the event.
  refuse();
  await store.dispatch(refreshOpenProject());
  expect(gone).toHaveBeenCalledWith(1);
  stop();
});
