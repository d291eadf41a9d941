/*
 * Checks the translation tables on their own, against the English table, and against the code that
 * uses them. `paths` flattens a nested table into dotted keys, and the three `describe` blocks
 * build on that list. The last block reads the source files as text, lets `withFullKeys` write out
 * the keys that helpers shorten, and then finds calls of `t` with regular expressions instead of
 * running the code. Most tests collect the offending keys and expect an empty list, so a failure
 * names what to repair. Tables and source files are read in the `describe` callbacks, before the
 * tests run.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { translations } from '.';
import { differences } from './differences';
import type { Texts } from './texts';

/**
 * A text, or a group that holds further texts and groups.
 */
type Node = string | Texts;

/**
 * `{{name}}` fills the first capture and `%{name}` the second, which is why readers take `braced
 * ?? percent`. Spaces inside the braces don't match, so `{{ name }}` is reported as a stray brace.
 * The pattern is shared although it has the `g` flag: `matchAll` works on a copy and `replace`
 * starts from the beginning, whereas `test` or `exec` would carry `lastIndex` over to the next
 * text.
 */
const placeholder = /\{\{(\w+)\}\}|%\{(\w+)\}/g;
/**
 * Captures the target up to the next quote, so `<a href='link'>` gives `link`. `href` has to be
 * the first attribute.
 */
const linkTarget = /<a href=['"]([^'"]+)/g;
/**
 * `\1` requires the closing tag to have the name of the opening one, and `[^<]*` allows no tag in
 * between. Nested tags therefore count as broken: from `<b><a href='link'>x</a></b>` one pass
 * removes the inner link and leaves `<b></b>` behind.
 */
const closedTag = /<(a|b|strong)(?: href=(?:'[^']*'|"[^"]*"))?>[^<]*<\/\1>|<br>/g;

/** Returns all paths in a table with their texts or groups. */
function paths(group: Texts, prefix = ''): [path: string, node: Node][] {
  // Walks depth first and keeps the order in which a table is written, which the test of list
  // order relies on. `{ a: { b: 'x' } }` gives `a` with its group, then `a.b` with 'x'.
  return Object.entries(group).flatMap(([segment, node]): [string, Node][] => {
    const path = prefix + segment;
    // The group itself stays in the result beside its members, because the checks for plural sets
    // and for groups shown as texts need it.
    return [[path, node], ...(typeof node === 'string' ? [] : paths(node, `${path}.`))];
  });
}

// Runs for each table in `translations`, whether or not it has an entry in `differences`.
describe.each(Object.keys(translations))('the table "%s"', (code) => {
  const nodes = paths(translations[code] ?? {});
  // Gives the paths of the broken nodes rather than a count, so that a failed expectation shows
  // which keys to look at.
  const pathsWhere = (isBroken: (node: Node) => boolean) => nodes.filter(([, node]) => isBroken(node)).map(([path]) => path);

  test('has complete plural sets', () => {
    // A `zero` or `one` marks a group as a plural set, which then needs `zero`, `one` and `other`,
    // none of them empty. `{ one, other }` fails for want of `zero`, while a group with `other`
    // alone is not taken for a plural set.
    const isHalf = (node: Node) => typeof node === 'object' && ('zero' in node || 'one' in node) && !(node.zero && node.one && node.other);
    expect(pathsWhere(isHalf)).toEqual([]);
  });

  test('has closed tags and placeholders, and no empty text', () => {
    // Valid tags and placeholders are cut out first, so whatever tag or brace is left over is a
    // broken one. `{{city}}, {{state}}` leaves a comma and a space and passes; `{{city}` keeps its
    // braces and fails. A `<` followed by a space is accepted as ordinary text.
    const isBroken = (node: Node) =>
      typeof node === 'string' && (!node || /<\/?\w/.test(node.replace(closedTag, '')) || /[{}]/.test(node.replace(placeholder, '')));
    expect(pathsWhere(isBroken)).toEqual([]);
  });
});

// Tables are compared when they have an entry in `differences`. `readsEnglish` lists the keys or
// groups that the table leaves out, and `own` those it has in addition.
describe.each(Object.entries(differences))('the table "%s", compared with the English one', (code, { readsEnglish, own }) => {
  // Drops the groups and keeps the texts in table order. A code without a table gives an empty
  // map, so its English keys turn up as missing instead of causing an exception.
  const textsOf = (table: Texts = {}) => new Map(paths(table).filter((entry): entry is [string, string] => typeof entry[1] === 'string'));
  const english = textsOf(translations.en);
  const texts = textsOf(translations[code]);
  // An entry covers its own key and whatever lies below it. The added dot matters: `cancel` covers
  // `cancel.title` but not `cancelCta`.
  const isAmong = (keys: readonly string[]) => (path: string) => keys.some((key) => path === key || path.startsWith(`${key}.`));
  // An absent key reads as an empty text. The length limits below accept that, while the patterns
  // reject it.
  const textOf = (key: string) => texts.get(key) ?? '';

  test('has the English keys, apart from the known differences', () => {
    const missing = [...english.keys()].filter((key) => !texts.has(key));
    const added = [...texts.keys()].filter((key) => !english.has(key));
    // The two lists are treated differently. `missing` must equal the English keys under
    // `readsEnglish` exactly, so once such a key is translated, its entry has to go or the test
    // fails. The expected `added` is filtered from the keys really found, so an entry in `own`
    // that no longer matches anything does no harm.
    expect({ missing, added }).toEqual({ missing: [...english.keys()].filter(isAmong(readsEnglish)), added: added.filter(isAmong(own)) });
  });

  test('has the English placeholders and links; only plural forms may leave out `count`', () => {
    // Skips the full match and takes whichever of the two captures is set, so `{{name}}` and
    // `%{name}` compare as equal.
    const names = (text: string) => [...text.matchAll(placeholder)].map(([, braced, percent]) => braced ?? percent);
    const targets = (text: string) => [...text.matchAll(linkTarget)].map(([, target]) => target);
    // Order and repetition don't count: the names `b`, `a`, `a` become `a,b`. A translation may
    // thus move a placeholder or use it twice.
    const unique = (values: (string | undefined)[]) => [...new Set(values)].sort().join();
    // Goes by the last segment of the key, matching the members of a plural set.
    const isPlural = (key: string) => /\.(zero|one|other)$/.test(key);
    const others = [...texts].filter(([key, text]) => {
      const original = english.get(key);
      // Keys without an English counterpart are left to the test of the keys above.
      if (original === undefined) return false;
      // Applied to both sides, so a form like "1 notte" may drop `{{count}}` where the English one
      // has it, and the reverse. In other texts `count` is compared like any other name.
      const withoutCount = (found: (string | undefined)[]) => found.filter((name) => name !== 'count' || !isPlural(key));
      return (
        unique(withoutCount(names(text))) !== unique(withoutCount(names(original))) || unique(targets(text)) !== unique(targets(original))
      );
    });
    expect(others).toEqual([]);
  });

  test('has no sentences copied from the English table', () => {
    // Four lowercase words in a row make a sentence. Shorter labels may well be identical in two
    // languages, so they are not reported.
    const isSentence = (text: string) => /\b[a-z]+ [a-z]+ [a-z]+ [a-z]+\b/.test(text);
    const copied = [...texts].filter(([key, text]) => isSentence(text) && text === english.get(key)).map(([key]) => key);
    // The first text is only for testers, and the second one is never shown.
    const unseen = ['errorMessage.notWorkingOnCustomServers', 'ConversationScreen.disintermediationBanner.reportedToModerators'];
    expect(copied.filter((key) => !unseen.includes(key))).toEqual([]);
  });

  test('has the texts of lists in the English order', () => {
    // Matches texts below a segment with one of these names, at any depth. Without the `g` flag,
    // `test` keeps no position between keys.
    const lists = /(^|\.)(bodyTexts|sections|items)\./;
    // Keys that one of the tables lacks are left out on both sides, so a known difference doesn't
    // shift the comparison. The order is that of the maps, which is the order in the tables.
    const listed = (table: Map<string, string>) => [...table.keys()].filter((key) => lists.test(key) && english.has(key) && texts.has(key));
    expect(listed(texts)).toEqual(listed(english));
  });

  test('has the length or format that some screens need', () => {
    // `length` counts UTF-16 units, so an emoji takes two or more, and a placeholder counts as
    // written, not with the value that replaces it.
    expect(textOf('inviteScreen.defaultMessage').length).toBeLessThanOrEqual(160);
    expect(textOf('inviteCustomers.defaultMessage').length).toBeLessThanOrEqual(500);
    // The banner replaces the first full stop with a colon.
    expect(textOf('updateStripeExpress.notification')).toMatch(/^[^.]+\.$/);
    // The screen replaces the first "link" with the URL of the article.
    expect(textOf('paymentsInitialState.benefits.moreQuestions')).toMatch(/^((?!link).)*<a href='link'>/);
    // A name follows, so the text has to end with a space.
    expect(textOf('projectDetailsScreen.customer')).toMatch(/\s$/);
    // The button that agrees is called "Cancel".
    for (const key of ['myCustomersScreen.areYouSure', 'myCustomersScreen.invitesFlow.areYouSure'])
      expect(textOf(key).toLowerCase()).toContain(textOf('cancel').toLowerCase());
    // 15:05 must not read 03:05.
    expect(textOf('projectDetailsScreen.statedOnFormat')).toMatch(/HH|h.*A/);
  });
});

/** The definition of a helper like "const text = (key: string) => t(`group.${key}`)", or any call. */
const helperOrCall = /const (\w+) = \((\w+).*\) => t\(`([^`]*)\$\{\2\}`(, \{.*\})?|\b(\w+)\(([^,()]*)(?=[,)])/g;

/** Replaces calls of helpers with calls of `t` that contain the full key. */
function withFullKeys(code: string) {
  // Filled while `replace` moves through the code from top to bottom, so a helper has to be
  // defined above its calls for them to be rewritten. The map is new for each file, which keeps
  // helpers of the same name in different files apart.
  const helpers = new Map<string, { group: string; values: string }>();
  return code.replace(helperOrCall, (found, name, _, group, values = '', called, argument) => {
    // `name` is set for a definition and `called` for a call. Single quotes are taken out of the
    // group because it is inserted into a quoted key, which a quote would end too early. `values`
    // keeps the object that the helper itself passes to `t`.
    if (name) helpers.set(name, { group: group.replaceAll("'", ''), values });
    const helper = helpers.get(called);
    // Leaves definitions and calls of other functions as they are; for a definition `called` is
    // undefined, so no helper is found.
    if (!helper) return found;
    // The argument may be a choice, like "isNew ? 'bidNow' : 'adjustBid'".
    const key = argument.replace(/(?<=^\s*|^[^`]*[?:] )['`]/g, `$&${helper.group}`);
    // The match stops before the comma or closing bracket, which stays in place. With the group
    // `bids.`, `text('bidNow')` becomes `t('bids.bidNow')`. A choice becomes `t(isNew ?
    // 'bids.bidNow' : 'bids.adjustBid')`, which `call` doesn't match, but `keyAsData` still finds
    // both keys in it.
    return `t(${key}${helper.values}`;
  });
}

describe('the code', () => {
  // The folder above this one, so the search covers the code that uses the tables; the tables
  // themselves and the test files are filtered out.
  const source = join(__dirname, '..');
  const files = readdirSync(source, { recursive: true, encoding: 'utf8' })
    .filter((file) => /\.tsx?$/.test(file) && !/\.test\.|^translations/.test(file))
    .map((file) => ({ file, code: withFullKeys(readFileSync(join(source, file), 'utf8')) }));

  // Gathers the nodes of a key from the different tables, so a key exists as soon as one table has
  // it, and the placeholders of a key are those of its texts in whichever tables contain it.
  const nodesByKey = new Map<string, Node[]>();
  for (const table of Object.values(translations)) {
    for (const [path, node] of paths(table)) nodesByKey.set(path, [...(nodesByKey.get(path) ?? []), node]);
  }
  // Judges by the first table that has the key.
  const isGroup = (key: string) => typeof nodesByKey.get(key)?.[0] === 'object';

  // Matches an object literal with up to two further levels of braces inside, since a regular
  // expression can't follow nesting of any depth. A deeper literal leaves `values` unset, and the
  // call is then treated as one with unknown values.
  const record = /\{(?:[^{}]|\{(?:[^{}]|\{[^{}]*\})*\})*\}/.source;
  // `end` is set if the bracket closes right after the key, `values` if an object literal follows,
  // and neither for another argument: `t('a.b')`, `t('a.b', { count })` and `t('a.b', params)`.
  // The word boundary admits `i18n.t(` but not `format(`.
  const call = new RegExp(`\\bt(?<type><[^(]+>)?\\(\\s*(['\`])(?<key>[^'\`]+)\\2\\s*(?:(?<end>\\))|,\\s*(?<values>${record}))?`, 'g');
  /** Key that code stores and looks up later. It contains a dot and starts with one of the tables' groups. */
  const keyAsData = /(['"])(?<key>(?<top>\w+)(?:\.\w+)+)\1/g;

  /** A key with a variable, e.g. "quantities.${level}", exists if any key matches it. */
  function exists(key: string) {
    // Without a variable the key has to match exactly. Paths of groups count as existing too.
    if (!key.includes('${')) return nodesByKey.has(key);
    // The dots are escaped before the variables are replaced, or the dot in `.+` would be escaped
    // as well. `quantities.${level}` becomes `^quantities\..+$`, where the variable may also stand
    // for several segments.
    const pattern = new RegExp(`^${key.replaceAll('.', '\\.').replace(/\$\{[^}]*\}/g, '.+')}$`);
    return [...nodesByKey.keys()].some((known) => pattern.test(known));
  }

  function placeholdersOf(key: string) {
    // For a group the texts of its plural forms are used, because a call with `count` asks for the
    // group. Forms that don't exist are dropped in the next step. A key with a variable isn't
    // looked up as a pattern here, so it yields no placeholders.
    const texts = (nodesByKey.get(key) ?? []).flatMap((node) => (typeof node === 'string' ? node : [node.zero, node.one, node.other]));
    const names = texts.flatMap((text) => (typeof text === 'string' ? [...text.matchAll(placeholder)] : []));
    return new Set(names.map(([, braced, percent]) => braced ?? percent));
  }

  test('asks for keys that exist', () => {
    const missing = files.flatMap(({ file, code }) => {
      const asked = [...code.matchAll(call)].map(({ groups }) => groups?.key ?? '');
      // Finds keys that are stored in data or constants and reach `t` later. The filter on the
      // first segment keeps out other dotted strings, such as file names, unless they begin with
      // the name of a group.
      const waiting = [...code.matchAll(keyAsData)]
        .filter(({ groups }) => isGroup(groups?.top ?? ''))
        .map(({ groups }) => groups?.key ?? '');
      // The set reports a key once per file, even if it is used in several places or found by both
      // patterns.
      return [...new Set([...asked, ...waiting])].filter((key) => !exists(key)).map((key) => `${file}: ${key}`);
    });
    expect(missing).toEqual([]);
  });

  test('passes every placeholder, and shows no group as a text', () => {
    const faults = files.flatMap(({ file, code }) =>
      [...code.matchAll(call)].flatMap(({ groups: { type, key = '', end, values = '' } = {} }) => {
        // With a variable or a spread as argument, the names that are passed can't be read from
        // the code, so such calls are not judged.
        const passesUnknownValues = !end && (!values || values.includes('...'));
        if (passesUnknownValues) return [];
        // Accepts `{ count }` and `{ count: n }`. In `{ total: item.count }` the dot before the
        // name shows that it is a value and not a property that is passed.
        const passes = (name = '') => new RegExp(`(?<![.\\w])${name}\\s*[,:}]`).test(values);
        // A group is accepted if the call passes `count`, which selects a plural form, or has a
        // type argument, as in `t<Type>('group')`. Otherwise an object would end up where a text
        // is expected.
        if (isGroup(key) && !type && !passes('count')) return [`${file}: ${key} is a group`];
        return [...placeholdersOf(key)].filter((name) => !passes(name)).map((name) => `${file}: ${key} needs ${name}`);
      }),
    );
    expect(faults).toEqual([]);
  });
});
