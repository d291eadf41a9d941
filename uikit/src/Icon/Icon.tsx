import { Text, type TextProps } from 'react-native';
import glyphs from './glyphs.json';

export type GlyphName = keyof typeof glyphs;

/** Name under which the icon font is loaded at start-up. */
export const iconFontFamily = 'FontName';

export type IconProps = TextProps & {
  name: GlyphName;
  size?: number;
  color?: string;
  /** Whether the icon starts a text. On Android, all lines of the text would otherwise get the icon's line height. */
  isInText?: boolean;
};

/** Icon from the icon font. Screen readers ignore it, unless it can be pressed. */
export function Icon({ name, size = 16, color = '#3D4465', isInText = false, style, ...props }: IconProps) {
  return (
    <Text
      allowFontScaling={false}
      aria-hidden={!props.onPress}
      {...props}
      style={[{ flexShrink: 0, fontFamily: iconFontFamily, fontSize: size, color }, !isInText && { lineHeight: size }, style]}
    >
      {String.fromCodePoint(glyphs[name])}
    </Text>
  );
}
