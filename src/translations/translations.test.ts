import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { translations } from '.';
import type { Texts } from './texts';

type Node = string | Texts;

const placeholder = /\{\{(\w+)\}\}|%\{(\w+)\}/g;
const closedTag = /<(a|b|strong)(?: href=(?:'[^']*'|"[^"]*"))?>[^<]*<\/\1>|<br>/g;

/** Every path of a table with what stands there, groups included. */
function paths(group: Texts, prefix = ''): [path: string, node: Node][] {
  return Object.entries(group).flatMap(([segment, node]): [string, Node][] => {
    const path = prefix + segment;
    return [[path, node], ...(typeof node === 'string' ? [] : paths(node, `${path}.`))];
  });
}

describe.each(Object.keys(translations))('the table "%s"', (code) => {
  const nodes = paths(translations[code] ?? {});
  const pathsWhere = (isBroken: (node: Node) => boolean) => nodes.filter(([, node]) => isBroken(node)).map(([path]) => path);

  test('has whole plural sets', () => {
    const isHalf = (node: Node) => typeof node === 'object' && ('zero' in node || 'one' in node) && !(node.zero && node.one && node.other);
    expect(pathsWhere(isHalf)).toEqual([]);
  });

  test('has closed tags and placeholders, and no empty text', () => {
    const isBroken = (node: Node) =>
      typeof node === 'string' && (!node || /<\/?\w/.test(node.replace(closedTag, '')) || /[{}]/.test(node.replace(placeholder, '')));
    expect(pathsWhere(isBroken)).toEqual([]);
  });
});

describe('the code', () => {
  const source = join(__dirname, '..');
  const files = readdirSync(source, { recursive: true, encoding: 'utf8' })
    .filter((file) => /\.tsx?$/.test(file) && !/\.test\.|^translations/.test(file))
    .map((file) => ({ file, code: readFileSync(join(source, file), 'utf8') }));

  const nodesByKey = new Map<string, Node[]>();
  for (const table of Object.values(translations)) {
    for (const [path, node] of paths(table)) nodesByKey.set(path, [...(nodesByKey.get(path) ?? []), node]);
  }
  const isGroup = (key: string) => typeof nodesByKey.get(key)?.[0] === 'object';

  const record = /\{(?:[^{}]|\{(?:[^{}]|\{[^{}]*\})*\})*\}/.source;
  const call = new RegExp(`\\bt(?<type><[^(]+>)?\\(\\s*(['\`])(?<key>[^'\`]+)\\2\\s*(?:(?<end>\\))|,\\s*(?<values>${record}))?`, 'g');
  /** A key that waits in a table or a property for its look-up: dotted, its first part one of the tables' groups. */
  const keyAsData = /(['"])(?<key>(?<top>\w+)(?:\.\w+)+)\1/g;

  /** A key with a value inside ("quantities.${level}") exists when any key fits it. */
  function exists(key: string) {
    if (!key.includes('${')) return nodesByKey.has(key);
    const pattern = new RegExp(`^${key.replaceAll('.', '\\.').replace(/\$\{[^}]*\}/g, '.+')}$`);
    return [...nodesByKey.keys()].some((known) => pattern.test(known));
  }

  function placeholdersOf(key: string) {
    const texts = (nodesByKey.get(key) ?? []).flatMap((node) => (typeof node === 'string' ? node : [node.zero, node.one, node.other]));
    const names = texts.flatMap((text) => (typeof text === 'string' ? [...text.matchAll(placeholder)] : []));
    return new Set(names.map(([, braced, percent]) => braced ?? percent));
  }

  test('asks for keys that exist', () => {
    const missing = files.flatMap(({ file, code }) => {
      const asked = [...code.matchAll(call)].map(({ groups }) => groups?.key ?? '');
      const waiting = [...code.matchAll(keyAsData)]
        .filter(({ groups }) => isGroup(groups?.top ?? ''))
        .map(({ groups }) => groups?.key ?? '');
      return [...new Set([...asked, ...waiting])].filter((key) => !exists(key)).map((key) => `${file}: ${key}`);
    });
    expect(missing).toEqual([]);
  });

  test('passes every placeholder, and shows no group as a text', () => {
    const faults = files.flatMap(({ file, code }) =>
      [...code.matchAll(call)].flatMap(({ groups: { type, key = '', end, values = '' } = {} }) => {
        const passesUnknownValues = !end && (!values || values.includes('...'));
        if (passesUnknownValues) return [];
        const passes = (name = '') => new RegExp(`(?<![.\\w])${name}\\s*[,:}]`).test(values);
        if (isGroup(key) && !type && !passes('count')) return [`${file}: ${key} is a group`];
        return [...placeholdersOf(key)].filter((name) => !passes(name)).map((name) => `${file}: ${key} needs ${name}`);
      }),
    );
    expect(faults).toEqual([]);
  });
});
