/*
 * Tests the preparation of photos and videos with the platform modules mocked, so no real file,
 * network or editor is involved. Each test sets what the platform reports, then checks either the
 * options passed to the editor or the result returned to the caller.
 */
import { fileSize } from '../../platform/files';
import { connectionType } from '../../platform/network';
import { photoSize, renderPhoto } from '../../platform/photoEditor';
import { compressVideo as compress } from '../../platform/videoEditor';
import { compressVideo } from './compressVideo';
import { checkImageDimensionsArePermitted, checkImageSizeIsPermitted } from './imageLimits';
import { getImageWarnings } from './imageWarnings';
import { processImage, processImages, type SourceImage } from './processImage';

jest.mock('../../platform/files', () => ({ fileSize: jest.fn() }));
jest.mock('../../platform/network', () => ({ connectionType: jest.fn() }));
jest.mock('../../platform/photoEditor', () => ({ photoSize: jest.fn(), renderPhoto: jest.fn() }));
jest.mock('../../platform/videoEditor', () => ({ compressVideo: jest.fn() }));

const render = jest.mocked(renderPhoto);

// The reset also removes earlier calls. Otherwise `toHaveBeenCalledWith` could be satisfied by the
// photo of a previous row.
beforeEach(() => {
  jest.mocked(connectionType).mockResolvedValue('wifi');
  render.mockReset().mockResolvedValue({ uri: 'new', width: 1, height: 2 });
});

const taken = { DateTimeOriginal: '2024:03:05 14:07:09' };

// A height of 1080 is within the limit, so no new height is passed. For 1800 by 4000 the limit is
// floor(500 * 4000 / 1800) + 1 = 1112, which keeps the width at 500 or more. Rows without `height`
// match too, because Jest treats a missing property like an undefined one. The date may be at the
// top level or in the '{Exif}' group, and one made of zeros fails the strict parsing.
test.each<[string, Partial<SourceImage>, object, string | null]>([
  ['wifi', { height: 1080 }, { height: undefined, isMirrored: false, quality: 1 }, null],
  ['cellular', { height: 1081 }, { height: 1080, isMirrored: false, quality: 0.4 }, null],
  ['wifi', { width: 1800, height: 4000 }, { height: 1112, isMirrored: false, quality: 1 }, null],
  ['unknown', { exif: { Orientation: 8, ...taken } }, { isMirrored: true, quality: 0.4 }, '2024-03-05 14:07:09'],
  ['wifi', { exif: { Orientation: 6, '{Exif}': taken } }, { isMirrored: false, quality: 1 }, '2024-03-05 14:07:09'],
  ['wifi', { exif: { DateTimeOriginal: '0000:00:00 00:00:00' } }, { isMirrored: false, quality: 1 }, null],
])('on %s a photo with %j is rendered with %j and dated %s', async (connection, photo, options, date) => {
  jest.mocked(connectionType).mockResolvedValue(connection);
  const prepared = await processImage({ uri: 'old', mimeType: 'image/heic', ...photo });
  expect(render).toHaveBeenCalledWith('old', options);
  expect(prepared).toEqual({ uri: 'new', width: 1, height: 2, mimeType: 'image/heic', date });
});

test("a photo that can't be processed doesn't block the others", async () => {
  jest.spyOn(console, 'error').mockImplementation();
  // Fails the first call only. The photos are processed in order, so 'a' is dropped and 'b' is
  // returned.
  render.mockRejectedValueOnce(new Error('broken'));
  expect(await processImages([{ uri: 'a' }, { uri: 'b' }])).toEqual([expect.objectContaining({ uri: 'new' })]);
});

// The limit itself is still permitted.
test.each([
  [20, true],
  [20.01, false],
])('a file of %d mebibytes is small enough: %s', async (size, expected) => {
  jest.mocked(fileSize).mockResolvedValue(size * 1024 * 1024);
  expect(await checkImageSizeIsPermitted('a', 20)).toBe(expected);
});

test.each([
  [500, 500, true],
  [499, 900, false],
  [900, 499, false],
])('a picture of %d by %d pixels is large enough: %s', async (width, height, expected) => {
  jest.mocked(photoSize).mockResolvedValue({ width, height });
  expect(await checkImageDimensionsArePermitted('a', 500)).toBe(expected);
});

test('a video stays unchanged if the compression fails', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  jest.mocked(compress).mockResolvedValueOnce('small').mockRejectedValueOnce(new Error('no codec'));
  const video = { uri: 'large', date: '2024-03-05 14:07:09' };
  expect(await compressVideo(video)).toEqual({ ...video, uri: 'small' });
  // `toBe` requires the very same object, not an equal copy.
  expect(await compressVideo(video)).toBe(video);
});

// `has_faces` has no reason, so it gives no warning. The last row shows that the order of the keys
// is kept and that "Pets." isn't merged.
test.each([
  [{ has_faces: true }, []],
  [{ faces_count: 1, has_pets: false }, []],
  [{ faces_count: 0 }, ['More than one person.']],
  [{ has_pets: true, may_have_texts: true, may_have_pets: true }, ['Pets.', 'Text or logos.', 'Pets.']],
])('the warnings match the analysis %j', (analysis, warnings) => {
  expect(getImageWarnings(analysis)).toEqual(warnings);
});
