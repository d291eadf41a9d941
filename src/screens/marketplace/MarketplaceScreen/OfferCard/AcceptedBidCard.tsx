/*
 * Shows an offer whose bid was accepted, with the host at the top and the shared offer details
 * below. Whether the host is still connected to the account decides the top part: if not, a
 * placeholder replaces the picture, a notice replaces the name, and the "since" line is left out.
 * The price, the chat button and the details stay in both cases.
 */
import { BCAvatar, BCText } from '@brcv/brindlecove-shared-react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { ChatButton } from '../../../../components/ChatButton';
import { EmptyAvatarPlaceholder } from '../../../../components/EmptyAvatarPlaceholder';
import { OfferCardBody } from '../../../../components/OfferCardBody';
import { useFormatDate } from '../../../../hooks/useFormatDate';
import { useT } from '../../../../hooks/useT';
import { getPriceString } from '../../../../utils/bidding';
import { marketplaceScreenTestIds as ids } from '../../../../utils/marketplaceTestIds';
import { setTestId } from '../../../../utils/testIds';
import type { OfferCardProps } from '.';
import { CardFrame } from './CardFrame';
import { cardTestIds } from './cardTestIds';

export function AcceptedBidCard({ offer, testIdIndex, onOfferPress }: OfferCardProps) {
  const t = useT();
  const formatDate = useFormatDate();
  // Uses its own base, so these ids differ from those of the other cards. Just the parts get ids
  // here, and without an index they are undefined.
  const { part } = cardTestIds(testIdIndex, ids.ACCEPTED_OFFER);
  const { isStillConnectedToAccount, host_name: hostName, customer, acceptedAt, account_user_id } = offer;
  // The customer's own value wins and is shown as it comes. Otherwise the acceptance date is
  // formatted, so 2024-03-05 gives "March 2024". With neither, this is empty, and the Boolean
  // below keeps an empty string from being rendered outside a text element.
  const since = customer?.connectedSince ?? (acceptedAt && formatDate(acceptedAt, 'MMMM YYYY'));
  return (
    <CardFrame>
      {/* A link, because a button can't contain another one. */}
      <TouchableOpacity accessibilityRole="link" style={styles.card} onPress={onOfferPress}>
        <View style={styles.top}>
          {isStillConnectedToAccount ? (
            <BCAvatar size={70} tile name={hostName} source={{ uri: customer?.picture }} />
          ) : (
            <EmptyAvatarPlaceholder />
          )}
          <View style={styles.host}>
            <BCText {...setTestId(part(ids.HOST_NAME))} style={styles.name}>
              {isStillConnectedToAccount ? hostName : t('marketplaceFlow.customerNoLongerAvailable')}
            </BCText>
            <BCText {...setTestId(part(ids.BID_PRICE))} textStyle="headline1">
              {getPriceString(offer, t)}
            </BCText>
            {Boolean(isStillConnectedToAccount && since) && (
              <BCText textStyle="body2">{`${t('marketplaceFlow.details.since')} ${since}`}</BCText>
            )}
          </View>
          <ChatButton userId={account_user_id} />
        </View>
        <OfferCardBody offer={offer} />
      </TouchableOpacity>
    </CardFrame>
  );
}

const styles = StyleSheet.create({
  card: { gap: 4, padding: 8 },
  top: { flexDirection: 'row', marginBottom: 4 },
  host: { flex: 1, paddingLeft: 10 },
  name: { fontFamily: 'Muli-Regular' },
});
