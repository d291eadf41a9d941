import { StyleSheet, View } from 'react-native';
import type { OfferAnswer } from '../../services/marketplace';
import { getDistanceText } from '../../utils/getDistanceText';
import type { Translate } from '../../utils/translation';
import { BathIcon, BedIcon, BedroomIcon, CalendarIcon, MarkerIcon, SizeIcon } from './icons';
import { Line } from './Line';

export type PropertyFacts = Partial<
  Pick<OfferAnswer, 'distance' | 'isDistanceInMiles' | 'bedrooms' | 'beds' | 'bathrooms' | 'sizeFormatted'> & {
    projectsPerMonth: number | string | null;
  }
>;

type OfferInformationProps = { t: Translate; offer: PropertyFacts; isOnHomeScreen?: boolean };

export function OfferInformation({ t, offer, isOnHomeScreen = false }: OfferInformationProps) {
  const { distance, isDistanceInMiles, bedrooms, beds, bathrooms, projectsPerMonth, sizeFormatted } = offer;
  const size = isOnHomeScreen ? 14 : 18;
  const textStyle = getTextStyle(isOnHomeScreen);
  return (
    <>
      <View style={styles.row}>
        <View style={styles.left}>
          {distance !== null && distance !== undefined && (
            <Line icon={<MarkerIcon size={size} />} text={getDistanceText(t, distance, isDistanceInMiles)} textStyle={textStyle} />
          )}
        </View>
        <View style={styles.rooms}>
          <Line isOnSameLine icon={<BedroomIcon size={size} />} text={bedrooms} textStyle={textStyle} />
          {beds ? <Line isOnSameLine icon={<BedIcon size={size} />} text={beds} textStyle={textStyle} /> : null}
          <Line isOnSameLine icon={<BathIcon size={size} />} text={bathrooms} textStyle={textStyle} />
        </View>
      </View>
      <View style={styles.row}>
        <View style={styles.left}>
          <Line
            icon={<CalendarIcon size={size} />}
            text={t('marketplaceFlow.projectsPerMonth', { count: Number(projectsPerMonth) || 0 })}
            textStyle={textStyle}
          />
        </View>
        <View style={styles.size}>
          {sizeFormatted ? <Line icon={<SizeIcon size={size} />} text={sizeFormatted} textStyle={textStyle} /> : null}
        </View>
      </View>
    </>
  );
}

const getTextStyle = (isOnHomeScreen: boolean) => (isOnHomeScreen ? 'body2' : 'body1');

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', columnGap: 4 },
  left: { flex: 1 },
  // On a narrow phone, or with many beds, this column takes space from the other one.
  rooms: { flexDirection: 'row', columnGap: 7, minWidth: '38%' },
  size: { width: '38%' },
});
