/*
 * Lists the cleaner's badges, each with its picture, status and expiry date. The contractor record
 * in the store is turned into badge items, and each item's status then decides what is shown and
 * what can be pressed. Pressing the picture or the button below it opens the badge's link, unless
 * the card is read-only.
 */
import { BCText } from '@brcv/brindlecove-shared-react';
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Picture } from '../../../components/Picture';
import { useFormatDate } from '../../../hooks/useFormatDate';
import { useT } from '../../../hooks/useT';
import { badgePicture } from '../../../images/badges';
import { useAppSelector } from '../../../reducers/store';
import { redirectToLink } from '../../../services/magicLinks';
import { setTestId } from '../../../utils/testIds';
import { themeColors } from '../../../utils/themeColors';
import { actionFor, type Badge, getBadgeItems, getBadgeStatusTextAndIcon } from './badges';
import { ContentCard } from './ContentCard';

export function BadgesCard({ readonly = false }: { readonly?: boolean }) {
  const t = useT();
  // The items are derived from the record in each render, so a changed status shows up without any
  // local state. Their types serve as keys and therefore have to be unique.
  const contractor = useAppSelector((state) => state.contractor);
  return (
    <ContentCard
      title={t('marketplaceProfile.profileScreen.badgesCard.title')}
      titleIcon={<Icon name="certificate-regular" size={22} color={themeColors.midGrey} />}
      mt="4"
    >
      <BCText>{t('marketplaceProfile.profileScreen.badgesCard.text')}</BCText>
      {getBadgeItems(contractor).map((badge) => (
        <BadgeItem key={badge.type} badge={badge} readonly={readonly} />
      ))}
    </ContentCard>
  );
}

/**
 * Shows one badge. With the status ok there is no button and the picture can't be pressed; with
 * readonly the button stays visible but is disabled.
 */
function BadgeItem({ badge, readonly }: { badge: Badge; readonly: boolean }) {
  const t = useT();
  // Prefixes the keys of this card. The badge's title is a complete key and goes to t directly.
  const text = (key: string) => t(`marketplaceProfile.profileScreen.badgesCard.${key}`);
  const formatDate = useFormatDate();
  const { type, title, link, status, expiresAt } = badge;
  // May be empty, in which case the line with the icon is left out.
  const line = getBadgeStatusTextAndIcon(badge);
  const open = () => redirectToLink(link);
  // The picture is hidden from screen readers as a control, because the button opens the same link
  // and has the link role. The picture's second argument is false only for the status required.
  return (
    <View style={styles.badge}>
      <BCText textStyle="headline1">{t(title)}</BCText>
      <TouchableOpacity accessible={false} disabled={status === 'ok' || readonly} style={styles.square} onPress={open}>
        <Picture source={badgePicture(type, status !== 'required')} style={styles.picture} />
      </TouchableOpacity>
      {status !== 'ok' && (
        <TouchableOpacity
          {...setTestId(`button-badge-${type.toLowerCase()}`)}
          accessibilityRole="link"
          disabled={readonly}
          style={styles.chip}
          onPress={open}
        >
          <BCText color="white" textStyle="caption2" textAlign="center">
            {text(actionFor(badge))}
          </BCText>
        </TouchableOpacity>
      )}
      {line && (
        <View style={styles.line}>
          <Icon name={line.icon} size={16} color={line.iconColor} />
          <BCText textStyle="body2">{text(line.text)}</BCText>
        </View>
      )}
      {expiresAt && (
        <>
          <BCText textStyle="caption" mt="1">
            {text('expirationDate')}
          </BCText>
          <BCText textStyle="body2">{formatDate(expiresAt, t('dateFormats.shortWithYear'))}</BCText>
        </>
      )}
    </View>
  );
}

/**
 * The chip's margin of -18 is half its minimum height of 36, so a chip with a short label is
 * centred on the edge of the square. Change both together, along with the radius that rounds its
 * ends.
 */
const styles = StyleSheet.create({
  badge: { alignItems: 'center', marginTop: 24 },
  square: { padding: 20, marginTop: 8, borderRadius: 8, backgroundColor: themeColors.lightGrey },
  picture: { width: 100, height: 100 },
  // Overlaps the lower edge of the square.
  chip: {
    width: 140,
    minHeight: 36,
    justifyContent: 'center',
    marginTop: -18,
    paddingHorizontal: 8,
    borderRadius: 18,
    backgroundColor: themeColors.main,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6, marginTop: 8 },
});
