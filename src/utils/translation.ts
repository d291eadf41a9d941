import { setPageLanguage } from '../platform/pageLanguage';
import { translations } from '../translations';
import type { Texts } from '../translations/texts';

/** What fills a text's placeholders. `count` also chooses a plural; `locale` reads this one text in another language. */
export type TranslationValues = Readonly<Record<string, string | number | null | undefined>>;

/** The text of a key in the current language, else in English; for a key that names a group, the group itself. */
export type Translate = <Result = string>(key: string, values?: TranslationValues) => Result;

export const defaultLocale = 'en';

const placeholder = /\{\{(\w+)\}\}|%\{(\w+)\}/g;
const tagStart = /<(?=[a-z/])/gi;
/** French sets a blank before these signs: none of them may begin a line. */
const blankBeforeSign = / (?=[:;!?»])/g;
const openLinkTarget = /href=(?:'[^']*|"[^"]*)$/;

let locale = defaultLocale;
let translate = lookUpIn(defaultLocale);
const tables = new Map<string | number, Texts | undefined>();
const listeners = new Set<() => void>();
const reported = new Set<string>();

/** The look-up for code outside components; components take it from `useT`, so that they follow a change of language. */
export const t: Translate = (key, values) => translate(key, values);

export const currentLocale = () => locale;

/** The current language's look-up: another function after each change of language. */
export const currentTranslate = () => translate;

/** Switches every text to a language. A code without a table reads English. */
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
    return fill(language === 'fr' ? found.replace(blankBeforeSign, '\u00a0') : found, values) as Result;
  };
}

function find(code: string | number, key: string, values: TranslationValues) {
  let node: string | Texts | undefined = tableOf(code);
  for (const segment of key.split('.')) {
    // Segments may come from the server: "constructor" must find nothing.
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
  // Some records hold a count as a text.
  if (String(count) === '0') return 'zero';
  return String(count) === '1' ? 'one' : 'other';
}

function fill(text: string, values: TranslationValues) {
  return text.replace(placeholder, (_, braced: string | undefined, percent: string, offset: number) => {
    const value = String(values[braced ?? percent] ?? '');
    if (!value.includes('<') || openLinkTarget.test(text.slice(0, offset))) return value;
    // An invisible word joiner keeps a name that somebody typed from being read as mark-up.
    return value.replace(tagStart, '<\u2060');
  });
}

/** A key that ends in "deep_cleaning" reads "Deep cleaning": nobody ever sees a key. */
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
