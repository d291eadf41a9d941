/*
 * Shows date pickers in many configurations, driven by two tables of titles and props: one for the
 * shared library's picker, one for the app's own. `Dates` turns each row into a sample and wraps
 * its picker in a small component that holds the date, so no two samples share a value. A further
 * variant needs only another row.
 */
import { BCDateTimePicker, type BCDateTimePickerProps } from '@brcv/brindlecove-shared-react';
import { useState } from 'react';
import { Text } from 'react-native';
import { type DateTimePickerProps, Picker } from '../../src/components/DateTimePicker';
import { Sample } from '../Sample';

/**
 * Adds steps of 24 hours to the current moment, so inDays(-10) lies 864,000,000 ms back. The table
 * below calls it when the module loads, so the limits don't move while the screen is open.
 */
const inDays = (days: number) => new Date(Date.now() + days * 86_400_000);

/**
 * The titles double as React keys, so each must be unique within its table.
 */
const samples: [title: string, props: BCDateTimePickerProps][] = [
  ['Date and time, from today for a year', { label: 'Start', minimumDate: inDays(0), maximumDate: inDays(365) }],
  ['In one row, with the 24-hour clock', { label: 'Start', inputMode: 'simple', usesMilitaryTime: true }],
  ['In one row, with AM and PM', { label: 'Start', inputMode: 'simple', emptyValueLabel: 'Not set' }],
  ['The clock of Los Angeles', { label: 'Started on', timezone: 'America/Los_Angeles' }],
  ['Date alone, in Portuguese', { label: 'Data', mode: 'date_only', currentLocale: 'pt-br', inputMode: 'simple' }],
  ['Time alone, in French', { label: 'Heure', mode: 'time_only', currentLocale: 'fr' }],
  ['German, ten days back at most', { label: 'Beginn', currentLocale: 'de', inputMode: 'simple', minimumDate: inDays(-10) }],
  ['Error', { label: 'Finished', error: true, errorMessage: 'The job cannot end before it began. Please correct one of the two.' }],
  ['Disabled', { label: 'Finished', disabled: true }],
];

const timezone = Intl.DateTimeFormat().resolvedOptions().timeZone;

const fields: [title: string, props: Partial<DateTimePickerProps>][] = [
  ["The app's field, date and time", { text: 'Next cleaning' }],
  ['Date alone, untouched', { text: 'Date of birth', dateOnly: true, textUntouched: 'Add your date of birth', newArrow: true }],
  [
    'The same, invalid',
    { text: 'Date of birth', dateOnly: true, textUntouched: 'Add your date of birth', newArrow: true, isInvalid: true },
  ],
];

export const Dates = () => (
  <>
    {samples.map(([title, props]) => (
      <Sample key={title} title={title}>
        <KitPicker {...props} />
      </Sample>
    ))}
    {fields.map(([title, props]) => (
      <Sample key={title} title={title}>
        <Field {...props} />
      </Sample>
    ))}
  </>
);

function Field(props: Partial<DateTimePickerProps>) {
  const [date, setDate] = useState(() => new Date());
  // The order of the props matters: a row may replace the time zone, but the date and its setter
  // come after the spread and can't be overridden.
  return <Picker timezone={timezone} {...props} datetime={date} setterMethod={setDate} />;
}

function KitPicker(props: BCDateTimePickerProps) {
  // Undefined until a date is chosen, so the picker starts without a value and the UTC text below
  // it is left out.
  const [date, setDate] = useState<Date>();
  return (
    <>
      <BCDateTimePicker {...props} value={date} onChange={setDate} />
      {date && <Text>{date.toISOString()}</Text>}
    </>
  );
}
