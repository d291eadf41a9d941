/*
 * Checks how `fetchWorkPhotos` turns the server's items into photos when parts of them are
 * missing. A stubbed answer supplies the items as an object with positions as keys, and the result
 * must be a flat list in the same order.
 */
import { answerRequests } from './answerRequests';
import { fetchWorkPhotos } from './workPhotos';

/**
 * `picture` builds the server's form and `photo` the app's form of the same data, so that equal
 * ids in input and expectation belong together.
 */
const picture = (id: number) => ({ id, full_image_url: `${id}.jpg`, small_image_url: `${id}-small.jpg`, status_id: 2 });
const photo = (id: number) => ({ id, photoUrl: `${id}.jpg`, photoSmallUrl: `${id}-small.jpg`, statusId: 2 });

test('a half-deleted pair still shows its other photo', async () => {
  // Covers a single photo, a full pair, a pair without its "after", a pair without its "before",
  // an empty pair and a null item. The last two must vanish from the list instead of leaving gaps,
  // so six items give four photos.
  const items = {
    0: { single: picture(1) },
    1: { before: picture(2), after: picture(3) },
    2: { before: picture(4), after: null },
    3: { before: null, after: picture(5) },
    4: { before: null, after: null },
    5: null,
  };
  answerRequests({ 'GET /api/3.0/cleaner/settings/7/work-photos': { data: { data: { items } } } });
  // A full pair is led by its "after" photo: id 3 is the main one, and photo 2 appears only in the
  // `before` fields. Half a pair looks like a single photo, whichever half is left.
  expect(await fetchWorkPhotos(7)).toEqual([
    photo(1),
    { ...photo(3), beforeId: 2, beforeUrl: '2.jpg', beforeSmallUrl: '2-small.jpg' },
    photo(4),
    photo(5),
  ]);
});
