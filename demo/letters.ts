import { defaultTheme } from '@brcv/brindlecove-shared-react/theme';

/** The theme's letters as a phone draws them that is set to larger or smaller ones. */
function lettersAt(scale: number) {
  const resized = (size: string) => `${Number.parseFloat(size) * scale}px`;
  const textStyles = Object.entries(defaultTheme.textStyles).map(([name, style]) => [
    name,
    { ...style, fontSize: resized(style.fontSize), ...('lineHeight' in style && { lineHeight: resized(style.lineHeight) }) },
  ]);
  return { textStyles: Object.fromEntries(textStyles), fontSizes: defaultTheme.fontSizes.map(resized) };
}

// Worked out before anything is drawn: a theme that was once given stays.
export const letters = { ordinary: lettersAt(1), large: lettersAt(1.5) };
