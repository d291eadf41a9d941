/*
 * Picks one of three tips by its key and renders it, with a divider above it on request. The tips
 * take no props: they read their own translations, and two of them end in a button that leads to a
 * web page or to the invitation screen.
 */
import { BCButton, BCDivider, BCText } from '@brcv/brindlecove-shared-react';
import { StyleSheet, View } from 'react-native';
import { Badges } from '../../../components/Badges';
import { Picture } from '../../../components/Picture';
import { useT } from '../../../hooks/useT';
import { bidFaster } from '../../../images/marketplaceOffers/tips';
import { useAppSelector } from '../../../reducers/store';
import { redirectToLink } from '../../../services/magicLinks';
import { logError } from '../../../utils/logError';
import { navigate } from '../../../utils/navigation';
import { badgesPage } from '../../../utils/webPages';

/**
 * The components are function declarations further down, which are hoisted. As const arrow
 * functions they would not be initialized yet when this table is built.
 */
const tips = { BID_FASTER: BidFaster, BADGES: GetBadges, COMPLETED_PROJECTS: InviteCustomers };

export function BiddingTips({ type = 'BADGES', withDivider = false }: { type?: keyof typeof tips; withDivider?: boolean }) {
  const isBanned = useAppSelector((state) => state.contractor.isBannedFromMarketplace);
  const Tip = tips[type];
  // Returns before the divider too, so a banned cleaner doesn't see a stray line. The other two
  // tips are still shown to banned cleaners. The selector stays above this return because hooks
  // must run in the same order on each render.
  if (type === 'BADGES' && isBanned) return null;
  return (
    <>
      {withDivider && <BCDivider light my="3" />}
      <Tip />
    </>
  );
}

function BidFaster() {
  const t = useT();
  return (
    <View style={styles.row}>
      <Picture source={bidFaster} style={styles.clock} />
      <View style={styles.text}>
        <BCText textStyle="headline1">{t('marketplaceFlow.bidding.lostBidTips.bidFaster')}</BCText>
        <BCText>{t('marketplaceFlow.bidding.lostBidTips.makeSurePush')}</BCText>
      </View>
    </View>
  );
}

function GetBadges() {
  const t = useT();
  const text = (key: string) => t(`marketplaceFlow.bidding.tips.badges.${key}`);
  return (
    <>
      <BCText textStyle="headline1">{text('title')}</BCText>
      <BCText my="2">{text('description')}</BCText>
      <Badges contractor={{}} renderAll />
      <BCButton thin mt="2" onPress={() => redirectToLink(badgesPage).catch(logError)}>
        {text('getYourBadges')}
      </BCButton>
    </>
  );
}

function InviteCustomers() {
  const t = useT();
  // Trimmed because the markup below adds the spaces between the bold and plain parts itself;
  // spaces in a translation would otherwise double them.
  const text = (key: string) => t(`marketplaceFlow.bidding.tips.completedProjects.${key}`).trim();
  return (
    <>
      <BCText textStyle="headline1">{text('title')}</BCText>
      <BCText my="2">
        <BCText textStyle="headline1">{text('text1')}</BCText>
        {` ${text('text2')} `}
        <BCText textStyle="headline1">{text('text3')}</BCText>
        {` ${text('text4')}`}
      </BCText>
      <BCButton thin onPress={() => navigate({ stack: 'MoreOptionsStack', screen: 'InviteScreen' })}>
        {text('inviteYourCustomers')}
      </BCButton>
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  clock: { width: 50, height: 50 },
  text: { flex: 1 },
});
