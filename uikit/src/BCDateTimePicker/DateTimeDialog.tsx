import { useState } from 'react';
import type { Bounds } from './bounds';
import { yearsFrom } from './calendar/yearsAround';
import { PickerSheet } from './PickerSheet';
import type { DateTimePickerSelector } from './PickerViews';
import { useDateTimePicker } from './useDateTimePicker';

export type DateTimeDialogProps = Bounds & {
  isVisible: boolean;
  mode: 'date' | 'time';
  value: Date;
  currentLocale: string;
  is24Hour: boolean;
  onChange: (date: Date) => void;
  onDismiss: () => void;
};

const firstViews = { date: 'calendar', time: 'date_time' } as const;

/** Picker for either a date or a time, which replaces the system's dialogs. The choice is kept for the next time it opens. */
export function DateTimeDialog({
  isVisible,
  mode,
  value,
  currentLocale,
  is24Hour,
  minimumDate = new Date(1900, 0, 1),
  maximumDate = new Date(2100, 11, 31),
  onChange,
  onDismiss,
}: DateTimeDialogProps) {
  const picker = useDateTimePicker({ value, minimumDate, maximumDate });
  const [view, setView] = useState<DateTimePickerSelector>(firstViews[mode]);

  const openMode = isVisible ? mode : undefined;
  const [lastOpenMode, setLastOpenMode] = useState(openMode);
  if (openMode !== lastOpenMode) {
    setLastOpenMode(openMode);
    if (openMode) setView(firstViews[openMode]);
  }

  const choose = (date: Date) => {
    picker.selectDate(date);
    onChange(date);
  };
  const dismiss = () => {
    picker.resetToInitialDate();
    onDismiss();
  };

  const firstYear = minimumDate.getFullYear();
  return (
    <PickerSheet
      isVisible={isVisible}
      picker={picker}
      view={view}
      mode="time_only"
      currentLocale={currentLocale}
      preferredTimeFormat={is24Hour ? '24h' : 'AM-PM'}
      chosenDate={picker.initialDate}
      years={yearsFrom(firstYear, maximumDate.getFullYear() - firstYear + 1)}
      onChangeView={setView}
      onPressDay={(day) => choose(picker.atActiveTime(day))}
      onConfirm={choose}
      onDismiss={dismiss}
    />
  );
}
