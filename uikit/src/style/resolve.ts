import { StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import type { Theme } from '../theme';
import { type StyleGroup, type StyleValues, styleProps } from './props';

type Rules = Record<string, readonly [style: string, scale?: string]>;
type Values = Record<string, unknown>;
type Style = ViewStyle & TextStyle;

/** Creates a function that separates the style props of a component from the others, and converts them to a style. */
export const createResolver = (...groups: StyleGroup[]) => createResolverWithDefaults({}, ...groups);

/**
 * Like `createResolver`, but with default values. Equal values result in the same style object, so there is nothing to compare in an
 * unchanged list row.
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

/** Caches styles by theme and key. */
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

/** `m` and `p` apply to all sides, so they also replace a default `my` or `px`. */
function withDefaults(values: Values, defaults: Values): Values {
  const missing = Object.entries(defaults).filter(([name]) => (values[name] ?? values[name.charAt(0)] ?? undefined) === undefined);
  return { ...values, ...Object.fromEntries(missing) };
}

function build(theme: Theme, rules: Rules, values: Values): Style {
  const style: Values = {};
  for (const [name, [property, scale]] of Object.entries(rules)) {
    const value = values[name];
    if (value === undefined || value === null) continue;
    style[property] = toStyleValue(scale === 'colors' ? themeColor(theme, value) : scale ? step(theme, scale, value) : value);
  }
  return style;
}

/** Returns the scale's entry for a whole number, which may be a string. Other values are returned unchanged. */
function step(theme: Theme, scale: string, value: unknown) {
  const entries = theme[scale as 'space'] as unknown[];
  return /^\d+$/.test(String(value)) ? (entries[Number(value)] ?? value) : value;
}

/** Returns the theme's colour with this name, e.g. "main" or "blacks.7", if there is one. */
export function namedColor({ colors }: Theme, name: string): string | undefined {
  const [group = '', index] = name.split('.');
  const entry = Object.hasOwn(colors, group) ? colors[group as 'main' | 'blacks'] : undefined;
  return typeof entry === 'object' ? entry[Number(index)] : entry;
}

/** Returns the theme's colour with this name, or the name itself if there is none. */
export const themeColor = (theme: Theme, name: unknown) => namedColor(theme, String(name)) ?? String(name);

/** Converts lengths such as "38px" and "38" to numbers, as React Native requires. */
export const toStyleValue = (value: unknown) =>
  typeof value === 'string' && /^-?[\d.]+(px)?$/.test(value) ? Number.parseFloat(value) : value;

const textStyleOf = createCache<TextStyle>();

/** Returns a text style of the theme with numeric lengths, or an empty style if the name is unknown. */
export const namedTextStyle = (theme: Theme, name = 'body1') =>
  textStyleOf(theme, name, () => {
    const style = Object.hasOwn(theme.textStyles, name) ? theme.textStyles[name as 'body1'] : {};
    return Object.fromEntries(Object.entries(style).map(([property, value]) => [property, toStyleValue(value)]));
  });
