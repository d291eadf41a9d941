import { BCText } from '@brcv/brindlecove-shared-react';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Badges } from '../../../../components/Badges';
import { useT } from '../../../../hooks/useT';
import { redirectToLink } from '../../../../services/magicLinks';
import type { BidInformation } from '../../../../services/marketplace';
import { chargeTypeText } from '../../../../utils/bidding';
import { logError } from '../../../../utils/logError';
import { formatMoney } from '../../../../utils/money';
import { badgesPage } from '../../../../utils/webPages';
import { capitalize } from '../../../../utils/wording';
import { getBidTimeString } from './getBidTimeString';

type BidStatsProps = { stats: BidInformation; currency?: string | null; isWinningBid?: boolean };

export function BidStats({ stats, currency, isWinningBid = false }: BidStatsProps) {
  const t = useT();
  const badges = (stats.badges ?? []).filter((badge) => badge !== 'COVID_19');
  const price = `${currency || '$'}${formatMoney(stats.bidValue)}`;
  return (
    <>
      <View style={styles.row}>
        <Cell label={capitalize(chargeTypeText(stats.chargeType, t))}>
          <Figure>{price}</Figure>
        </Cell>
        <Cell label={t('marketplaceFlow.details.projectsCompleted')}>
          <Figure>{stats.projectsCompleted}</Figure>
        </Cell>
      </View>
      <View style={styles.row}>
        <Cell label={t('badges')}>
          {badges.length > 0 ? (
            <Badges contractor={{ badges }} displayOnly smaller />
          ) : isWinningBid ? (
            <BCText textAlign="center" color="main">
              {t('marketplaceFlow.details.noBadges')}
            </BCText>
          ) : (
            <BCText textAlign="center" color="main" role="link" onPress={() => redirectToLink(badgesPage).catch(logError)}>
              {t('marketplaceFlow.details.youDontHaveAnyBadges')}
            </BCText>
          )}
        </Cell>
        <Cell label={t('marketplaceFlow.details.timeToBid')}>
          <Figure>{stats.timeToBidInMinutes ? getBidTimeString(stats.timeToBidInMinutes, t) : '-'}</Figure>
        </Cell>
      </View>
    </>
  );
}

const Figure = ({ children }: { children: ReactNode }) => (
  <BCText textStyle="title0" textAlign="center" numberOfLines={1} adjustsFontSizeToFit>
    {children}
  </BCText>
);

const Cell = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={styles.cell}>
    <View style={styles.figure}>{children}</View>
    <BCText textStyle="body2" textAlign="center">
      {label}
    </BCText>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginTop: 16 },
  cell: { flex: 1, paddingHorizontal: 4 },
  figure: { minHeight: 40, justifyContent: 'center' },
});
