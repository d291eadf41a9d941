/*
 * Explains the cleaner's present access level: the date of the next update, the chart, what the
 * level means and how to improve it. The level and the date come from the cleaner profile, instant
 * bids and the project count from the contractor. cleanerLevelInformation turns all of these but
 * the date into the two texts that ParsedText renders.
 */
import { BCText } from '@brcv/brindlecove-shared-react';
import { type GlyphName, Icon } from '@brcv/brindlecove-shared-react/Icon';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ParsedText } from '../../../components/ParsedText';
import { QuestionCircle } from '../../../components/QuestionCircle';
import { useT } from '../../../hooks/useT';
import { useAppSelector } from '../../../reducers/store';
import { cleanerLevelInformation } from '../../../utils/cleanerLevels';
import { themeColors } from '../../../utils/themeColors';
import { AccessLevelChart } from './AccessLevelChart';
import { ContentCard } from './ContentCard';

export function CurrentLevelCard() {
  const t = useT();
  // Adds the common prefix, so 'whatItMeans' is looked up as marketplaceProfile.whatItMeans.
  const text = (key: string) => t(`marketplaceProfile.${key}`);
  // Without nextUpdate, the title stands alone and the brackets are left out too.
  const { scoreLevel, nextUpdate } = useAppSelector((state) => state.cleanerProfile);
  const { canInstantBid, projectsCount } = useAppSelector((state) => state.contractor);
  const { whatItMeans, howCanImprove } = cleanerLevelInformation(t, scoreLevel, canInstantBid, projectsCount);
  // Relative to the prefix that text adds, so it can't be given to t directly. The question mark
  // that uses it appears only if the level is standard_access and instant bids are enabled; either
  // condition alone isn't enough.
  const instantBids = 'levels.standardAccessWithInstantBidsEnabled';
  return (
    <ContentCard withoutShadow bgColor={themeColors.lightGrey} mt="1" py="1" pb="2">
      <BCText textStyle="title4">
        {t('marketplaceProfile.profileScreen.currentLevelCard.title')}{' '}
        {nextUpdate && (
          <BCText textStyle="body2">{`(${t('marketplaceProfile.profileScreen.currentLevelCard.nextUpdate')} ${nextUpdate})`}</BCText>
        )}
      </BCText>
      <AccessLevelChart />
      <Heading icon="message-smile" title={text('whatItMeans')}>
        {scoreLevel === 'standard_access' && canInstantBid && (
          <QuestionCircle
            componentKey="access-level-QC-tooltip"
            modalTitle={text(`${instantBids}.modalTitle`)}
            modalText={text(`${instantBids}.tooltip`)}
          />
        )}
      </Heading>
      <ParsedText>{whatItMeans}</ParsedText>
      <Heading icon="chart-user" title={text('howCanImprove')} />
      <ParsedText>{howCanImprove}</ParsedText>
    </ContentCard>
  );
}

/**
 * Children share the row with the icon and the title, which puts the question mark beside the
 * heading. The constant may stand below CurrentLevelCard because it is read on rendering, after
 * the module has been evaluated.
 */
const Heading = ({ icon, title, children }: { icon: GlyphName; title: string; children?: ReactNode }) => (
  <View style={styles.heading}>
    <Icon name={icon} size={18} color={themeColors.secondary} />
    <BCText style={styles.bold}>{title}</BCText>
    {children}
  </View>
);

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', marginTop: 20 },
  bold: { marginLeft: 5, fontFamily: 'Lato-Bold' },
});
