import { Text, type TextProps } from 'react-native';
import glyphs from './glyphs.json';

export type GlyphName = keyof typeof glyphs;

/** The family name under which the icon font is loaded at start. */
export const iconFontFamily = 'FontName';

export type IconProps = TextProps & {
  name: GlyphName;
  size?: number;
  color?: string;
  /** It begins a text. On Android all lines of that would take on its height. */
  isInText?: boolean;
};

/** A pictogram, drawn as one character of the icon font. Screen readers pass over it, unless it can be pressed. */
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
