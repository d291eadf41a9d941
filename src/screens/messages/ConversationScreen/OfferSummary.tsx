import { BCButton, BCText } from '@brcv/brindlecove-shared-react';
import { type GlyphName, Icon } from '@brcv/brindlecove-shared-react/Icon';
import { StyleSheet, View } from 'react-native';
import { useT } from '../../../hooks/useT';
import { HEADER_TEXT_SCALE } from '../../../navigation/renderTitle';
import type { ChatOffer } from '../../../utils/chatChannel';
import { navigate } from '../../../utils/navigation';
import { setTestId } from '../../../utils/testIds';
import { themeColors } from '../../../utils/themeColors';
import { conversationScreenTestIds } from './testIds';

export function OfferSummary({ offer }: { offer: ChatOffer }) {
  const t = useT();
  const goToBidDetailsScreen = () => navigate('MarketplaceOfferDetailsScreen', { requestId: offer.id, load: true });
  return (
    <View style={styles.box}>
      <View style={styles.row}>
        <Fact icon="location-dot" text={offer.zip_code} />
        <Fact icon="bed" text={offer.bedrooms} />
        <Fact icon="bath" text={offer.bathrooms} />
      </View>
      <Fact icon="house" text={`${t('newChat.conversationScreen.bid.projectsPerMonth')} ${offer.est_projects_per_month ?? ''}`} />
      <BCButton {...setTestId(conversationScreenTestIds.OFFER_DETAILS)} fullwidth thin onPress={goToBidDetailsScreen}>
        {t('newChat.conversationScreen.bid.offerDetails')}
      </BCButton>
    </View>
  );
}

const Fact = ({ icon, text }: { icon: GlyphName; text?: string | number | null }) => (
  <View style={styles.fact}>
    <Icon name={icon} size={14} color={themeColors.main} />
    <BCText textStyle="body2" maxFontSizeMultiplier={HEADER_TEXT_SCALE}>
      {text}
    </BCText>
  </View>
);

const styles = StyleSheet.create({
  box: { gap: 8, paddingHorizontal: 16, paddingBottom: 12 },
  row: { flexDirection: 'row', gap: 20 },
  fact: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
