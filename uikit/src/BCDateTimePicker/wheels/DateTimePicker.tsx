import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BCText } from '../../BCText';
import type { TimeFormat } from '../../date';
import { daysBetween } from '../days';
import { CONTENT_HEIGHT, screenWidth } from '../layout';
import type { DateTimePickerState } from '../useDateTimePicker';
import { dateEntries, dateWindow, halfDayEntries, hourEntries, minuteEntries, type WheelEntry } from './entries';
import { OkButton } from './OkButton';
import { WheelListPicker } from './WheelListPicker';

export type DateTimePickerMode = 'date_time' | 'date_only' | 'time_only';

type DateTimePickerProps = {
  picker: DateTimePickerState;
  mode: DateTimePickerMode;
  currentLocale: string;
  preferredTimeFormat: TimeFormat;
  okButtonLabel?: string;
  onPressDate: () => void;
  onConfirm: (date: Date) => void;
};

/** Wheels for the day, the hour and the minute. The choice is only confirmed by OK. */
export function DateTimePicker({
  picker,
  mode,
  currentLocale,
  preferredTimeFormat,
  okButtonLabel,
  onPressDate,
  onConfirm,
}: DateTimePickerProps) {
  const { activeDate } = picker;
  return (
    <>
      <OkButton label={okButtonLabel} onPress={() => onConfirm(activeDate)} />
      <View style={styles.wheels}>
        {mode !== 'time_only' && <DateWheel picker={picker} currentLocale={currentLocale} onPress={onPressDate} />}
        {mode !== 'date_only' && <TimeWheels picker={picker} format={preferredTimeFormat} />}
      </View>
    </>
  );
}

function DateWheel({ picker, currentLocale, onPress }: { picker: DateTimePickerState; currentLocale: string; onPress: () => void }) {
  const { activeDate, atActiveTime, bounds, selectDate } = picker;
  const [range] = useState(() => dateWindow(activeDate, bounds));
  const activeIndex = daysBetween(range.first, activeDate);
  return (
    <WheelListPicker
      dataSource={dateEntries(range, currentLocale)}
      selectedIndex={activeIndex >= 0 && activeIndex < range.length ? activeIndex : 0}
      onValueChange={(day) => selectDate(atActiveTime(day))}
      renderItem={renderOption}
      style={styles.date}
      onPress={onPress}
    />
  );
}

function TimeWheels({ picker, format }: { picker: DateTimePickerState; format: TimeFormat }) {
  const hour = picker.activeDate.getHours();
  const hours = hourEntries(format);
  const [place, setPlace] = useState(hour);

  // On a 12-hour clock, hours twelve apart have the same label. The wheel doesn't turn when AM changes to PM.
  const selectedIndex = hours[place]?.label === hours[hour]?.label ? place : hour;
  const selectHour = (newPlace: number) => {
    setPlace(newPlace);
    picker.selectHour((hour + newPlace - selectedIndex + 24) % 24);
  };

  return (
    <>
      <WheelListPicker
        dataSource={hours}
        selectedIndex={selectedIndex}
        onValueChange={selectHour}
        renderItem={renderOption}
        shouldUseInfiniteScroll
        style={styles.time}
      />
      <WheelListPicker
        dataSource={minuteEntries}
        selectedIndex={picker.activeDate.getMinutes()}
        onValueChange={picker.selectMinutes}
        renderItem={renderOption}
        shouldUseInfiniteScroll
        style={styles.time}
      />
      {format === 'AM-PM' && (
        <WheelListPicker
          dataSource={halfDayEntries}
          selectedIndex={hour < 12 ? 0 : 1}
          onValueChange={picker.selectAmPm}
          renderItem={renderOption}
          style={styles.amPm}
        />
      )}
    </>
  );
}

const renderOption = ({ item, isSelected }: { item: WheelEntry<unknown>; isSelected: boolean }) => (
  <BCText
    allowFontScaling={false}
    color={isSelected ? 'greenInputSelected' : 'darkGray'}
    numberOfLines={1}
    textStyle="body0"
    style={styles.option}
  >
    {item.label}
  </BCText>
);

/** On the smallest phones, four wheels only fit with less space and smaller text. */
const isNarrow = screenWidth < 360;

const styles = StyleSheet.create({
  wheels: { flexDirection: 'row', justifyContent: 'center', height: CONTENT_HEIGHT / 2, paddingHorizontal: isNarrow ? 8 : 20 },
  date: { flex: 1, maxWidth: screenWidth * 0.6, marginRight: 8 },
  time: { width: 46, marginLeft: 8 },
  amPm: { width: 55, marginLeft: 12 },
  option: { marginVertical: 10, fontSize: isNarrow ? 18 : 20, textAlign: 'center' },
});
