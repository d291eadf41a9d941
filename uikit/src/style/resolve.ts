import { StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import type { Theme } from '../theme';
import { type StyleGroup, type StyleValues, styleProps } from './props';

type Rules = Record<string, readonly [style: string, scale?: string]>;
type Values = Record<string, unknown>;
type Style = ViewStyle & TextStyle;

/** Makes the function that splits a component's props into the style that its style properties ask for and all the rest. */
export const createResolver = (...groups: StyleGroup[]) => createResolverWithDefaults({}, ...groups);

/**
 * The same, with values for what isn't given.
 * The same values give the very same style, so that a list row with nothing new has nothing to compare.
 */
export function createResolverWithDefaults(defaults: StyleValues, ...groups: StyleGroup[]) {
  const rules: Rules = Object.assign(Object.create(null), ...groups.map((group) => styleProps[group]));
  const styleOf = createCache<Style>();

  return function resolve<Props extends object>(theme: Theme, props: Props): { style: Style; rest: Props } {
    const values = props as Values;
    const rest: Values = {};
    let key = '';
    for (const name in values) {
      const value = values[name];
      if (!(name in rules)) rest[name] = value;
      else if (value !== undefined && value !== null) key += `${name}:${value};`;
    }
    return { style: styleOf(theme, key, () => build(theme, rules, withDefaults(values, defaults))), rest: rest as Props };
  };
}

/** Keeps what was made for a theme under a key. */
function createCache<Value extends Style>() {
  const themes = new WeakMap<Theme, Map<string, Value>>();

  return (theme: Theme, key: string, make: () => Value): Value => {
    const known = themes.get(theme)?.get(key);
    if (known) return known;
    const made = StyleSheet.create({ made: make() }).made;
    if (!themes.has(theme)) themes.set(theme, new Map());
    themes.get(theme)?.set(key, made);
    return made;
  };
}

/** A given `m` or `p` speaks for every side: it replaces a default `my` or `px` as well. */
function withDefaults(values: Values, defaults: Values): Values {
  const missing = Object.entries(defaults).filter(([name]) => (values[name] ?? values[name.charAt(0)] ?? undefined) === undefined);
  return { ...values, ...Object.fromEntries(missing) };
}

function build(theme: Theme, rules: Rules, values: Values): Style {
  const style: Values = {};
  for (const [name, [property, scale]] of Object.entries(rules)) {
    const value = values[name];
    if (value === undefined || value === null) continue;
    style[property] = toolkitValue(scale === 'colors' ? themeColor(theme, value) : scale ? step(theme, scale, value) : value);
  }
  return style;
}

/** A step number, also as text, picks from the scale; any other value stands for itself. */
function step(theme: Theme, scale: string, value: unknown) {
  const entries = theme[scale as 'space'] as unknown[];
  return /^\d+$/.test(String(value)) ? (entries[Number(value)] ?? value) : value;
}

/** The theme's colour of that name ("main", "blacks.7"), if it has one. */
export function namedColor({ colors }: Theme, name: string): string | undefined {
  const [group = '', index] = name.split('.');
  const entry = Object.hasOwn(colors, group) ? colors[group as 'main' | 'blacks'] : undefined;
  return typeof entry === 'object' ? entry[Number(index)] : entry;
}

/** The theme's colour of that name, or the given one itself. */
export const themeColor = (theme: Theme, name: unknown) => namedColor(theme, String(name)) ?? String(name);

/** The toolkit wants plain numbers for lengths: "38px" and "38" become 38. */
export const toolkitValue = (value: unknown) =>
  typeof value === 'string' && /^-?[\d.]+(px)?$/.test(value) ? Number.parseFloat(value) : value;

const textStyleOf = createCache<TextStyle>();

/** The named text style with the toolkit's numbers, or "body1" when none is named; nothing for a name that the theme lacks. */
export const namedTextStyle = (theme: Theme, name = 'body1') =>
  textStyleOf(theme, name, () => {
    const style = Object.hasOwn(theme.textStyles, name) ? theme.textStyles[name as 'body1'] : {};
    return Object.fromEntries(Object.entries(style).map(([property, value]) => [property, toolkitValue(value)]));
  });
