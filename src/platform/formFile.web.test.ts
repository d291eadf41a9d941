/*
 * A 403 answer must reject with the file's name in the message, and nothing may be appended to the
 * form before that.
 */
import { appendFile } from './formFile.web';

test("doesn't send an error response instead of a stored picture", async () => {
  jest.spyOn(globalThis, 'fetch').mockResolvedValue({ ok: false, status: 403 } as Response);
  const form = { append: jest.fn() };
  const file = { uri: 'https://pictures.example/front.jpg', name: 'frontId.jpg', type: 'image/jpg' };
  await expect(appendFile(form as unknown as FormData, 'image', file)).rejects.toThrow('frontId.jpg');
  expect(form.append).not.toHaveBeenCalled();
});
