/*
 * Builds the default theme and derives from it the types of the theme and its overrides. Font
 * sizes and line heights are strings such as "16px", which `namedTextStyle` turns into numbers.
 * `ThemeWrapper` merges overrides into this very object, but colours already copied into text
 * styles and buttons stay as they were at load.
 */
import { colors } from './colors';

/**
 * Without a colour the key is absent, so a `color` prop still takes effect with `body2` but not
 * with `caption`.
 */
const text = (fontFamily: string, fontSize: string, lineHeight: string, color?: string) => ({
  fontFamily,
  fontSize,
  lineHeight,
  ...(color && { color }),
});

const textStyles = {
  title0: text('Muli-Bold', '28px', '32px'),
  title1: text('Muli-Bold', '24px', '28px'),
  title2: text('Muli-Bold', '20px', '24px'),
  title3: text('Muli-Bold', '18px', '24px'),
  title4: text('Muli-Bold', '16px', '24px'),
  headline1: text('Lato-Bold', '16px', '24px'),
  headline2: text('Muli-Regular', '16px', '24px'),
  body0: text('Lato-Regular', '18px', '24px'),
  body1: text('Lato-Regular', '16px', '24px'),
  body2: text('Lato-Regular', '14px', '20px'),
  caption2: text('Lato-Bold', '14px', '20px'),
  caption: text('Lato-Regular', '14px', '20px', colors.darkGray),
  smallText: text('Lato-Regular', '12px', '16px'),
};

/**
 * `Object.fromEntries` loses the key names, so this type restores them for the cast.
 */
type Simplified = `${keyof typeof textStyles}-simplified`;

/** The same text styles without a line height, so that the font determines it. */
const simplified = Object.fromEntries(
  Object.entries(textStyles).map(([name, { lineHeight: _, ...style }]) => [`${name}-simplified`, style]),
) as Record<Simplified, { fontFamily: string; fontSize: string; color?: string }>;

/**
 * The cast adds `borderWidth`, which no default sets but an override may.
 */
const button = (color: string) =>
  ({ backgroundColor: color, borderColor: color }) as { backgroundColor: string; borderColor: string; borderWidth?: number };

/**
 * Array positions are the values that props refer to: 3 in `space` means 16, and an index past the
 * end, such as 12, is used as the length itself. Inserting an entry would therefore shift existing
 * layouts.
 */
export const defaultTheme = {
  colors,
  fontSizes: ['14px', '15px', '16px', '18px', '20px', '22px', '24px', '28px'],
  space: [0, 4, 8, 16, 20, 32, 64, 128, 256, 512],
  radii: [0, 2, 4, 10, 18, 25, 999, 9999],
  width: [16, 32, 64, 128, 256, '100%'],
  heights: [16, 32, 64, 128, 256, '100%'],
  maxWidths: [16, 32, 64, 128, 256, 512, 768, 1024, 1536, '100%'],
  fontWeights: [100, 200, 300, 400, 500, 600, 700, 800, 900],
  paddings: { screenContainer: '10px 5px', p1: '5px', p2: '12px', p3: '16px', p4: '22px', p5: '26px' },
  shadows: { 1: { shadowColor: '#000', shadowOffset: { width: 0, height: 2 }, shadowOpacity: 0.25, shadowRadius: 3.84, elevation: 5 } },
  buttons: {
    primary: button(colors.main),
    secondary: button(colors.deepBlue),
    danger: button(colors.red),
    disabled: button(colors.gray),
  },
  backgrounds: { screen: '#EFEFF4' },
  borderRadius: { rounded: 20, circular: 100, input: 4, card: 4 },
  textStyles: { ...textStyles, ...simplified },
};

export type Theme = typeof defaultTheme;
export type TextStyleName = keyof Theme['textStyles'];

/**
 * Arrays are tested first because they are objects too. They may have any length, so `[0, 5]` is a
 * valid `space`.
 */
type Part<Value> = Value extends readonly (infer Item)[]
  ? readonly Item[]
  : Value extends object
    ? { readonly [Key in keyof Value]?: Part<Value[Key]> }
    : Value;
/**
 * Both colours are required, even when overriding an existing button.
 */
type ButtonLook = { backgroundColor: string; borderColor: string; borderWidth?: number };

/** Changes to the theme. May add colours and buttons. */
export type ThemeOverrides = Part<Omit<Theme, 'colors' | 'buttons'>> & {
  readonly colors?: Part<Theme['colors']> & Readonly<Record<string, string | readonly string[]>>;
  readonly buttons?: Readonly<Record<string, ButtonLook>>;
};
