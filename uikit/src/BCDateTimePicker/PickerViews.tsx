import type { TimeFormat } from '../date';
import { CalendarPicker } from './calendar/CalendarPicker';
import { MonthPicker } from './calendar/MonthPicker';
import { YearPicker } from './calendar/YearPicker';
import type { DateTimePickerState } from './useDateTimePicker';
import { DateTimePicker, type DateTimePickerMode } from './wheels/DateTimePicker';

export type DateTimePickerSelector = 'date_time' | 'calendar' | 'month' | 'year';

export type PickerViewsProps = {
  picker: DateTimePickerState;
  view: DateTimePickerSelector;
  onChangeView: (view: DateTimePickerSelector) => void;
  mode: DateTimePickerMode;
  currentLocale: string;
  preferredTimeFormat: TimeFormat;
  okButtonLabel?: string;
  /** Date that is marked in the calendar and the list of months. */
  chosenDate: Date;
  years: number[];
  onPressDay: (day: Date) => void;
  onConfirm: (date: Date) => void;
};

/** Shows one view at a time: wheels, calendar, months or years. Each one opens the next, and a choice returns to the previous one. */
export function PickerViews({ view, onChangeView, picker, years, onPressDay, ...props }: PickerViewsProps) {
  switch (view) {
    case 'date_time':
      return <DateTimePicker picker={picker} {...props} onPressDate={() => onChangeView('calendar')} />;
    case 'calendar':
      return <CalendarPicker picker={picker} {...props} onPressDay={onPressDay} onPressMonth={() => onChangeView('month')} />;
    case 'month':
      return (
        <MonthPicker
          picker={picker}
          {...props}
          onPressYear={() => onChangeView('year')}
          onSelectMonth={(month) => {
            picker.selectMonth(month);
            onChangeView('calendar');
          }}
        />
      );
    case 'year':
      return (
        <YearPicker
          activeYear={picker.activeDate.getFullYear()}
          years={years}
          onSelectYear={(year) => {
            picker.selectYear(year);
            onChangeView('month');
          }}
        />
      );
  }
}
