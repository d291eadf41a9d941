import { BCDivider, BCText } from '@brcv/brindlecove-shared-react';
import { StyleSheet, View } from 'react-native';
import { InfoText } from '../../../../components/InfoText';
import { useT } from '../../../../hooks/useT';
import type { Customer, CustomerProperty } from '../../../../services/customers';
import { PROJECT_TYPE_ID, PROJECT_TYPES } from '../../../../utils/projectTypes';
import { themeColors } from '../../../../utils/themeColors';
import { PropertyFacts } from './PropertyFacts';
import { ProjectTypeElement, ProjectTypeList } from './projectTypes';
import { useCancelPriceRequest } from './useCancelPriceRequest';

type PropertyCardProps = { customer: Customer; property: CustomerProperty; index: number; reload: () => void };

export function PropertyCard({ customer, property, index, reload }: PropertyCardProps) {
  const t = useT();
  const { stateTaxPercentage, state } = property;
  const cancelRequest = useCancelPriceRequest(property, reload);
  const element = { customer, property, propertyIndex: index, triggerPriceRequestCancelConfirmation: cancelRequest };
  const cleaning = { id: PROJECT_TYPE_ID.cleaning, key: PROJECT_TYPES.cleaning, translated_key: t('projectTypes.cleaning') };

  return (
    <View style={[styles.cardPart, index === customer.properties.length - 1 && styles.lastPart]}>
      <View style={styles.card}>
        <BCText textStyle="headline1">{property.alias}</BCText>
        <PropertyFacts property={property} />
        {Boolean(stateTaxPercentage) && (
          <InfoText text={t('myCustomersScreen.infoTextTax', { stateAbbr: state, taxPercentage: stateTaxPercentage })} />
        )}
        <BCText textStyle="headline1">{t('role')}</BCText>
        {Boolean(property.cleaner_has_cleaning_role) && (
          <>
            <ProjectTypeElement {...element} projectType={cleaning} noDivider />
            <BCDivider light my="0" />
          </>
        )}
        <ProjectTypeList {...element} projectTypes={property.project_types} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // Each property is a row of the list. Together with the customer above, they look like one card.
  cardPart: { marginHorizontal: 12, paddingHorizontal: 12, paddingBottom: 12, backgroundColor: themeColors.white },
  lastPart: { borderBottomLeftRadius: 4, borderBottomRightRadius: 4 },
  card: { gap: 8, padding: 12, borderWidth: 1, borderRadius: 4, borderColor: themeColors.grey, backgroundColor: themeColors.white },
});
