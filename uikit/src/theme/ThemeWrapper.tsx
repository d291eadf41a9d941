import { createContext, type ReactNode, useContext } from 'react';
import { defaultTheme, type Theme, type ThemeOverrides } from './defaultTheme';

const ThemeContext = createContext<Theme>(defaultTheme);

export const useTheme = () => useContext(ThemeContext);

/** Gives the theme to everything inside: the default one, with the given parts merged into it for good. */
export function ThemeWrapper({ theme, children }: { theme?: ThemeOverrides; children: ReactNode }) {
  const effective = theme ? mergeIntoDefault(theme) : current;
  return <ThemeContext.Provider value={effective}>{children}</ThemeContext.Provider>;
}

/** The default theme as last merged: a record of its own each time, since styles are kept by it. */
let current = defaultTheme;

/** Records and lists merge entry by entry, other values replace; what is given as absent changes nothing. */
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
