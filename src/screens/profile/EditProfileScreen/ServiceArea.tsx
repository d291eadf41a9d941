import { BCCheckbox, BCErrorMessage, BCText } from '@brcv/brindlecove-shared-react';
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { type Control, type UseFormSetFocus, useController, useWatch } from 'react-hook-form';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { FormTextInput } from '../../../components/FormTextInput';
import { NumericStepper } from '../../../components/NumericStepper';
import { Selector } from '../../../components/Selector';
import { StaticMapImage } from '../../../components/StaticMapImage';
import { zoomForCircle } from '../../../components/StaticMapImage/mapImage';
import { useT } from '../../../hooks/useT';
import { editProfileTestIds as ids } from '../../../utils/editProfileTestIds';
import { setTestId } from '../../../utils/testIds';
import { themeColors } from '../../../utils/themeColors';
import { type DistanceUnit, travelLimits } from '../../../utils/travelDistance';
import { nextFieldProps } from './nextFieldProps';
import type { AreaValues, EditorValues } from './values';

type AreaProps = { control: Control<EditorValues>; index: number; unit: DistanceUnit };
type SetFocus = UseFormSetFocus<EditorValues>;
type ServiceAreaProps = AreaProps & { setFocus: SetFocus; isMarketplaceCleaner: boolean; search: () => void; remove?: () => void };

/** Place where the cleaner works. For cleaners outside the marketplace, it is just their address. */
export function ServiceArea({ control, setFocus, index, unit, isMarketplaceCleaner, search, remove }: ServiceAreaProps) {
  const t = useT();
  const manual = useController({ control, name: `serviceAreas.${index}.cantFindAddress` }).field;
  return (
    <View style={[styles.area, isMarketplaceCleaner && styles.belowText]}>
      {(isMarketplaceCleaner || remove) && (
        <View style={styles.header}>
          <BCText textStyle="headline1">{isMarketplaceCleaner && t('locationNumberVariable', { number: index + 1 })}</BCText>
          {remove && (
            <TouchableOpacity accessibilityRole="button" aria-label={t('delete')} hitSlop={12} onPress={remove}>
              <Icon name="trash-can" size={18} color={themeColors.midGrey} />
            </TouchableOpacity>
          )}
        </View>
      )}
      <BCText>{t('addressWithAsterisk')}</BCText>
      {!manual.value && <FoundAddress control={control} index={index} search={search} />}
      <BCCheckbox
        small
        py="2"
        hitSlop={0}
        value={manual.value}
        testId={ids.CANT_FIND_MY_ADDRESS_CHECKBOX}
        onPress={() => manual.onChange(!manual.value)}
      >
        <BCText textStyle="body2">{t('addressFields.cantFindMyAddress')}</BCText>
      </BCCheckbox>
      {manual.value && <TypedAddress control={control} setFocus={setFocus} index={index} />}
      {isMarketplaceCleaner && <Distance control={control} index={index} unit={unit} />}
    </View>
  );
}

function FoundAddress({ control, index, search }: Omit<AreaProps, 'unit'> & { search: () => void }) {
  const t = useT();
  const { field, fieldState } = useController({ control, name: `serviceAreas.${index}.streetAddress` });
  return (
    <Selector
      hideArrow
      text={field.value}
      error={fieldState.error}
      errorMessage={fieldState.error?.message && t(fieldState.error.message)}
      onPress={search}
      testId={`${ids.ADDRESS_INPUT}-${index}`}
    />
  );
}

const typedFields = [
  { name: 'manualAddressStreet', label: 'street', next: 'manualAddressCity', testId: ids.MANUAL_ADDRESS_STREET_INPUT },
  { name: 'manualAddressCity', label: 'city', next: 'manualAddressState', testId: ids.MANUAL_ADDRESS_CITY_INPUT },
  { name: 'manualAddressState', label: 'state', next: 'manualAddressCountry', testId: ids.MANUAL_ADDRESS_STATE_INPUT },
  { name: 'manualAddressCountry', label: 'country', next: 'manualAddressZipCode', testId: ids.MANUAL_ADDRESS_COUNTRY_INPUT },
  { name: 'manualAddressZipCode', label: 'zipCode', next: undefined, testId: ids.MANUAL_ADDRESS_ZIP_INPUT },
] as const;

function TypedAddress({ control, setFocus, index }: Omit<AreaProps, 'unit'> & { setFocus: SetFocus }) {
  const t = useT();
  return typedFields.map(({ name, label, next, testId }) => (
    <FormTextInput
      key={name}
      control={control}
      name={`serviceAreas.${index}.${name}`}
      label={`${t(`addressFields.${label}`)}*`}
      {...(next ? nextFieldProps(() => setFocus(`serviceAreas.${index}.${next}`)) : { returnKeyType: 'done' })}
      {...setTestId(testId)}
    />
  ));
}

const MAP_HEIGHT = 160;

/** Distance that the cleaner travels from this address, also shown on a map. */
function Distance({ control, index, unit }: AreaProps) {
  const t = useT();
  const { field, fieldState } = useController({ control, name: `serviceAreas.${index}.willingToTravel` });
  // A service area that has just been removed has no values.
  const { latitude, longitude, cantFindAddress }: Partial<AreaValues> = useWatch({ control, name: `serviceAreas.${index}` }) ?? {};
  const radius = Number(field.value) || travelLimits[unit].min;
  const isOnMap = Boolean(latitude && longitude) && !cantFindAddress;
  return (
    <>
      <BCText textStyle="headline1">{t('marketplaceApplicationSetup.serviceArea.titleMap')}</BCText>
      <View style={styles.distance}>
        <NumericStepper
          numbersOnly
          step={travelLimits[unit].step}
          hasMinMaxValue={travelLimits[unit]}
          highlightError={fieldState.invalid}
          forwardRef={field.ref}
          value={field.value}
          onValueChange={(value) => field.onChange(value === '' ? '' : Number(value))}
          testIDPostfix={`service-area-${index}`}
        />
        <BCText>{t(unit === 'mi' ? 'miles' : 'kilometers')}</BCText>
      </View>
      <BCErrorMessage show={fieldState.invalid} message={t('fieldIsRequired')} />
      {isOnMap && (
        <StaticMapImage
          pressDisabled
          withCircle
          height={MAP_HEIGHT}
          coordinates={{ latitude, longitude }}
          typeMeasure={unit}
          radius={radius}
          zoom={Math.max(0, zoomForCircle(Number(latitude), unit, radius, MAP_HEIGHT))}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  area: { gap: 8 },
  belowText: { marginTop: 16 },
  header: { flexDirection: 'row', justifyContent: 'space-between' },
  distance: { flexDirection: 'row', alignItems: 'center', gap: 12 },
});
