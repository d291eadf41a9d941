import { setPageLanguage } from '../platform/pageLanguage';
import { translations } from '../translations';
import type { Texts } from '../translations/texts';

/** Values for a text's placeholders. `count` also selects the plural, and `locale` another language for this text. */
export type TranslationValues = Readonly<Record<string, string | number | null | undefined>>;

/** Returns the text of a key in the current language, or else in English. If the key names a group, returns the group. */
export type Translate = <Result = string>(key: string, values?: TranslationValues) => Result;

export const defaultLocale = 'en';

const placeholder = /\{\{(\w+)\}\}|%\{(\w+)\}/g;
const tagStart = /<(?=[a-z/])/gi;
/** In French, these characters follow a space. It must be non-breaking, so that no line starts with them. */
const blankBeforeSign = / (?=[:;!?»])/g;
const openLinkTarget = /href=(?:'[^']*|"[^"]*)$/;

let locale = defaultLocale;
let translate = lookUpIn(defaultLocale);
const tables = new Map<string | number, Texts | undefined>();
const listeners = new Set<() => void>();
const reported = new Set<string>();

/** Translates a key outside components. Components use `useT`, which re-renders them when the language changes. */
export const t: Translate = (key, values) => translate(key, values);

export const currentLocale = () => locale;

/** Returns the current translate function. It is a new one after each change of language. */
export const currentTranslate = () => translate;

/** Switches all texts to a language. If it has no translation table, they are in English. */
export function setCurrentLocale(code: string) {
  if (code === locale) return;
  locale = code;
  translate = lookUpIn(code);
  setPageLanguage(code);
  for (const listener of listeners) listener();
}

export function onLocaleChange(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

function lookUpIn(current: string): Translate {
  return <Result>(key: string, values: TranslationValues = {}) => {
    const language = values.locale ?? current;
    const found = find(language, key, values) ?? find(defaultLocale, key, values) ?? wordsOf(key);
    if (typeof found !== 'string') return found as Result;
    // Some translations end in a line break, which Android would show as an empty line.
    const text = found.endsWith('\n') ? found.trimEnd() : found;
    return fill(language === 'fr' ? text.replace(blankBeforeSign, '\u00a0') : text, values) as Result;
  };
}

function find(code: string | number, key: string, values: TranslationValues) {
  let node: string | Texts | undefined = tableOf(code);
  for (const segment of key.split('.')) {
    // Keys may come from the server, and "constructor" must not be found.
    if (typeof node !== 'object' || !Object.hasOwn(node, segment)) return undefined;
    node = node[segment];
  }
  return typeof node === 'object' && 'count' in values ? node[pluralForm(values.count)] : node;
}

function tableOf(code: string | number) {
  if (!tables.has(code)) tables.set(code, Object.hasOwn(translations, code) ? translations[code] : undefined);
  return tables.get(code);
}

function pluralForm(count: TranslationValues[string]) {
  // Some records have a count as a string.
  if (String(count) === '0') return 'zero';
  return String(count) === '1' ? 'one' : 'other';
}

function fill(text: string, values: TranslationValues) {
  return text.replace(placeholder, (_, braced: string | undefined, percent: string, offset: number) => {
    const value = String(values[braced ?? percent] ?? '');
    if (!value.includes('<') || openLinkTarget.test(text.slice(0, offset))) return value;
    // An invisible word joiner prevents typed names from being parsed as markup.
    return value.replace(tagStart, '<\u2060');
  });
}

/** Returns the words of a missing key, so that users never see keys: "deep_cleaning" becomes "Deep cleaning". */
function wordsOf(key: string) {
  if (!reported.has(key)) {
    reported.add(key);
    console.warn(`No text for "${key}"`);
  }
  const words = key
    .slice(key.lastIndexOf('.') + 1)
    .replace(/([a-z\d])([A-Z])/g, '$1 $2')
    .replaceAll('_', ' ')
    .trim()
    .toLowerCase();
  return words.charAt(0).toUpperCase() + words.slice(1);
}
