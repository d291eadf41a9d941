export { colors } from './colors';
export { defaultTheme, type TextStyleName, type Theme, type ThemeOverrides } from './defaultTheme';
export { ThemeWrapper, useTheme } from './ThemeWrapper';

/** Height of single-line text inputs. */
export const TEXT_INPUT_HEIGHT = 44;
