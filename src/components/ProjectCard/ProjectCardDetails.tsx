import { BCText } from '@brcv/brindlecove-shared-react';
import { type GlyphName, Icon } from '@brcv/brindlecove-shared-react/Icon';
import { Photo } from '@brcv/brindlecove-shared-react/Photo';
import { StyleSheet, View } from 'react-native';
import { useT } from '../../hooks/useT';
import type { CalendarEvent } from '../../services/projects';
import { PROJECT_STATUS } from '../../utils/projectStatus';
import { themeColors } from '../../utils/themeColors';
import { capitalize } from '../../utils/wording';
import { PulsatingItem } from '../PulsatingItem';
import { Badges } from './Badges';
import { endOf, hasStarted, startOf } from './times';

type ProjectCardDetailsProps = { event: CalendarEvent; usesMilitaryTime?: boolean };

// Lists render many of these, so keep the views few and flat for smooth scrolling.
export function ProjectCardDetails({ event, usesMilitaryTime }: ProjectCardDetailsProps) {
  const t = useT();
  const { propertyImageUrl, propertyAlias, priceLocalized, bedrooms, beds, bathrooms, size, size_unit, projectId, badges } = event;
  const [startLabel, endLabel] = hasStarted(event) ? ['started', 'ended'] : ['start', 'end'];
  const start = `${t(`${startLabel}SectionWithColonFollowedByDateWithWeekday`)} ${startOf(event, usesMilitaryTime)}`;
  const end = t(`${endLabel}SectionWithColonFollowedByDateWithWeekday`);
  const sizeUnit = t(size_unit === 'SQ_FT' ? 'propertySizeUnit.squareFeet' : 'propertySizeUnit.squareMeters');

  return (
    <>
      <View style={styles.property}>
        <Photo uri={propertyImageUrl} style={styles.picture} />
        <View style={styles.name}>
          <BCText textStyle="headline1">{propertyAlias}</BCText>
          <Fact icon="credit-card" text={priceLocalized} />
        </View>
      </View>
      {event.status === PROJECT_STATUS.inProgress ? (
        <>
          <BCText textStyle="body2">{start}</BCText>
          <View style={styles.running}>
            <BCText textStyle="body2">{end}</BCText>
            <PulsatingItem min={5} max={10} />
            <BCText textStyle="body2">{t('projectTags.inProgress')}</BCText>
          </View>
        </>
      ) : (
        <BCText textStyle="body2">{`${start}\n${end} ${capitalize(endOf(event, usesMilitaryTime))}`}</BCText>
      )}
      <View style={styles.facts}>
        <Fact icon="door-open" text={bedrooms} />
        {beds ? <Fact icon="bed" text={beds} /> : null}
        <Fact icon="bath" text={bathrooms} />
        {size ? <Fact icon="ruler-combined" text={`${size} ${sizeUnit}`} /> : null}
        <BCText textStyle="body2">#{projectId}</BCText>
      </View>
      {badges?.length ? <Badges badges={badges} /> : null}
    </>
  );
}

const Fact = ({ icon, text }: { icon: GlyphName; text?: string | number | null }) =>
  text || text === 0 ? (
    <View style={styles.fact}>
      <Icon name={icon} size={14} color={themeColors.gray} />
      <BCText textStyle="body2">{text}</BCText>
    </View>
  ) : null;

const styles = StyleSheet.create({
  picture: { width: 50, height: 50, borderRadius: 6, backgroundColor: themeColors.grey },
  property: { flexDirection: 'row', alignItems: 'center', gap: 10, marginBottom: 8 },
  name: { flex: 1 },
  running: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  facts: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', columnGap: 8, marginTop: 8 },
  fact: { flexDirection: 'row', alignItems: 'center', gap: 5 },
});
