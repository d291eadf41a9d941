/*
 * Checks lookup, plural forms, placeholders and fallbacks against small tables instead of the real
 * texts. The language is state of the module, so it is set back after each test.
 */
import { currentLocale, setCurrentLocale, t } from './translation';

// Jest moves this call above the imports, so `translation` already loads these tables. Spanish and
// French lack some texts on purpose, to reach the fallback to English.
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

/**
 * Keeps the expected warnings out of the output and counts them.
 */
const warn = jest.spyOn(console, 'warn').mockImplementation();

afterEach(() => {
  setCurrentLocale('en');
  warn.mockClear();
});

// In the French case, only the blanks of the translation become non-breaking. The one in "Ana !"
// stays, because values are inserted afterwards.
test.each([
  ['replaces both kinds of placeholders', 'greeting', { name: 'Ana' }, 'Hello Ana, Ana!'],
  ['inserts values with replacement patterns unchanged', 'greeting', { name: "$& {{name}} $'" }, "Hello $& {{name}} $', $& {{name}} $'!"],
  ['leaves a missing value empty', 'greeting', undefined, 'Hello , !'],
  ['uses a separate text for zero', 'images', { count: 0 }, 'No images'],
  ['uses the singular for 1', 'images', { count: 1 }, '1 image'],
  ['uses the singular for 1 as a string', 'images', { count: '1' }, '1 image'],
  ['uses the plural for several', 'images', { count: 3 }, '3 images'],
  ["uses the plural for a count that isn't a number", 'images', { count: '1/1' }, '1/1 images'],
  ['uses the plural for an unknown count', 'images', { count: undefined }, ' images'],
  ['finds a text next to the plural forms', 'images.title', undefined, 'Images'],
  ['translates a single text into another language', 'greeting', { name: 'Ana', locale: 'es' }, 'Hola Ana'],
  ['never starts a line with French punctuation', 'greeting', { name: 'Ana !', locale: 'fr' }, 'Ana !\u00a0: bonjour\u00a0!'],
])('%s', (_, key, values, text) => {
  expect(t(key, values)).toBe(text);
});

// Only a "<" before a letter or slash gets a word joiner, so "< 3" stays as it is.
test('escapes markup in typed names, but not in link targets', () => {
  const text = t('link', { name: "<a href='x'>Eve</a> < 3", link: 'https://example.com/?a=<b>' });
  expect(text).toBe("Ask <b><\u2060a href='x'>Eve<\u2060/a> < 3</b> <a href='https://example.com/?a=<b>'>here</a>");
});

// JavaScript lists integer-like keys in ascending order. The Spanish group has no `steps`, and
// they aren't filled in from English.
test('returns a group in order and from a single language', () => {
  expect(Object.values(t<Record<string, string>>('rules.steps'))).toEqual(['First', 'Second']);
  setCurrentLocale('es');
  expect(t('rules')).toEqual({ title: 'Reglas' });
});

// Covers a table without the text, a language without a table, and a name that every plain object
// inherits.
test.each(['es', 'el', 'constructor'])('uses English for a text missing in %s', (code) => {
  setCurrentLocale(code);
  expect(currentLocale()).toBe(code);
  expect(t('images.title')).toBe('Images');
});

// Reported keys are remembered for the whole run, so each case needs a key that no other test has
// missed.
test.each([
  ['projectTypes.deep_cleaning', 'Deep cleaning'],
  ['images.moreThanOne', 'More than one'],
  ['images.constructor', 'Constructor'],
  ['greeting.title', 'Title'],
])('shows the missing key %s as "%s", and reports it once', (key, words) => {
  expect([t(key), t(key)]).toEqual([words, words]);
  expect(warn).toHaveBeenCalledTimes(1);
});
