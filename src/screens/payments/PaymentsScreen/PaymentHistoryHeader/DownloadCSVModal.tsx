import { BCDivider, BCErrorMessage, BCLink, BCText } from '@brcv/brindlecove-shared-react';
import { type Control, useController, useWatch } from 'react-hook-form';
import { ScrollView, StyleSheet, View } from 'react-native';
import { CheckBox } from '../../../../components/CheckBox';
import { BottomHalfModal, useSheetInset } from '../../../../components/modals/BottomHalfModal';
import { SimplePickChoose } from '../../../../components/SimplePickChoose';
import { SubmitButton } from '../../../../components/SubmitButton';
import { useT } from '../../../../hooks/useT';
import { paymentsScreenTestIds as ids } from '../../../../utils/paymentsTestIds';
import { setTestId } from '../../../../utils/testIds';
import { themeColors } from '../../../../utils/themeColors';
import { capitalize } from '../../../../utils/wording';
import { periodOptions } from '../periods';
import type { CsvFormValues } from './csvForm';
import { DateInputController } from './DateInputController';
import { useCsvDownload } from './useCsvDownload';

/** The choices stay for the next download. Only the period is reset, by `SimplePickChoose`. */
export function DownloadCSVModal({ isVisible, onClose }: { isVisible: boolean; onClose: () => void }) {
  const t = useT();
  const inset = useSheetInset();
  const { control, close, hasNoPayments, download } = useCsvDownload(onClose);
  const { field: period } = useController({ control, name: 'period' });
  const [succeeded, voided] = useWatch({ control, name: ['succeeded', 'voided'] });
  return (
    <BottomHalfModal isVisible={isVisible} onBackdropPress={close}>
      <View style={[styles.sheet, { paddingBottom: inset }]}>
        <ScrollView bounces={false} keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
          <BCText textStyle="title1" textAlign="center">
            {t('downloadCsvModal.title')}
          </BCText>
          <SimplePickChoose
            titleInput={t('timePeriodSection')}
            titleModal={t('timePeriodSection')}
            options={periodOptions(t)}
            value={period.value}
            setChosen={period.onChange}
            shouldFormatValueLabel={false}
            bg={themeColors.input}
            titleBg="transparent"
            testId={ids.DOWNLOAD_PAYMENT_CSV_TIME_PERIOD}
          />
          {period.value?.value === 'custom' && (
            <View style={styles.dates}>
              <DateInputController control={control} label={t('startDateSection')} name="dateStart" />
              <DateInputController control={control} label={t('endDateSection')} name="dateEnd" />
            </View>
          )}
          <BCErrorMessage show={hasNoPayments} message={t('errorMessages.noPaymentsForSelectedPeriod')} mt="0" />
          <BCText textStyle="headline1">{t('downloadCsvModal.include')}</BCText>
          <Included control={control} name="succeeded" testId={ids.DOWNLOAD_PAYMENT_CSV_SUCCEEDED_PAYMENTS} />
          <Included control={control} name="voided" testId={ids.DOWNLOAD_PAYMENT_CSV_VOIDED_PAYMENTS} />
          <BCErrorMessage show={!succeeded && !voided} message={t('errorMessages.pleaseSelectAtLeastOnePaymentType')} mt="0" />
        </ScrollView>
        <BCDivider light my="0" />
        <View style={styles.footer}>
          <SubmitButton thin fullwidth {...setTestId(ids.DOWNLOAD_PAYMENT_CSV_BUTTON)} onPress={() => download()}>
            {t('downloadCsvModal.confirmationButton')}
          </SubmitButton>
          <BCLink {...setTestId(ids.DOWNLOAD_PAYMENT_CSV_CANCEL_BUTTON)} text={t('cancel')} onPress={close} />
        </View>
      </View>
    </BottomHalfModal>
  );
}

type IncludedProps = { control: Control<CsvFormValues>; name: 'succeeded' | 'voided'; testId: string };

function Included({ control, name, testId }: IncludedProps) {
  const t = useT();
  const { field } = useController({ control, name });
  return (
    <CheckBox label={capitalize(t(`downloadCsvModal.${name}Payments`))} checked={field.value} onChange={field.onChange} testId={testId} />
  );
}

const styles = StyleSheet.create({
  sheet: { maxHeight: '90%', borderTopLeftRadius: 4, borderTopRightRadius: 4, backgroundColor: 'white' },
  content: { gap: 12, padding: 16 },
  dates: { flexDirection: 'row', gap: 12 },
  footer: { alignItems: 'center', gap: 12, padding: 16 },
});
