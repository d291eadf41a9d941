import { BCErrorMessage, BCMoney } from '@brcv/brindlecove-shared-react';
import { StyleSheet, View } from 'react-native';
import { RadioButtons } from '../../../components/RadioButtons';
import { useT } from '../../../hooks/useT';
import { ChargeTypes, chargeTypeText } from '../../../utils/bidding';
import { projectTypeNameOf } from '../../../utils/projectTypes';
import { setTestId } from '../../../utils/testIds';
import { capitalize } from '../../../utils/wording';
import { type PriceChangeParams, testIds } from './params';
import type { PriceChange } from './usePriceChange';

type NewPriceFieldsProps = PriceChangeParams & { request: PriceChange };

export function NewPriceFields({ property, projectTypeId, request }: NewPriceFieldsProps) {
  const t = useT();
  const { priceField, price, setPrice, chargeType, setChargeType, errorText, isSending } = request;
  return (
    <View>
      <View style={styles.row}>
        <View style={styles.half}>
          <BCMoney
            {...setTestId(testIds.INPUT_PRICE)}
            label={t('priceChange.newProjectTypePrice', { projectType: projectTypeNameOf(projectTypeId, t) })}
            labelTextStyle="headline1"
            unit={`${property.currency || '$'} `}
            forwardRef={priceField}
            editable={!isSending}
            price={price}
            setDisplayPrice={setPrice}
            error={errorText !== undefined}
          />
        </View>
        <View style={[styles.half, styles.chargeTypes]}>
          {[ChargeTypes.FLAT, ChargeTypes.HOURLY].map((type) => (
            <RadioButtons
              key={type}
              options={[{ label: capitalize(chargeTypeText(type, t)), value: chargeType === type, onPress: () => setChargeType(type) }]}
            />
          ))}
        </View>
      </View>
      <View {...setTestId(testIds.ERROR_LABEL_PRICE, false)}>
        <BCErrorMessage addPaddingOnTop show={errorText !== undefined} message={errorText} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 16 },
  half: { flex: 1 },
  chargeTypes: { gap: 8 },
});
