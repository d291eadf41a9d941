import { currentLocale, setCurrentLocale, t } from './translation';

jest.mock('../translations', () => ({
  translations: {
    en: {
      greeting: 'Hello {{name}}, %{name}!',
      link: "Ask <b>{{name}}</b> <a href='{{link}}'>here</a>",
      images: { zero: 'No images', one: '{{count}} image', other: '{{count}} images', title: 'Images' },
      rules: { title: 'Rules', steps: { '1': 'First', '2': 'Second' } },
    },
    es: { greeting: 'Hola {{name}}', rules: { title: 'Reglas' } },
    fr: { greeting: '{{name}} : bonjour !' },
  },
}));

const warn = jest.spyOn(console, 'warn').mockImplementation();

afterEach(() => {
  setCurrentLocale('en');
  warn.mockClear();
});

test.each([
  ['every placeholder of both forms', 'greeting', { name: 'Ana' }, 'Hello Ana, Ana!'],
  ['a value with replacement signs as it stands', 'greeting', { name: "$& {{name}} $'" }, "Hello $& {{name}} $', $& {{name}} $'!"],
  ['a missing value with nothing', 'greeting', undefined, 'Hello , !'],
  ['zero with its own text', 'images', { count: 0 }, 'No images'],
  ['one with the singular', 'images', { count: 1 }, '1 image'],
  ['one that came as a text with the singular', 'images', { count: '1' }, '1 image'],
  ['many with the plural', 'images', { count: 3 }, '3 images'],
  ['a count that is a text with the plural', 'images', { count: '1/1' }, '1/1 images'],
  ['an unknown count with the plural', 'images', { count: undefined }, ' images'],
  ['a text beside the plurals', 'images.title', undefined, 'Images'],
  ['one text in another language', 'greeting', { name: 'Ana', locale: 'es' }, 'Hola Ana'],
  ['a French text, whose signs never begin a line', 'greeting', { name: 'Ana !', locale: 'fr' }, 'Ana !\u00a0: bonjour\u00a0!'],
])('fills %s', (_, key, values, text) => {
  expect(t(key, values)).toBe(text);
});

test('a name that somebody typed plants no mark-up, a link target stays whole', () => {
  const text = t('link', { name: "<a href='x'>Eve</a> < 3", link: 'https://example.com/?a=<b>' });
  expect(text).toBe("Ask <b><\u2060a href='x'>Eve<\u2060/a> < 3</b> <a href='https://example.com/?a=<b>'>here</a>");
});

test('a group comes whole, in its order and from one table', () => {
  expect(Object.values(t<Record<string, string>>('rules.steps'))).toEqual(['First', 'Second']);
  setCurrentLocale('es');
  expect(t('rules')).toEqual({ title: 'Reglas' });
});

test.each(['es', 'el', 'constructor'])('in %s a missing text reads English', (code) => {
  setCurrentLocale(code);
  expect(currentLocale()).toBe(code);
  expect(t('images.title')).toBe('Images');
});

test.each([
  ['projectTypes.deep_cleaning', 'Deep cleaning'],
  ['images.moreThanOne', 'More than one'],
  ['images.constructor', 'Constructor'],
  ['greeting.title', 'Title'],
])('%s, which no table holds, reads "%s" and is reported once', (key, words) => {
  expect([t(key), t(key)]).toEqual([words, words]);
  expect(warn).toHaveBeenCalledTimes(1);
});
