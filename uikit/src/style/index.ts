export type { Color, ColorProps, FlexProps, ShapeProps, SpacingProps, Step, TypeProps } from './props';
export { createResolver, namedTextStyle, themeColor, toolkitValue } from './resolve';
