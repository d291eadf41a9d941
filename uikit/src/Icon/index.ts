export { type GlyphName, Icon, type IconProps, iconFontFamily } from './Icon';
