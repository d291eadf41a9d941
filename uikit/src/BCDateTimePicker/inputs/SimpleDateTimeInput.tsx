import { BCActionInput } from '../../BCActionInput';
import { type DateTimeInputProps, displayedTexts } from './dateTimeInput';

type SimpleDateTimeInputProps = DateTimeInputProps & { emptyValueLabel?: string; showDateLabel?: boolean; showTimeLabel?: boolean };

export function SimpleDateTimeInput({
  emptyValueLabel,
  showDateLabel,
  showTimeLabel,
  openDateTimePicker,
  ...input
}: SimpleDateTimeInputProps) {
  const { mode, label, labelStyle, disabled, error, errorMessage } = input;
  const texts = displayedTexts(input);
  const showsDate = mode !== 'time_only' || showDateLabel;
  const showsTime = mode !== 'date_only' || showTimeLabel;
  return (
    <BCActionInput
      text={label}
      textStyle={labelStyle}
      middleText={showsDate ? texts?.date : undefined}
      endText={(showsTime && texts?.time) || emptyValueLabel}
      disabled={disabled}
      error={error}
      errorMessage={errorMessage}
      py="10px"
      onPress={() => openDateTimePicker()}
    />
  );
}
