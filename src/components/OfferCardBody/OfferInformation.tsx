import type { ReactNode } from 'react';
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

/** The facts of the property that an offer is for. */
export function OfferInformation({ t, offer, isOnHomeScreen = false }: OfferInformationProps) {
  const { distance, isDistanceInMiles, bedrooms, beds, bathrooms, projectsPerMonth, sizeFormatted } = offer;
  const size = isOnHomeScreen ? 14 : 18;
  const textStyle = getTextStyle(isOnHomeScreen);
  return (
    <>
      <Row
        left={
          distance !== null && distance !== undefined ? (
            <Line icon={<MarkerIcon size={size} />} text={getDistanceText(t, distance, isDistanceInMiles)} textStyle={textStyle} />
          ) : null
        }
        right={
          <>
            <Line isOnSameLine icon={<BedroomIcon size={size} />} text={bedrooms} textStyle={textStyle} />
            {beds ? <Line isOnSameLine icon={<BedIcon size={size} />} text={beds} textStyle={textStyle} /> : null}
            <Line isOnSameLine icon={<BathIcon size={size} />} text={bathrooms} textStyle={textStyle} />
          </>
        }
      />
      <Row
        left={
          <Line
            icon={<CalendarIcon size={size} />}
            text={t('marketplaceFlow.projectsPerMonth', { count: Number(projectsPerMonth) || 0 })}
            textStyle={textStyle}
          />
        }
        right={sizeFormatted ? <Line icon={<SizeIcon size={size} />} text={sizeFormatted} textStyle={textStyle} /> : null}
      />
    </>
  );
}

const Row = ({ left, right }: { left: ReactNode; right: ReactNode }) => (
  <View style={styles.row}>
    <View style={styles.left}>{left}</View>
    <View style={styles.right}>{right}</View>
  </View>
);

const getTextStyle = (isOnHomeScreen: boolean) => (isOnHomeScreen ? 'body2' : 'body1');

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start' },
  left: { flex: 3 },
  right: { flex: 2, flexDirection: 'row' },
});
