export type { Color, ColorName, ColorProps, FlexProps, ShapeProps, SpacingProps, Step, TypeProps } from './props';
export { createResolver, createResolverWithDefaults, namedColor, namedTextStyle, themeColor, toStyleValue } from './resolve';
