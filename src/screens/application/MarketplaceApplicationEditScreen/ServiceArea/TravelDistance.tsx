import { BCText } from '@brcv/brindlecove-shared-react';
import { StyleSheet, View } from 'react-native';
import { Loader } from '../../../../components/Loader';
import { NumericStepper } from '../../../../components/NumericStepper';
import { SimplePickChoose } from '../../../../components/SimplePickChoose';
import { StaticMapImage } from '../../../../components/StaticMapImage';
import { zoomForCircle } from '../../../../components/StaticMapImage/mapImage';
import { useT } from '../../../../hooks/useT';
import { marketplaceApplicationServiceAreaTestIds as ids } from '../../../../utils/applicationTestIds';
import { travelLimits } from '../../../../utils/travelDistance';
import { type Distance, leastDistance, radiusOf } from './serviceArea';

type TravelDistanceProps = {
  coordinates?: { latitude: number | string; longitude: number | string };
  isLocating: boolean;
  distance: Distance;
  setDistance: (distance: Distance) => void;
};

const MAP_HEIGHT = 200;

export function TravelDistance({ coordinates, isLocating, distance, setDistance }: TravelDistanceProps) {
  const t = useT();
  const { unit, value } = distance;
  const radius = radiusOf(distance);
  const units = [
    { label: t('miles'), value: 'mi', testId: ids.MILES },
    { label: t('kilometers'), value: 'km', testId: ids.KILOMETERS },
  ] as const;
  return (
    <>
      <BCText textStyle="title3">{t('marketplaceApplicationSetup.serviceArea.titleMap')}</BCText>
      <View style={styles.row}>
        <View style={styles.unit}>
          <SimplePickChoose
            doNotRenderLabel
            shouldFormatValueLabel={false}
            titleModal={t('chooseOption')}
            options={units}
            value={units.find((option) => option.value === unit)}
            setChosen={(chosen) => setDistance(leastDistance(chosen.value))}
            testId={ids.DISTANCE_TYPE_SELECTION}
          />
        </View>
        <NumericStepper
          numbersOnly
          step={travelLimits[unit].step}
          hasMinMaxValue={travelLimits[unit]}
          value={value}
          onValueChange={(typed) => setDistance({ unit, value: typed })}
          // Don't apply the limits while the cleaner types: 40 starts with a 4, which is too low.
          onBlur={() => setDistance({ unit, value: radius })}
          testIDPostfix={ids.SERVICE_AREA_DISTANCE}
        />
      </View>
      <View style={styles.map}>
        {coordinates ? (
          <StaticMapImage
            pressDisabled
            withCircle
            height={MAP_HEIGHT}
            zoom={zoomForCircle(Number(coordinates.latitude), unit, radius, MAP_HEIGHT)}
            coordinates={coordinates}
            typeMeasure={unit}
            radius={radius}
          />
        ) : (
          isLocating && <Loader backgroundColor="transparent" />
        )}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  unit: { flexGrow: 1 },
  map: { height: MAP_HEIGHT },
});
