import type { FlexStyle, TextStyle } from 'react-native';
import type { TextStyleName, Theme } from '../theme';

/**
 * Index in a scale of the theme ("4" or 4), or a length ("38px", "50%"). For `width` and `height`, and outside the scale, a number is a
 * length in pixels.
 */
export type Step = number | string;

type ListColors = 'blacks' | 'whites';
/** Name of a colour in the theme, e.g. "blacks.7". */
export type ColorName = Exclude<keyof Theme['colors'], ListColors> | `${ListColors}.${number}`;
/** Name of a colour in the theme, or any other colour. `string & {}` keeps the auto-completion of the names. */
export type Color = ColorName | (string & {});

type SpacingName = 'm' | 'mt' | 'mr' | 'mb' | 'ml' | 'mx' | 'my' | 'p' | 'pt' | 'pr' | 'pb' | 'pl' | 'px' | 'py';

export type SpacingProps = { [Name in SpacingName]?: Step };
export type ColorProps = { color?: Color; bg?: Color };
export type TypeProps = {
  fontSize?: Step;
  fontWeight?: Step;
  textAlign?: TextStyle['textAlign'];
  textStyle?: TextStyleName | (string & {});
};
export type ShapeProps = { borderRadius?: Step; width?: Step };
export type FlexProps = Pick<
  FlexStyle,
  'flex' | 'alignItems' | 'justifyContent' | 'flexWrap' | 'flexDirection' | 'alignContent' | 'alignSelf' | 'flexBasis'
> & { justifyItems?: string; justifySelf?: string; order?: number };

export type StyleValues = SpacingProps & ColorProps & TypeProps & ShapeProps & FlexProps;

type Scale = 'space' | 'fontSizes' | 'fontWeights' | 'radii' | 'colors';

/** Style property that a prop sets, and the theme's scale for its values. */
type Rule = readonly [style: string, scale?: Scale];

const spacing: Record<keyof SpacingProps, Rule> = {
  m: ['margin', 'space'],
  mt: ['marginTop', 'space'],
  mr: ['marginRight', 'space'],
  mb: ['marginBottom', 'space'],
  ml: ['marginLeft', 'space'],
  mx: ['marginHorizontal', 'space'],
  my: ['marginVertical', 'space'],
  p: ['padding', 'space'],
  pt: ['paddingTop', 'space'],
  pr: ['paddingRight', 'space'],
  pb: ['paddingBottom', 'space'],
  pl: ['paddingLeft', 'space'],
  px: ['paddingHorizontal', 'space'],
  py: ['paddingVertical', 'space'],
};

const color: Record<keyof ColorProps, Rule> = { color: ['color', 'colors'], bg: ['backgroundColor', 'colors'] };

const type: Record<Exclude<keyof TypeProps, 'textStyle'>, Rule> = {
  fontSize: ['fontSize', 'fontSizes'],
  fontWeight: ['fontWeight', 'fontWeights'],
  textAlign: ['textAlign'],
};

const shape: Record<keyof ShapeProps, Rule> = { borderRadius: ['borderRadius', 'radii'], width: ['width'] };

const flex: Record<keyof FlexProps, Rule> = {
  flex: ['flex'],
  alignItems: ['alignItems'],
  justifyContent: ['justifyContent'],
  flexWrap: ['flexWrap'],
  flexDirection: ['flexDirection'],
  alignContent: ['alignContent'],
  justifyItems: ['justifyItems'],
  justifySelf: ['justifySelf'],
  alignSelf: ['alignSelf'],
  order: ['order'],
  flexBasis: ['flexBasis'],
};

export const styleProps = { spacing, color, type, shape, flex };
export type StyleGroup = keyof typeof styleProps;
