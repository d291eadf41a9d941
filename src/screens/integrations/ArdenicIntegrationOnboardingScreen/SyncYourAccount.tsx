import { BCCard, BCDivider, BCMoney, BCText } from '@brcv/brindlecove-shared-react';
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { StyleSheet, View } from 'react-native';
import { NumericStepper } from '../../../components/NumericStepper';
import { useT } from '../../../hooks/useT';
import { useAppSelector } from '../../../reducers/store';
import { currencySymbol } from '../../../utils/currencySymbol';
import { themeColors } from '../../../utils/themeColors';
import type { RateMessage } from './rateMessage';
import type { useRate } from './useRate';

/** Form for the hourly rate, which can also be calculated from a project's total. */
export function SyncYourAccount({ rate: given }: { rate: ReturnType<typeof useRate> }) {
  const t = useT();
  const getToken = (key: string) => t(`ardenic.integration.page3.${key}`);
  const contractorCurrency = useAppSelector((state) => state.contractor.contractorCurrency);
  const unit = `${currencySymbol(contractorCurrency || 'USD')} `;
  const { rate, total, people, hours, message, typeRate, typeTotal, changePeople, changeHours } = given;
  return (
    <BCCard>
      <BCCard.Content p="3" style={styles.card}>
        <BCText textStyle="title2">{getToken('title')}</BCText>
        <View style={styles.rate}>
          <BCText textStyle="title4">{getToken('inputRateTitle')}</BCText>
          <View style={[styles.row, styles.wrapped]}>
            <View style={styles.atLeast}>
              <BCMoney price={rate} setDisplayPrice={typeRate} unit={unit} accessibilityLabel={getToken('inputRateTitle')} />
            </View>
            <View style={styles.atLeast}>
              <ErrorInputHourPerPerson {...message} />
            </View>
          </View>
        </View>
        <View style={styles.calculator}>
          <BCText textStyle="title4">{getToken('titleCalculator')}</BCText>
          <Stepper label={getToken('titleFirstStepper')} value={people} onChange={changePeople} id="people" />
          <Stepper label={getToken('titleSecondStepper')} value={hours} onChange={changeHours} id="hours" />
          <BCDivider my="0" />
          <View style={styles.row}>
            <BCText textStyle="title4" style={styles.half}>
              {getToken('titleTotal')}
            </BCText>
            <View style={styles.half}>
              <BCMoney price={total} setDisplayPrice={typeTotal} unit={unit} accessibilityLabel={getToken('titleTotal')} />
            </View>
          </View>
        </View>
      </BCCard.Content>
    </BCCard>
  );
}

function ErrorInputHourPerPerson({ color, icon, text }: RateMessage) {
  const t = useT();
  return (
    <View style={styles.message} accessibilityLiveRegion="polite">
      {icon && <Icon name={icon} size={14} color={color} />}
      <BCText textStyle="body2" color={color} style={styles.messageText}>
        {t(`ardenic.integration.${text}`)}
      </BCText>
    </View>
  );
}

type StepperProps = { label: string; value: number | ''; onChange: (value: number | string) => void; id: string };

const Stepper = ({ label, value, onChange, id }: StepperProps) => (
  <View style={styles.row}>
    <BCText style={styles.label}>{label}</BCText>
    <NumericStepper
      numbersOnly
      value={value}
      onValueChange={onChange}
      hasMinMaxValue={{ isMinimal: true, min: 1, max: 9999 }}
      bgInput="white"
      testIDPostfix={id}
    />
  </View>
);

const styles = StyleSheet.create({
  card: { gap: 16 },
  rate: { gap: 8, padding: 12, borderWidth: 1, borderRadius: 4, borderColor: themeColors.ardenic.pink },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  half: { flex: 1 },
  // On a narrow screen, the message wraps below the rate.
  wrapped: { flexWrap: 'wrap' },
  atLeast: { flexGrow: 1, flexBasis: 130 },
  calculator: { gap: 12, padding: 12, borderRadius: 4, backgroundColor: themeColors.greyLightCards },
  label: { flex: 1 },
  message: { flexDirection: 'row', gap: 6 },
  messageText: { flex: 1 },
});
