import { BCAvatar, BCDivider, BCText } from '@brcv/brindlecove-shared-react';
import { StyleSheet, View } from 'react-native';
import { ChatButton } from '../../../components/ChatButton';
import { EmptyAvatarPlaceholder } from '../../../components/EmptyAvatarPlaceholder';
import { InfoText } from '../../../components/InfoText';
import { UnderlinedText } from '../../../components/ParsedText';
import { useFormatDate } from '../../../hooks/useFormatDate';
import { useT } from '../../../hooks/useT';
import type { SelectedMarketplaceRequest } from '../../../reducers/selectedMarketplaceRequest';
import { navigate } from '../../../utils/navigation';
import { themeColors } from '../../../utils/themeColors';

/** Shown for an accepted bid, whose host is now the cleaner's customer. */
export function CustomerHeader({ offer }: { offer: SelectedMarketplaceRequest }) {
  const t = useT();
  const formatDate = useFormatDate();
  const text = (key: string, values?: { date?: string | null; name?: string | null }) => t(`marketplaceFlow.details.${key}`, values);
  const { customer, hostName, isStillConnectedToAccount: isConnected, acceptedAt, customerUserId } = offer;
  if (offer.offerType !== 'accepted' || !customer) return null;
  const since = acceptedAt ? formatDate(acceptedAt, t('dateFormats.shortWithYear')) : customer.connectedSince;
  return (
    <View style={styles.header}>
      <View style={styles.row}>
        {isConnected ? <BCAvatar size={70} tile name={hostName} source={{ uri: customer.picture }} /> : <EmptyAvatarPlaceholder />}
        <View style={styles.name}>
          <BCText textStyle="title3">{isConnected ? hostName : t('marketplaceFlow.customerNoLongerAvailable')}</BCText>
          {isConnected && <BCText textStyle="body2">{text('customerSince', { date: since })}</BCText>}
        </View>
        <ChatButton smaller userId={customerUserId ?? undefined} />
      </View>
      {isConnected && (
        <InfoText
          mt="2"
          renderText={() => (
            <BCText textStyle="body2" color={themeColors.blueInfoText}>
              {`${text('isNowYourCustomer', { name: hostName })} `}
              <UnderlinedText role="link" textStyle="body2" color={themeColors.blueInfoText} onPress={goToMyCustomers}>
                {text('myCustomers')}
              </UnderlinedText>
            </BCText>
          )}
        />
      )}
      <BCDivider light mb="0" />
    </View>
  );
}

const goToMyCustomers = () => navigate({ stack: 'MoreOptionsStack', screen: 'MyCustomersScreen' });

const styles = StyleSheet.create({
  header: { paddingHorizontal: 16, paddingTop: 8, backgroundColor: themeColors.white },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  name: { flex: 1 },
});
