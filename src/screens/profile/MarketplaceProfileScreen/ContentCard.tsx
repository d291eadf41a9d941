/*
 * Lays out a card as an optional title row, an optional centred tag and then the children, with an
 * optional pressable footer below. Card and footer are siblings in a fragment, so props passed on
 * to the card, such as margins, don't reach the footer. The bio, photo, level and factor cards are
 * all built on it.
 */
import { BCCard, BCContainer, BCText } from '@brcv/brindlecove-shared-react';
import type { ComponentProps, ReactElement } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Tag } from '../../../components/Tag';
import { themeColors } from '../../../utils/themeColors';

/**
 * Props not named here are spread on the card after its defaults, so a caller's p, borderRadius or
 * bg replaces them, while the footer still takes its background from bgColor.
 */
type ContentCardProps = ComponentProps<typeof BCCard> & {
  /**
   * Without a title, neither the icon nor the subtitle is drawn.
   */
  title?: string;
  titleIcon?: ReactElement;
  subtitle?: string;
  tagText?: string;
  tagTextColor?: string;
  tagBackgroundColor?: string;
  bgColor?: string;
  withoutShadow?: boolean;
  footerText?: string;
  footerIcon?: ReactElement;
  footerOnPress?: () => void;
  /**
   * Disables just the footer; interactive children have to receive their own flag.
   */
  readonly?: boolean;
};

export function ContentCard({
  title,
  titleIcon,
  subtitle,
  tagText,
  tagTextColor,
  tagBackgroundColor,
  bgColor = themeColors.white,
  withoutShadow = false,
  footerText,
  footerIcon,
  footerOnPress,
  readonly = false,
  children,
  ...container
}: ContentCardProps) {
  // The flag swaps the component type, not a style, so changing it while the card is mounted makes
  // React remount the children and lose their state.
  const Card = withoutShadow ? BCContainer : BCCard;
  return (
    <>
      <Card p="3" borderRadius="2" bg={bgColor} {...container}>
        {title && (
          <View style={styles.title}>
            <View style={styles.icon}>{titleIcon}</View>
            <View style={styles.texts}>
              <BCText textStyle="headline1">{title}</BCText>
              {subtitle && <BCText textStyle="body2">{subtitle}</BCText>}
            </View>
          </View>
        )}
        {tagText && (
          <View style={styles.tag}>
            <Tag text={tagText} textColor={tagTextColor} bgColor={tagBackgroundColor} />
          </View>
        )}
        {children}
      </Card>
      {footerText && (
        <TouchableOpacity
          accessibilityRole="link"
          activeOpacity={0.2}
          disabled={readonly}
          style={[styles.footer, { backgroundColor: bgColor }]}
          onPress={footerOnPress}
        >
          <BCText textStyle="headline1" color={themeColors.main} textAlign="center">
            {footerIcon}
            {'  '}
            {footerText}
          </BCText>
        </TouchableOpacity>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'flex-start', marginBottom: 8 },
  icon: { marginRight: 4 },
  texts: { flex: 1 },
  tag: { alignItems: 'center', marginBottom: 8 },
  footer: {
    width: '100%',
    padding: 12,
    borderTopWidth: 1,
    borderTopColor: themeColors.greyDark,
    borderBottomLeftRadius: 4,
    borderBottomRightRadius: 4,
  },
});
