import { type ReactNode, useState } from 'react';
import { type DateValue, fixDateTimeWithTimezone, getPreferredTimeFormatByLocale } from '../date';
import type { Bounds } from './bounds';
import { yearsAround } from './calendar/yearsAround';
import { DefaultDateTimeInput } from './inputs/DefaultDateTimeInput';
import type { DateTimeInputProps } from './inputs/dateTimeInput';
import { SimpleDateTimeInput } from './inputs/SimpleDateTimeInput';
import { PickerSheet } from './PickerSheet';
import type { DateTimePickerSelector } from './PickerViews';
import { useDateFrom, useDateTimePicker } from './useDateTimePicker';
import type { DateTimePickerMode } from './wheels/DateTimePicker';

type CustomInput = {
  label?: string;
  value?: DateValue | null;
  openDateTimePicker: (mode?: DateTimePickerMode) => void;
};

export type BCDateTimePickerProps = Bounds &
  Partial<Omit<DateTimeInputProps, 'value' | 'openDateTimePicker'>> & {
    value?: DateValue | null;
    onChange?: (date: Date) => void;
    /** Time zone in which the date is shown and chosen. Defaults to the device's. */
    timezone?: string;
    /** `default`: separate boxes, where a press on a day chooses it. `simple`: one row for both, whose choice is confirmed with OK. */
    inputMode?: 'default' | 'simple';
    renderCustomInput?: (input: CustomInput) => ReactNode;
    okButtonLabel?: string;
    placeholderDate?: string;
    placeholderTime?: string;
    emptyValueLabel?: string;
    showDateLabel?: boolean;
    showTimeLabel?: boolean;
  };

/** Input for a date, a time or both, with its picker. */
export function BCDateTimePicker({
  value,
  onChange,
  timezone,
  minimumDate,
  maximumDate,
  mode = 'date_time',
  inputMode = 'default',
  renderCustomInput,
  okButtonLabel,
  placeholderDate = 'Mmm dd, yyyy',
  placeholderTime = 'hh:mm',
  emptyValueLabel,
  showDateLabel,
  showTimeLabel,
  currentLocale = 'en',
  usesMilitaryTime = false,
  ...inputProps
}: BCDateTimePickerProps) {
  const picker = useDateTimePicker({ minimumDate, maximumDate, timezone, value });
  const [shownValue, setShownValue] = useDateFrom(picker.initialDate);
  const [isVisible, setIsVisible] = useState(false);
  const [view, setView] = useState<DateTimePickerSelector>('date_time');
  const [pickerMode, setPickerMode] = useState(mode);

  const open = (firstView: DateTimePickerSelector) => {
    picker.startFromNow();
    setView(firstView);
    setIsVisible(true);
  };
  const openDateTimePicker = (newMode?: DateTimePickerMode) => {
    if (inputProps.disabled) return;
    if (newMode) setPickerMode(newMode);
    open('date_time');
  };

  const choose = (date: Date) => {
    setIsVisible(false);
    if (!onChange) return;
    // While the cleaner browsed the months, a shorter one may have changed the day in the picker's state.
    picker.selectDate(date);
    setShownValue(date);
    onChange(fixDateTimeWithTimezone(date, timezone, value));
  };
  const chooseDay = (day: Date) => {
    const date = picker.atActiveTime(day);
    if (inputMode === 'default') return choose(date);
    // The time hasn't been chosen yet, so open the sheet again with the wheels.
    setIsVisible(false);
    picker.selectDate(date);
    setTimeout(() => {
      setView('date_time');
      setIsVisible(true);
    }, 500);
  };
  const dismiss = () => {
    setIsVisible(false);
    picker.resetToInitialDate();
  };

  const input = { ...inputProps, mode, currentLocale, usesMilitaryTime, value: value ? shownValue : undefined, openDateTimePicker };
  const renderInput = () => {
    if (renderCustomInput) return renderCustomInput({ label: inputProps.label, value, openDateTimePicker });
    if (inputMode === 'simple') {
      return (
        <SimpleDateTimeInput {...input} emptyValueLabel={emptyValueLabel} showDateLabel={showDateLabel} showTimeLabel={showTimeLabel} />
      );
    }
    return (
      <DefaultDateTimeInput
        {...input}
        placeholderDate={placeholderDate}
        placeholderTime={placeholderTime}
        openCalendarPicker={() => open('calendar')}
      />
    );
  };

  return (
    <>
      {renderInput()}
      <PickerSheet
        isVisible={isVisible}
        picker={picker}
        view={view}
        mode={pickerMode}
        currentLocale={currentLocale}
        preferredTimeFormat={usesMilitaryTime ? '24h' : getPreferredTimeFormatByLocale(currentLocale)}
        okButtonLabel={okButtonLabel}
        chosenDate={shownValue}
        years={yearsAround(picker.activeDate.getFullYear(), picker.bounds)}
        onChangeView={setView}
        onPressDay={chooseDay}
        onConfirm={choose}
        onDismiss={dismiss}
      />
    </>
  );
}
