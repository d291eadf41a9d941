import type { TextStyle, ViewStyle } from 'react-native';
import type { Theme } from '../theme';
import { type StyleGroup, styleProps } from './props';

type Rules = Record<string, readonly [style: string, scale?: string]>;
type Style = ViewStyle & TextStyle;

/**
 * Makes the function that splits a component's props into the style that its style properties ask for and all the rest.
 * The same values give the very same style, so that a list row with nothing new has nothing to compare.
 */
export function createResolver(...groups: StyleGroup[]) {
  const rules: Rules = Object.assign({}, ...groups.map((group) => styleProps[group]));
  const known = new WeakMap<Theme, Map<string, Style>>();

  return function resolve<Props extends object>(theme: Theme, props: Props): { style: Style; rest: Props } {
    const rest: Record<string, unknown> = {};
    const asked: [string, unknown][] = [];
    let key = '';
    for (const [name, value] of Object.entries(props)) {
      if (!(name in rules)) rest[name] = value;
      else if (value !== undefined && value !== null) {
        asked.push([name, value]);
        key += `${name}:${value};`;
      }
    }

    const styles = known.get(theme) ?? new Map<string, Style>();
    known.set(theme, styles);
    const style = styles.get(key) ?? build(theme, rules, asked);
    styles.set(key, style);
    return { style, rest: rest as Props };
  };
}

function build(theme: Theme, rules: Rules, asked: [string, unknown][]): Style {
  return Object.fromEntries(
    asked.map(([name, value]) => {
      const [style, scale] = rules[name] ?? [name];
      return [style, toolkitValue(scale === 'colors' ? themeColor(theme, value) : scale ? step(theme, scale, value) : value)];
    }),
  );
}

/** A step number, also as text, picks from the scale; any other value stands for itself. */
function step(theme: Theme, scale: string, value: unknown) {
  const entries = theme[scale as 'space'] as unknown[];
  return /^\d+$/.test(String(value)) ? (entries[Number(value)] ?? value) : value;
}

/** The theme's colour of that name ("main", "blacks.7"), or the given one itself. */
export function themeColor(theme: Theme, name: unknown) {
  const [group = '', index] = String(name).split('.');
  const entry = Object.hasOwn(theme.colors, group) ? theme.colors[group as 'main' | 'blacks'] : undefined;
  return String((typeof entry === 'object' ? entry[Number(index)] : entry) ?? name);
}

/** The toolkit wants plain numbers for lengths: "38px" and "38" become 38. */
export const toolkitValue = (value: unknown) =>
  typeof value === 'string' && /^-?[\d.]+(px)?$/.test(value) ? Number.parseFloat(value) : value;

/** The named text style with the toolkit's numbers, or "body1" when none is named; nothing for a name that the theme lacks. */
export function namedTextStyle(theme: Theme, name = 'body1'): TextStyle {
  const cached = textStyles.get(theme) ?? new Map<string, TextStyle>();
  textStyles.set(theme, cached);
  const style =
    cached.get(name) ?? Object.fromEntries(Object.entries(textStyleOf(theme, name)).map(([key, value]) => [key, toolkitValue(value)]));
  cached.set(name, style);
  return style;
}

const textStyles = new WeakMap<Theme, Map<string, TextStyle>>();

const textStyleOf = (theme: Theme, name: string) => (Object.hasOwn(theme.textStyles, name) ? theme.textStyles[name as 'body1'] : {});
