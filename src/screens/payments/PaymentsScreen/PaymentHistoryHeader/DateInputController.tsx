import { BCErrorMessage, BCText } from '@brcv/brindlecove-shared-react';
import { type Control, useController } from 'react-hook-form';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Picker } from '../../../../components/DateTimePicker';
import { useFormatDate } from '../../../../hooks/useFormatDate';
import { useT } from '../../../../hooks/useT';
import { getTimezone } from '../../../../utils/date';
import { themeColors } from '../../../../utils/themeColors';
import type { CsvFormValues } from './csvForm';

type DateInputControllerProps = { control: Control<CsvFormValues>; label: string; name: 'dateStart' | 'dateEnd' };

export function DateInputController({ control, label, name }: DateInputControllerProps) {
  const t = useT();
  const { field, fieldState } = useController({ control, name });
  const message = fieldState.error?.message;
  return (
    <View style={styles.half}>
      <Picker
        dateOnly
        mode="date"
        timezone={getTimezone()}
        datetime={field.value ?? new Date()}
        setterMethod={field.onChange}
        renderCustomInput={({ openDateTimePicker }) => (
          <CustomDateTimeInput
            label={label}
            value={field.value}
            errorMessage={message && t(message)}
            openDateTimePicker={openDateTimePicker}
          />
        )}
      />
    </View>
  );
}

type CustomDateTimeInputProps = { label: string; value: Date | null; errorMessage?: string; openDateTimePicker: () => void };

function CustomDateTimeInput({ label, value, errorMessage, openDateTimePicker }: CustomDateTimeInputProps) {
  const t = useT();
  const formatDate = useFormatDate();
  return (
    <TouchableOpacity accessibilityRole="button" style={styles.input} onPress={openDateTimePicker}>
      <BCText textStyle="headline1">{label}</BCText>
      <View style={[styles.box, errorMessage !== undefined && styles.invalid]}>
        <BCText color={value ? 'text' : 'gray'}>
          {value ? formatDate(value, t('dateFormats.long')) : t('fieldPlaceholders.monthDayYearFormat')}
        </BCText>
      </View>
      <BCErrorMessage show={errorMessage !== undefined} message={errorMessage} mt="0" />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  half: { flex: 1 },
  input: { gap: 8 },
  box: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 8, borderWidth: 1, borderRadius: 4, borderColor: themeColors.line },
  invalid: { borderColor: themeColors.red },
});
