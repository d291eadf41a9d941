import { defaultTheme } from '@brcv/brindlecove-shared-react/theme';

/** Returns the theme's text sizes, scaled like with a phone's font size setting. */
function lettersAt(scale: number) {
  const resized = (size: string) => `${Number.parseFloat(size) * scale}px`;
  const textStyles = Object.entries(defaultTheme.textStyles).map(([name, style]) => [
    name,
    { ...style, fontSize: resized(style.fontSize), ...('lineHeight' in style && { lineHeight: resized(style.lineHeight) }) },
  ]);
  return { textStyles: Object.fromEntries(textStyles), fontSizes: defaultTheme.fontSizes.map(resized) };
}

// Calculated before the first render, because `ThemeWrapper` changes the default theme permanently.
export const letters = { ordinary: lettersAt(1), large: lettersAt(1.5) };
