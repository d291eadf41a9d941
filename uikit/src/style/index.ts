export type { Color, ColorProps, FlexProps, ShapeProps, SpacingProps, Step, TypeProps } from './props';
export { createResolver, createResolverWithDefaults, namedColor, namedTextStyle, themeColor, toolkitValue } from './resolve';
