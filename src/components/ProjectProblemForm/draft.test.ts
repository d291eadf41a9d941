import { keptDraft, newDraft, photosOf, typedIn, withoutPhoto, withPhotos } from './draft';

const photo = (uri: string) => ({ uri, width: 1, height: 1, date: null });

test('removing photos keeps the order of the others and marks stored photos as deleted', () => {
  const stored = {
    ...newDraft(5),
    tags: [
      { id: 1, value: 'a' },
      { id: 2, value: 'b' },
    ],
  };
  const full = withPhotos(withPhotos(stored, [photo('c'), photo('d')]), [photo('e')]);
  const draft = withoutPhoto(withoutPhoto(full, 3), 0);
  expect(photosOf(draft.tags, draft.images).map(({ uri }) => uri)).toEqual(['b', 'c', 'e']);
  expect(draft.tags).toEqual([
    { id: 1, value: 'a', deleted: true },
    { id: 2, value: 'b' },
  ]);
});

test('a photo that is chosen twice gets two keys', () => {
  const { images } = withPhotos(newDraft(5), [photo('a'), photo('a')]);
  expect(new Set(images.map(({ key }) => key)).size).toBe(2);
});

test('a kept draft contains texts and new photos, but not deletions of stored photos', () => {
  const typed = typedIn(withPhotos({ ...newDraft(5), title: 'Mirror' }, [photo('a')]));
  expect(keptDraft.parse(typed)).toEqual(typed);
  const changed = typedIn(withoutPhoto({ ...newDraft(5), tags: [{ id: 1, value: 'a' }] }, 0));
  expect(keptDraft.parse(changed)).not.toEqual(changed);
});
