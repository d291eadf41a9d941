import { links } from './links.web';

test('a page that the browser blocks counts as not opened; one that opens has no hold on the app', async () => {
  const page = { opener: {} };
  const open = jest.fn().mockReturnValueOnce(null).mockReturnValueOnce(page);
  Object.assign(window, { open });
  await expect(links.open('https://stripe.example')).rejects.toThrow();
  await links.open('https://stripe.example');
  expect(page.opener).toBeNull();
});
