/**
 * Replaces the browser's globals with small fakes, then checks how the launch link is kept and how
 * pages are opened.
 */
const stored = new Map<string, string>();
const replaceState = jest.fn();
Object.assign(globalThis, {
  location: { pathname: '/mycustomers', href: 'https://app.example/mycustomers?x=1' },
  history: { state: { place: 2 }, replaceState },
  sessionStorage: {
    getItem: (key: string) => stored.get(key) ?? null,
    setItem: (key: string, value: string) => stored.set(key, value),
    removeItem: (key: string) => stored.delete(key),
  },
});
/**
 * Loaded with `require` after the globals are set, because the module already reads the URL while
 * it loads. An `import` would run first.
 */
const { links } = require('./links.web') as typeof import('./links.web');

test('removes the launch link from the URL, but keeps it until `forgetLaunchLink` is called', async () => {
  // The history state must survive, because `backButton.web.ts` reads its `place` from it.
  expect(replaceState).toHaveBeenCalledWith({ place: 2 }, '', '/');
  expect(await links.launchLink()).toBe('https://app.example/mycustomers?x=1');
  links.forgetLaunchLink();
  expect(await links.launchLink()).toBeNull();
});

test('rejects if the browser blocks a page; an opened page has no access to the app', async () => {
  const page = { opener: {} };
  // The first call returns null, like a blocked window, and the second returns the page.
  const open = jest.fn().mockReturnValueOnce(null).mockReturnValueOnce(page);
  Object.assign(window, { open });
  await expect(links.open('https://stripe.example')).rejects.toThrow();
  await links.open('https://stripe.example');
  expect(page.opener).toBeNull();
});
