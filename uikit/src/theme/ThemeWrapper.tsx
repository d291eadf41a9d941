import { createContext, type ReactNode, useContext, useMemo } from 'react';
import { defaultTheme, type Theme, type ThemeOverrides } from './defaultTheme';

const ThemeContext = createContext<Theme>(defaultTheme);

export const useTheme = () => useContext(ThemeContext);

/** Gives the theme to everything inside: the default one, with the given parts merged into it for good. */
export function ThemeWrapper({ theme, children }: { theme?: ThemeOverrides; children: ReactNode }) {
  const effective = useMemo(() => (theme ? mergeInto(defaultTheme, theme) : defaultTheme), [theme]);
  return <ThemeContext.Provider value={effective}>{children}</ThemeContext.Provider>;
}

/** Records and lists merge entry by entry, other values replace; what is given as absent changes nothing. */
function mergeInto(target: Theme, given: ThemeOverrides): Theme {
  merge(target as Tree, given as Tree);
  return { ...target };
}

type Tree = Record<string, unknown>;

function merge(target: Tree, given: Tree) {
  for (const [key, value] of Object.entries(given)) {
    if (value === undefined) continue;
    const current = target[key];
    if (isTree(current) && isTree(value)) merge(current, value);
    else target[key] = value;
  }
}

const isTree = (value: unknown): value is Tree => typeof value === 'object' && value !== null;
