import { BCButton, BCText } from '@brcv/brindlecove-shared-react';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Badges } from '../../../../components/Badges';
import { Picture } from '../../../../components/Picture';
import { useT } from '../../../../hooks/useT';
import { bidFaster, comparePrices, inviteCustomers } from '../../../../images/marketplaceOffers/tips';
import { redirectToLink } from '../../../../services/magicLinks';
import { logError } from '../../../../utils/logError';
import { navigate } from '../../../../utils/navigation';
import { themeColors } from '../../../../utils/themeColors';
import { badgesPage } from '../../../../utils/webPages';

export function LostBidTips() {
  const t = useT();
  const text = (key: string) => t(`marketplaceFlow.bidding.lostBidTips.${key}`);
  return (
    <View style={styles.box}>
      <BCText textStyle="title3">{text('title')}</BCText>
      <Picture source={bidFaster} />
      <BCText textAlign="center">
        <Bold>{text('bidFaster')}</Bold> {text('makeSurePush')}
      </BCText>
      <Picture source={inviteCustomers} />
      <BCText textAlign="center">
        <Bold>{text('increaseProjectsCompleted')}</Bold> {text('byWorking')} <Bold>{text('noFeesCharged')}</Bold>
      </BCText>
      <BCButton thin fullwidth onPress={goToInviteScreen}>
        {text('inviteCustomers')}
      </BCButton>
      <View style={styles.badges}>
        <Badges contractor={{}} renderAll displayOnly lightBackground medium />
      </View>
      <BCText textAlign="center">
        <Bold>{`${text('getBadges')}. `}</Bold>
        {text('customersPrefer')}
      </BCText>
      <BCButton thin fullwidth onPress={openBadgesScreenOnBrowser}>
        {text('getBadges')}
      </BCButton>
      <Picture source={comparePrices} />
      <BCText textAlign="center">
        <Bold>{text('adjustYourPrice')}</Bold> {text('compare')}
      </BCText>
    </View>
  );
}

const Bold = ({ children }: { children: ReactNode }) => <BCText textStyle="headline1">{children}</BCText>;

const goToInviteScreen = () => navigate({ stack: 'MoreOptionsStack', screen: 'InviteScreen' });
const openBadgesScreenOnBrowser = () => redirectToLink(badgesPage).catch(logError);

const styles = StyleSheet.create({
  box: { alignItems: 'center', gap: 12, marginTop: 24, padding: 16, borderRadius: 4, backgroundColor: themeColors.greyLightCards },
  badges: { width: '80%' },
});
