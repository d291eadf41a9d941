/*
 * Renders an offer in two separate areas: the upper one opens the offer's page when pressed, and
 * the lower one holds the join button. The join button lies outside the touchable area, so
 * pressing it doesn't also open the page. The hooks supply the translated distance and the time
 * until the offer expires.
 */
import { BCDivider, BCText } from '@brcv/brindlecove-shared-react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { ArdenicPill } from '../../../components/ArdenicPill';
import { IconLine } from '../../../components/IconLine';
import { JoinArdenicButton } from '../../../components/JoinArdenicButton';
import { useFromNow } from '../../../hooks/useFromNow';
import { useT } from '../../../hooks/useT';
import type { ArdenicOffer } from '../../../services/ardenic';
import { getDistanceText } from '../../../utils/getDistanceText';
import { navigate } from '../../../utils/navigation';
import { themeColors } from '../../../utils/themeColors';

const { pink, purple } = themeColors.ardenic;
/**
 * Spread into the purple detail lines before their own icon and style. The expiry line sets its
 * own values because it is gray and uses a larger text style.
 */
const look = { iconSize: 15, iconColor: purple, textStyle: 'body2' };

/** Offer of the sibling marketplace for move-out cleanings. */
export function ArdenicCard({ offer }: { offer: ArdenicOffer }) {
  const t = useT();
  const fromNow = useFromNow();
  const { cityStateOnly, expires, distance, isDistanceInMiles, bedrooms, bathrooms, size } = offer;
  // A size of 1200 gives "1200 sq.ft". A size of 0 becomes undefined, which renders nothing,
  // whereas a bare 0 outside a text element would be an error in React Native.
  const sizeText = size ? `${size} sq.ft` : undefined;
  return (
    <View style={styles.card}>
      <TouchableOpacity accessibilityRole="button" style={styles.offer} onPress={() => openPage(offer)}>
        <BCText textStyle="title3">{cityStateOnly}</BCText>
        <IconLine icon="clock" iconSize={15} iconColor={themeColors.gray} textStyle="title4">
          {fromNow(expires)}
        </IconLine>
        <View style={styles.row}>
          <IconLine {...look} icon="location-dot" style={styles.distance}>
            {getDistanceText(t, distance, isDistanceInMiles)}
          </IconLine>
          <IconLine {...look} icon="bed" style={styles.rooms}>
            {bedrooms}
          </IconLine>
          <IconLine {...look} icon="bath" style={styles.rooms}>
            {bathrooms}
          </IconLine>
        </View>
        <View style={styles.row}>
          <View style={styles.distance}>
            <ArdenicPill />
          </View>
          {sizeText && (
            <IconLine {...look} icon="ruler-combined" style={styles.size}>
              {sizeText}
            </IconLine>
          )}
        </View>
      </TouchableOpacity>
      <BCDivider light m="0" />
      <View style={styles.button}>
        <JoinArdenicButton />
      </View>
    </View>
  );
}

const openPage = (offer: ArdenicOffer) => navigate({ stack: 'MarketplaceStack', screen: 'ArdenicPageInfoCard' }, { offer });

/**
 * The flex values keep the two rows in line: 3+1+1 above and 3+2 below. In a row 300 wide, the
 * distance and the pill both get 180, so the size starts under the bedrooms.
 */
const styles = StyleSheet.create({
  card: { borderWidth: 1, borderRadius: 5, borderColor: pink, backgroundColor: themeColors.white },
  offer: { gap: 4, padding: 8 },
  row: { flexDirection: 'row', alignItems: 'center' },
  distance: { flex: 3 },
  rooms: { flex: 1 },
  size: { flex: 2 },
  button: { padding: 8 },
});
