/*
 * Runs the profile thunks on a fresh store against canned server answers, and checks both what was
 * sent and what the store holds afterwards. `answerRequests` takes answers keyed by method and
 * path, and returns the list of recorded requests, which fills up as the thunks run. Several cases
 * lose the response on purpose: the thunk must then find out from the server whether the change
 * arrived, so that no area or photo is added twice. An unanswered photo upload is remembered in a
 * module variable of the thunks, so it outlives the store of a single test and can reach the next
 * one.
 */
import { setPhotosOfMyWork, setProfile, updatePendingProfileChanges, updateServiceAreas } from '../reducers/contractor';
import { type AppThunk, createStore } from '../reducers/store';
import { answerRequests, fieldNames } from '../services/answerRequests';
import type { ContractorAnswer, WorkPhoto } from '../services/contractor';
import type { ProfileValues } from '../services/profileUpdate';
import { addPhotoOfMyWork, deletePhotoOfMyWork, fetchPhotosOfMyWork, requestProfileUpdate } from './profile';

/**
 * The key has no query, while a recorded request includes it, as in
 * `?new_service_area_version=true`. `startsWith` therefore finds a save whatever its query.
 */
const save = 'POST /api/3.0/cleaner/settings/profile';
/**
 * The 0 is the contractor's id in a fresh store, after the thunks have passed it through `Number`.
 */
const photos = 'GET /api/3.0/cleaner/settings/0/work-photos';

/**
 * Has no `id`, so the thunk takes it for a new area. Tests spread it and add an `id` to get a
 * stored one. After a lost response, a new area is recognized by its `street`.
 */
const area = {
  street: '1 Bay Street',
  city: 'Miami',
  state: 'Florida',
  country: 'United States',
  latitude: 25.7,
  longitude: -80.1,
  zip_code: '33101',
  max_distance_meters: 24140,
};
/**
 * By default the profile isn't on the marketplace, so a save goes straight into the store.
 * `photosOfMyWork` is left out, which the thunk treats as an empty list of sent photos.
 */
const values: ProfileValues = {
  firstName: 'Ana',
  lastName: 'Lopes',
  bio: 'I clean.',
  businessName: '',
  website: '',
  facebook: '',
  instagram: '',
  tiktok: '',
  twitter: '',
  isMarketplaceContractor: false,
  serviceAreas: [area],
};

test('a marketplace profile is sent with its areas and photos, and waits for a review', async () => {
  const store = createStore();
  const asked = answerRequests({ [save]: { data: { service_areas: [{ ...area, id: 5 }] } } });
  const pair = { photoUrl: 'file:///after.jpg', beforeUrl: 'file:///before.jpg' };
  const update = {
    isMarketplaceContractor: true,
    serviceAreas: [
      { ...area, id: 5 },
      { ...area, zip_code: '', latitude: null, longitude: null },
    ],
    photosOfMyWork: [pair, { photoUrl: 'file:///one.jpg' }],
  };
  // The second argument is `force`, which adds the field `force_confirmation` to the form.
  await store.dispatch(requestProfileUpdate({ ...values, ...update }, true));

  expect(asked[0]?.request).toBe(`${save}?new_service_area_version=true`);
  const sent = fieldNames(asked[0]?.body);
  expect(sent).toEqual(expect.arrayContaining(['force_confirmation', 'service_areas[0][id]', 'service_areas[1][zip_code]']));
  // The second area is new and has no coordinates. Such fields must be left out entirely, while
  // its empty `zip_code` is still sent.
  for (const name of ['id', 'latitude', 'longitude']) expect(sent).not.toContain(`service_areas[1][${name}]`);
  // Checks order and numbering: the pair takes index 0 with two fields, and the photo without a
  // `beforeUrl` takes index 1 as `single`.
  expect(sent.slice(-3)).toEqual(['images[0][before]', 'images[0][after]', 'images[1][single]']);
  // `firstName` stays empty because a marketplace profile is kept as requested until its review.
  // The areas come from the answer, so the two that were sent become the one that was returned.
  expect(store.getState().contractor).toMatchObject({ firstName: '', hasPendingProfileChanges: true, serviceAreas: [{ id: 5 }] });
});

test("a profile counts as saved even if its photos can't be reloaded", async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const store = createStore();
  const [sent, stored] = [{ photoUrl: 'file:///new.jpg' }, { id: 4, photoUrl: 'old.jpg' }];
  // Both photos are in the list, but only the first is sent. When the reload fails, the thunk
  // removes the sent ones by `photoUrl`, which leaves the photo with id 4.
  store.dispatch(setPhotosOfMyWork([sent, stored]));
  answerRequests({ [photos]: 'no connection' });
  await store.dispatch(requestProfileUpdate({ ...values, photosOfMyWork: [sent] }));
  expect(store.getState().contractor).toMatchObject({ firstName: 'Ana', streetAddress: '1 Bay Street', photosOfMyWork: [stored] });
});

test('a new address replaces the stored address even if the response omits it', async () => {
  const store = createStore();
  // The stored area has id 5 and another street. The thunk spreads the new area over it, and as
  // the new one has no `id`, the 5 survives while the street changes.
  store.dispatch(updateServiceAreas([{ ...area, id: 5, street: '7 Old Road' }]));
  answerRequests({ [save]: { data: {} }, [photos]: { data: {} } });
  await store.dispatch(requestProfileUpdate(values));
  expect(store.getState().contractor.serviceAreas).toEqual([{ ...area, id: 5 }]);
});

test('a refused profile update rejects and changes nothing', async () => {
  const store = createStore();
  const before = store.getState();
  // The save rejects before the thunk writes the profile, the areas or the pending flag, so the
  // whole state can be compared, not just the contractor.
  answerRequests({ [save]: { status: 422, data: { message: 'SERVICE_AREA_UPDATE_CONFIRMATION' } } });
  await expect(store.dispatch(requestProfileUpdate(values))).rejects.toThrow();
  expect(store.getState()).toEqual(before);
});

test('a lost response counts as success if the server has changes to review', async () => {
  const store = createStore();
  const record = (has_pending_profile_changes: boolean) => ({ data: { has_pending_profile_changes, service_areas: [{ ...area, id: 5 }] } });
  const request = () => store.dispatch(requestProfileUpdate({ ...values, isMarketplaceContractor: true }));
  const contractor = 'GET /api/3.0/contractors/contractor-data';
  // No review was pending before, so the server's flag alone decides. With `false` the request
  // hasn't arrived, and the original network error reaches the caller.
  answerRequests({ [save]: 'no connection', [contractor]: record(false) });
  await expect(request()).rejects.toThrow('Network Error');
  // Now the flag is `true`, which can only come from this request. The areas are taken from the
  // same record, as the lost response can't deliver them.
  answerRequests({ [save]: 'no connection', [contractor]: record(true) });
  await request();
  expect(store.getState().contractor).toMatchObject({ hasPendingProfileChanges: true, serviceAreas: [{ id: 5 }] });
});

test("after a lost response, a new area isn't added twice, even during an earlier review", async () => {
  const { dispatch, getState } = createStore();
  // With an earlier review pending, the server's flag would be true anyway and proves nothing. The
  // thunk has to compare areas instead.
  dispatch(updatePendingProfileChanges(true));
  const [old, added] = [
    { ...area, id: 5, street: '7 Old Road' },
    { ...area, id: 6 },
  ];
  // The store knows only id 5. The record also has id 6, whose street equals that of the new area,
  // so the request counts as arrived.
  dispatch(updateServiceAreas([old]));
  const record = { data: { has_pending_profile_changes: true, service_areas: [old, added] } };
  const asked = answerRequests({ [save]: 'no connection', 'GET /api/3.0/contractors/contractor-data': record });
  await dispatch(requestProfileUpdate({ ...values, isMarketplaceContractor: true, serviceAreas: [old, area] }));
  expect(asked.filter(({ request }) => request.startsWith(save))).toHaveLength(1);
  // The new area now has its id. Without it, the next save would send the area as new again.
  expect(getState().contractor.serviceAreas).toEqual([old, added]);
});

test("after a lost response, the next update doesn't send the same photos again", async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const { dispatch, getState } = createStore();
  const sent = { photoUrl: 'file:///new.jpg', statusId: 1 };
  dispatch(updatePendingProfileChanges(true));
  dispatch(setPhotosOfMyWork([sent]));
  // Reads the photos from the store at each call. The failed first call leaves the new photo in
  // the list, so the second call passes it again.
  const request = (bio: string) =>
    dispatch(requestProfileUpdate({ ...values, bio, isMarketplaceContractor: true, photosOfMyWork: getState().contractor.photosOfMyWork }));
  answerRequests({ [save]: 'no connection' });
  await expect(request('First')).rejects.toThrow('Network Error');

  // Counts as the lost upload because it is pending, with status 1, and its id wasn't in the list
  // before the first request. One photo was sent and one has arrived, so none is sent again.
  const arrived = { single: { id: 9, full_image_url: '9.jpg', small_image_url: '9-small.jpg', status_id: 1 } };
  const asked = answerRequests({ [save]: { data: { service_areas: [] } }, [photos]: { data: { data: { items: [arrived] } } } });
  // Another `bio` makes this a different request for `sendOnce`, so it is really sent instead of
  // being matched with the first one.
  await request('Second');
  const body = asked.find(({ request }) => request.startsWith(save))?.body;
  expect(fieldNames(body)).not.toContain('images[0][single]');
  expect(getState().contractor).toMatchObject({ photosOfMyWork: [{ id: 9 }], requestedProfile: { bio: 'Second' } });
});

test("a retry with photos isn't sent after another cleaner has logged in", async () => {
  const { dispatch } = createStore();
  const retry = () => dispatch(requestProfileUpdate({ ...values, bio: 'Retried', photosOfMyWork: [{ photoUrl: 'file:///new.jpg' }] }));
  answerRequests({ [save]: 'no connection' });
  // This failure makes the thunk remember the photo. Only then does the retry ask for the stored
  // photos before it saves.
  await expect(retry()).rejects.toThrow('Network Error');
  const asked = answerRequests({
    // A getter runs code when the answer is read, so the other cleaner logs in during the photo
    // lookup, between the start of the retry and its save.
    get [photos]() {
      dispatch(setProfile({ id: 8 } as ContractorAnswer));
      return {};
    },
  });
  await expect(retry()).rejects.toThrow('logged out');
  expect(asked.map(({ request }) => request)).not.toContain(save);
});

const picture = (id: number) => ({ id, full_image_url: `${id}.jpg`, small_image_url: `${id}-small.jpg`, status_id: 2 });
/**
 * One single photo and one pair. The pair must become one entry that has the id of its `after`
 * picture.
 */
const items = [{ single: picture(1) }, { before: picture(2), after: picture(3) }];

test.each([
  ['a list', items],
  ['an indexed object', { ...items }],
])('work photos load from %s', async (_, sent) => {
  const store = createStore();
  answerRequests({ [photos]: { data: { data: { items: sent } } } });
  await store.dispatch(fetchPhotosOfMyWork());
  expect(store.getState().contractor.photosOfMyWork).toEqual([
    { id: 1, photoUrl: '1.jpg', photoSmallUrl: '1-small.jpg', statusId: 2 },
    { id: 3, photoUrl: '3.jpg', photoSmallUrl: '3-small.jpg', statusId: 2, beforeId: 2, beforeUrl: '2.jpg', beforeSmallUrl: '2-small.jpg' },
  ]);
});

test.each([
  ['the others load', (sent: WorkPhoto) => fetchPhotosOfMyWork([sent])],
  ['a profile is saved', (sent: WorkPhoto) => requestProfileUpdate({ ...values, photosOfMyWork: [sent] })],
])('a photo added while %s waits for the next request', async (_, load: (known: WorkPhoto) => AppThunk<unknown>) => {
  const { dispatch, getState } = createStore();
  const [known, added] = [{ photoUrl: 'file:///known.jpg' }, { photoUrl: 'file:///added.jpg' }];
  answerRequests({ [save]: { data: {} }, [photos]: { data: { data: { items } } } });
  dispatch(setPhotosOfMyWork([known]));
  const loaded = dispatch(load(known));
  // Runs before any answer can arrive, because `dispatch` returns at the thunk's first `await`.
  // The added photo wasn't among the sent ones, so it must survive the reload.
  dispatch(setPhotosOfMyWork([known, added]));
  await loaded;
  expect(getState().contractor.photosOfMyWork.map(({ photoUrl }) => photoUrl)).toEqual(['1.jpg', '3.jpg', added.photoUrl]);
});

test("a photo that wasn't sent with the profile waits for the next request", async () => {
  const { dispatch, getState } = createStore();
  const late = { photoUrl: 'file:///late.jpg' };
  answerRequests({ [save]: { data: {} }, [photos]: { data: { data: { items: [] } } } });
  dispatch(setPhotosOfMyWork([late]));
  // No photos are sent, so the reload gets an empty list. Without any list it would remove all new
  // photos, including this one.
  await dispatch(requestProfileUpdate(values));
  expect(getState().contractor.photosOfMyWork).toEqual([late]);
});

test('a photo that was never uploaded is deleted without a request', async () => {
  const store = createStore();
  const [picked, stored] = [{ photoUrl: 'file:///new.jpg' }, { id: 4, photoUrl: 'old.jpg' }];
  store.dispatch(setPhotosOfMyWork([picked, stored]));
  // The same array is checked twice: still empty after the new photo, then with one request after
  // the stored one.
  const asked = answerRequests({});
  await store.dispatch(deletePhotoOfMyWork(picked));
  expect(asked).toEqual([]);
  await store.dispatch(deletePhotoOfMyWork(stored));
  expect(asked[0]?.body).toEqual({ contractor_work_image_id: 4 });
  expect(store.getState().contractor.photosOfMyWork).toEqual([]);
});

test("the limit of six photos doesn't include refused photos", async () => {
  const { dispatch, getState } = createStore();
  // Six photos, but the refused one with status 3 doesn't count. That makes five, so one more fits
  // and the next is ignored without an error.
  const photos = [3, 2, 2, 2, 2, 1].map((statusId, id) => ({ id: id + 1, photoUrl: `${id}.jpg`, statusId }));
  dispatch(setPhotosOfMyWork(photos));
  await dispatch(addPhotoOfMyWork({ photoUrl: 'sixth.jpg' }));
  await dispatch(addPhotoOfMyWork({ photoUrl: 'seventh.jpg' }));
  expect(getState().contractor.photosOfMyWork).toEqual([...photos, { photoUrl: 'sixth.jpg', statusId: 1 }]);
});
