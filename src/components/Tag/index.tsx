import { BCContainer, BCText } from '@brcv/brindlecove-shared-react';
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { themeColors } from '../../utils/themeColors';

type ContainerProps = ComponentProps<typeof BCContainer> & Pick<ViewStyle, 'borderColor' | 'borderWidth'> & { bgColor?: string };

type TagProps = ContainerProps & { text: string; leftIcon?: ReactNode; rightIcon?: ReactNode; textColor?: string };

export const Tag = ({ text, leftIcon, rightIcon, textColor, ...container }: TagProps) => (
  <Container {...container}>
    {leftIcon && <IconWrapper marginRight={4}>{leftIcon}</IconWrapper>}
    <BCText textStyle="body2" color={textColor} allowFontScaling={false}>
      {text}
    </BCText>
    {rightIcon && <IconWrapper marginLeft={4}>{rightIcon}</IconWrapper>}
  </Container>
);

export const Container = ({ bgColor = themeColors.secondary, borderColor, borderWidth, style, ...props }: ContainerProps) => (
  <BCContainer
    row
    alignCenter
    width="auto"
    py="2px"
    px="2"
    bg={bgColor}
    borderRadius="100px"
    {...props}
    style={[{ borderColor, borderWidth }, style]}
  />
);

type IconWrapperProps = { bg?: string; marginLeft?: number; marginRight?: number; children: ReactNode };

/** Padding around an icon, with a round background if `bg` is set. */
export const IconWrapper = ({ bg, marginLeft = 0, marginRight = 0, children }: IconWrapperProps) => (
  <View style={[styles.icon, { marginLeft, marginRight }, bg !== undefined && [styles.ground, { backgroundColor: bg }]]}>{children}</View>
);

const styles = StyleSheet.create({ icon: { padding: 3 }, ground: { padding: 4, borderRadius: 10 } });
