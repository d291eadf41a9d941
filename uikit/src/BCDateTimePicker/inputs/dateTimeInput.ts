import { type DateFormats, formatDateToDisplay } from '../../date';
import type { TypeProps } from '../../style';
import type { DateTimePickerMode } from '../wheels/DateTimePicker';

/** Props that both inputs share. */
export type DateTimeInputProps = {
  value?: Date;
  mode: DateTimePickerMode;
  currentLocale: string;
  dateFormats?: DateFormats;
  usesMilitaryTime: boolean;
  label?: string;
  labelStyle?: TypeProps['textStyle'];
  disabled?: boolean;
  error?: boolean;
  errorMessage?: string;
  openDateTimePicker: (mode?: DateTimePickerMode) => void;
};

type Displayed = Pick<DateTimeInputProps, 'value' | 'currentLocale' | 'usesMilitaryTime' | 'dateFormats'>;

export const displayedTexts = ({ value, currentLocale, usesMilitaryTime, dateFormats }: Displayed) =>
  value && formatDateToDisplay(currentLocale, usesMilitaryTime, value, dateFormats);
