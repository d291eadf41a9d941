/*
 * Shows one booking: a headline about the stay, then facts about the guests. `summarize` first
 * reduces the booking to plain values and flags, which decide the lines that appear. The booking
 * type picks the icon, the label and most test ids, and whether the arrival is mentioned. Contact
 * links need a welcoming project and a guest's name.
 */
import { BCText } from '@brcv/brindlecove-shared-react';
import { StyleSheet, View } from 'react-native';
import { useFormatDate } from '../../../../../hooks/useFormatDate';
import { useT } from '../../../../../hooks/useT';
import type { Booking, ProjectType } from '../../../../../services/projects';
import { projectDetailsScreenTestIds } from '../../../../../utils/projectTestIds';
import { PROJECT_TYPES } from '../../../../../utils/projectTypes';
import { setTestId } from '../../../../../utils/testIds';
import { themeColors } from '../../../../../utils/themeColors';
import { BoxElementList, ElementIcon, LabelAndValue, Line } from '../frame';
import { GuestContact } from './GuestContact';
import { summarize } from './summarize';

/**
 * The values double as keys of `looks`, so a new type needs an entry there too.
 */
export const BOOKING_TYPES = { NEXT: 'next', PREVIOUS: 'previous' } as const;

const { NEXT_BOOKING, PREVIOUS_BOOKING } = projectDetailsScreenTestIds;

const looks = {
  next: { icon: 'house-person-return', label: 'nextBooking', ids: NEXT_BOOKING },
  previous: { icon: 'house-person-leave', label: 'previousBooking', ids: PREVIOUS_BOOKING },
} as const;

type BookingInfoProps = {
  booking: Booking;
  projectType: ProjectType | null;
  bookingType: (typeof BOOKING_TYPES)[keyof typeof BOOKING_TYPES];
};

export function BookingInfo({ booking, projectType, bookingType }: BookingInfoProps) {
  const t = useT();
  // Adds the common prefix: `guestName` becomes `projectDetailsScreen.guestName`. Keys outside
  // this group, such as the date format, go to `t` directly.
  const text = (key: string, values?: Record<string, string | number>) => t(`projectDetailsScreen.${key}`, values);
  const formatDate = useFormatDate();
  const guests = summarize(booking);
  // Pets alone aren't enough to show a booking. It needs a name, a stay or ages.
  if (!guests) return null;

  const { icon, label, ids } = looks[bookingType];
  const { name, total, nights, arrivalDay, pets } = guests;
  // Empty parts are removed before joining, so 0 nights leave no stray comma. With 3 nights from
  // 2024-05-03, the next booking reads "3 nights, arrives Fri, May 03" and a previous one "3
  // nights".
  const stay = [
    nights && text('nextGuestNights', { count: nights }),
    bookingType === BOOKING_TYPES.NEXT &&
      arrivalDay &&
      text('nextGuestArrives', { date: formatDate(arrivalDay, t('dateFormats.weekMonthDay')) }),
  ].filter(Boolean);

  // The name uses a ternary and the counts a comparison, because `&&` would pass on an empty
  // string or 0, which React Native may reject outside a text component.
  return (
    <BoxElementList padding={10}>
      {guests.hasStay && (
        <Line
          icon={<ElementIcon name={icon} />}
          text={
            <LabelAndValue testId={ids.NIGHTS} label={<BCText {...setTestId(ids.TEXT)}>{text(label)}</BCText>}>
              {stay.join(', ')}
            </LabelAndValue>
          }
        />
      )}
      <View style={[styles.facts, guests.hasStay && styles.belowHeadline]}>
        {name ? (
          <View>
            <LabelAndValue testId={NEXT_BOOKING.GUEST_NAME} label={text('guestName')}>
              {name}
            </LabelAndValue>
            {projectType?.key === PROJECT_TYPES.welcoming && <GuestContact email={guests.email} phone={guests.phone} />}
          </View>
        ) : null}
        {total > 0 && (
          <LabelAndValue testId={ids.GUEST_NUMBER} label={text('numberOfGuest.categoryName')}>
            {text('nextGuestCount', { count: total })}
          </LabelAndValue>
        )}
        {guests.hasAges && (
          <View style={styles.ages}>
            {ages.map(([age, id]) => (
              <BCText key={age} {...setTestId(ids[id])} textStyle="caption" style={styles.age}>
                {text(age, { count: guests[age] })}
              </BCText>
            ))}
          </View>
        )}
        <LabelAndValue testId={ids.PETS} label={text('pets.categoryName')}>
          {pets > 0 ? text('pets.yesCount', { count: pets }) : t('no')}
        </LabelAndValue>
      </View>
    </BoxElementList>
  );
}

/**
 * Each pair holds the key for both the translation and the count in `guests`, then the name of the
 * test id. One count above 0 is enough to list the three groups, so the others can read 0.
 */
const ages = [
  ['adults', 'ADULTS'],
  ['children', 'CHILDREN'],
  ['infants', 'INFANTS'],
] as const;

/**
 * The negative margin of `ages` takes back half of the gap of 12, which leaves 6 between the ages
 * and the fact above them.
 */
const styles = StyleSheet.create({
  facts: { gap: 12, paddingLeft: 26, paddingRight: 16 },
  belowHeadline: { marginTop: 12 },
  ages: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12, marginTop: -6 },
  age: { color: themeColors.grayIconProject },
});
