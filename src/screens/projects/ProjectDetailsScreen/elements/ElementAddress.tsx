/*
 * Shows the address of the property, with a map button beside it when the coordinates are known.
 */
import { StyleSheet, View } from 'react-native';
import { OpenMapButton } from '../../../../components/OpenMapButton';
import type { ProjectState } from '../../../../reducers/project';
import { setTestId } from '../../../../utils/testIds';
import { BoxElementList, ElementIcon, Line } from './frame';

export type ElementAddressProps = Pick<ProjectState, 'propertyAddress' | 'latitude' | 'longitude'> & { isFirstElement?: boolean };

/**
 * Both coordinates are needed for the button. The condition ends in an explicit null because
 * `latitude && longitude` alone could yield the number 0, and React Native does not accept a bare
 * number inside a `View`.
 */
export const ElementAddress = ({ propertyAddress, latitude, longitude, isFirstElement }: ElementAddressProps) => (
  <BoxElementList isFirstElement={isFirstElement}>
    <View style={styles.row}>
      <Line icon={<ElementIcon name="location-dot" size={18} />} text={propertyAddress} />
      {latitude && longitude ? (
        <View {...setTestId('project-detais-map-button-container', false)} style={styles.mapButton}>
          <OpenMapButton latitude={latitude} longitude={longitude} />
        </View>
      ) : null}
    </View>
  </BoxElementList>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  mapButton: { paddingLeft: 36 },
});
