import { BCActionInput, BCDivider, BCText } from '@brcv/brindlecove-shared-react';
import { type GlyphName, Icon } from '@brcv/brindlecove-shared-react/Icon';
import { StyleSheet, View } from 'react-native';
import { IconLine } from '../../../components/IconLine';
import { useT } from '../../../hooks/useT';
import type { SelectedMarketplaceRequest } from '../../../reducers/selectedMarketplaceRequest';
import { marketplaceOfferDetailsScreenTestIds as ids } from '../../../utils/marketplaceTestIds';
import { navigate } from '../../../utils/navigation';
import { setTestId } from '../../../utils/testIds';
import { themeColors } from '../../../utils/themeColors';

export function OfferFacts({ offer }: { offer: SelectedMarketplaceRequest }) {
  const t = useT();
  const text = (key: string) => t(`marketplaceFlow.details.${key}`);
  const { offerType, bedrooms, beds, bathrooms, checklist, notesFromCustomer } = offer;
  const isOver = offerType === 'lost' || offerType === 'expired';
  const rooms = (key: string, count: number | null | undefined) => ({ label: t(key, { count }), value: count });
  return (
    <>
      <Fact icon="location-dot" label={text('location')} value={offer.address} />
      {isOver && (
        <>
          <Fact icon="calendar-days" value={t('marketplaceFlow.projectsPerMonth', { count: offer.projectsPerMonth ?? 0 })} />
          <Fact icon="door-open" {...rooms('pluralizedBedroomWithColon', bedrooms)} />
          {beds ? <Fact icon="bed" {...rooms('pluralizedBedsWithColon', beds)} /> : null}
          <Fact icon="bath" {...rooms('pluralizedBathroomWithColon', bathrooms)} />
        </>
      )}
      {offer.sizeFormatted && (
        <Fact icon="ruler-combined" label={t('withColon', { label: text('unitSize') })} value={offer.sizeFormatted} />
      )}
      <Fact icon="clock" label={text('estimatedProjectTime')} value={durationOf(offer.estimatedProjectTime ?? 0)} />
      <Fact icon="washing-machine" label={text('laundry')} value={text(offer.isLaundryRequired ? 'required' : 'notRequired')} />
      <Fact icon="spray-can" label={text('supplies')} value={text(offer.areSuppliesProvided ? 'provided' : 'notProvided')} />
      <BCDivider light />
      <BCActionInput
        {...setTestId(ids.CHECKLIST)}
        startIcon={<Icon name="list-check" size={18} color={themeColors.main} />}
        icon={Boolean(checklist)}
        disabled={!checklist}
        hitSlop={6}
        onPress={() => navigate('ChecklistPreviewScreen', { requestId: offer.id })}
      >
        <BCText style={styles.checklist}>
          {t(`projectDetailsScreen.${checklist ? 'checklist' : 'noChecklist'}`)}
          {checklist && (
            <>
              {' '}
              <BCText textStyle="headline1" color="main">
                {checklist.title}
              </BCText>
            </>
          )}
        </BCText>
      </BCActionInput>
      {notesFromCustomer ? (
        <>
          <Fact icon="newspaper" label={text('notesFromCustomer')} />
          <BCText mt="1">{notesFromCustomer}</BCText>
        </>
      ) : null}
    </>
  );
}

/** Not rendered if the value is `null`, i.e. unknown. */
const Fact = ({ icon, label, value }: { icon: GlyphName; label?: string; value?: string | number | null }) =>
  value === null ? null : (
    <View>
      <BCDivider light />
      <IconLine icon={icon}>
        {label}
        {label && value !== undefined && ' '}
        {value !== undefined && <BCText textStyle="headline1">{value}</BCText>}
      </IconLine>
    </View>
  );

/** Returns e.g. "45m" or "1.5h". */
const durationOf = (minutes: number) => (minutes < 60 ? `${minutes}m` : `${Number((minutes / 60).toFixed(2))}h`);

const styles = StyleSheet.create({ checklist: { flex: 1, paddingVertical: 2, paddingLeft: 10 } });
