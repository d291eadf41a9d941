import { BCText } from '@brcv/brindlecove-shared-react';
import { StyleSheet, View } from 'react-native';
import { IconLine } from '../../../components/IconLine';
import { useT } from '../../../hooks/useT';
import type { SelectedMarketplaceRequest } from '../../../reducers/selectedMarketplaceRequest';
import { getDistanceText } from '../../../utils/getDistanceText';

export function OfferInformation({ offer }: { offer: SelectedMarketplaceRequest }) {
  const t = useT();
  const { distance, isDistanceInMiles, projectsPerMonth, bedrooms, beds, bathrooms, sizeFormatted } = offer;
  const rooms = (key: string, count: number | null) => count !== null && `${count} ${t(key, { count })}`;
  return (
    <View style={styles.cells}>
      {distance !== null && distance !== undefined && (
        <IconLine icon="location-dot" textStyle="headline1" style={styles.cell}>
          {getDistanceText(t, distance, isDistanceInMiles ?? false)}
        </IconLine>
      )}
      <IconLine icon="calendar-days" textStyle="headline1" style={styles.cell}>
        {t('marketplaceFlow.projectsPerMonth', { count: projectsPerMonth ?? 0 })}
        <BCText style={styles.estimate}>{` (${t('estimatedAbreviation')})`}</BCText>
      </IconLine>
      <IconLine icon="door-open" iconSize={16} textStyle="headline1" style={styles.cell}>
        {rooms('pluralizedBedroom', bedrooms)}
      </IconLine>
      {beds ? (
        <IconLine icon="bed" iconSize={16} textStyle="headline1" style={styles.cell}>
          {rooms('pluralizedBeds', beds)}
        </IconLine>
      ) : null}
      <IconLine icon="bath" textStyle="headline1" style={styles.cell}>
        {rooms('pluralizedBathrooms', bathrooms)}
      </IconLine>
      {sizeFormatted && (
        <IconLine icon="ruler-combined" textStyle="headline1" style={styles.cell}>
          {sizeFormatted}
        </IconLine>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  cells: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 8 },
  cell: { width: '50%' },
  estimate: { fontSize: 12 },
});
