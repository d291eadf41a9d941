import { createContext, type ReactNode, useContext } from 'react';
import { defaultTheme, type Theme, type ThemeOverrides } from './defaultTheme';

const ThemeContext = createContext<Theme>(defaultTheme);

export const useTheme = () => useContext(ThemeContext);

/** Provides the default theme. The values in `theme` are merged into it permanently. */
export function ThemeWrapper({ theme, children }: { theme?: ThemeOverrides; children: ReactNode }) {
  const effective = theme ? mergeIntoDefault(theme) : current;
  return <ThemeContext.Provider value={effective}>{children}</ThemeContext.Provider>;
}

/** The default theme after the last merge. Each merge creates a new object, because styles are cached by theme. */
let current = defaultTheme;

/** Merges objects and arrays entry by entry, and replaces other values. Undefined values change nothing. */
function mergeIntoDefault(given: ThemeOverrides): Theme {
  merge(defaultTheme as Tree, given as Tree);
  current = { ...defaultTheme };
  return current;
}

type Tree = Record<string, unknown>;

function merge(target: Tree, given: Tree) {
  for (const [key, value] of Object.entries(given)) {
    if (value === undefined) continue;
    const present = target[key];
    if (isTree(present) && isTree(value)) merge(present, value);
    else target[key] = value;
  }
}

const isTree = (value: unknown): value is Tree => typeof value === 'object' && value !== null;
