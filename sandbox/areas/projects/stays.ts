/*
 * Derives a home's bookings from its projects instead of storing them, so they move along when
 * projects change. `staysAt` pairs the days of turnovers with the home's guests; `bookingOf` and
 * `guestsOf` then shape one stay for the project details.
 */
import type { Booking, PropertyAccessIntegration } from '../../../src/services/projects';
import { DAY, dayOf, longDateOf } from '../../times';
import type { World } from '../../world';
import type { Guests, Property } from './properties';

/** Booking of a home, with dates like "2026-03-05". */
export type Stay = Guests & { arrivesOn: string; leavesOn: string };

/** Returns a home's bookings by date. Guests arrive on the day of a cleaning or a welcome, and stay until the next one. */
export function staysAt({ projects }: World, { id, timezone, guests }: Property): Stay[] {
  const turnovers = projects.filter(({ propertyId, type }) => propertyId === id && ['cleaning', 'welcoming'].includes(type));
  // Two jobs on one day make one arrival. These dates sort correctly as text.
  const days = [...new Set(turnovers.map(({ end }) => dayOf(end, timezone)))].sort();
  // The first turnover in the list, not the earliest, gets the first guests.
  const next = days.indexOf(dayOf(turnovers[0]?.end ?? 0, timezone));
  return days.flatMap((arrivesOn, i) => {
    // `at` counts negative positions from the end: with `next` 2, day 1 gets the last party and
    // day 2 the first. Without guests, the remainder is NaN, `at` finds nothing and the day is
    // skipped.
    const party = guests.at((i - next) % guests.length);
    // The last party stays three nights, from March 5 to March 8 for example.
    const leavesOn = days[i + 1] ?? dayOf(Date.parse(arrivesOn) + 3 * DAY, 'UTC');
    return party ? [{ ...party, arrivesOn, leavesOn }] : [];
  });
}

export function bookingOf(stay: Stay | undefined): Booking | null {
  if (!stay) return null;
  const [firstName = '', lastName = ''] = stay.name.split(' ');
  return {
    customer_name: stay.name,
    extra_fields: { customer_information: { firstName, lastName, emails: [stay.email], phones: [stay.phone] } },
    guests_adults: stay.adults,
    guests_children: stay.children,
    guests_infants: stay.infants,
    pets: stay.pets,
    qtyNights: (Date.parse(stay.leavesOn) - Date.parse(stay.arrivesOn)) / DAY,
    begin_ymd: stay.arrivesOn,
  };
}

/**
 * Takes the number of nights from the booking, which must belong to the same stay.
 */
export function guestsOf(stay: Stay | undefined, booking: Booking | null) {
  if (!stay || !booking) return null;
  const { name, adults, children, infants } = stay;
  const arrivesAt = longDateOf(`${booking.begin_ymd}T12:00:00Z`, 'UTC');
  const total = adults + children + infants;
  return { name, nights: booking.qtyNights, adults, children, infants, total, arrivesAtRaw: booking.begin_ymd, arrivesAt };
}

const KEYNEST = { platform_id: 13, platform_name: 'KEYNEST' };

/**
 * The store's position is that of the home.
 */
export const accessOf = ({ keyNestListing, latitude, longitude }: Property): PropertyAccessIntegration | null =>
  keyNestListing === null
    ? null
    : {
        ...KEYNEST,
        listing_id: keyNestListing,
        url: 'https://example.com/keys',
        extra_data: JSON.stringify({
          storeName: 'Beach Corner Store',
          storeStreetAddress: '5 Ocean Bay Drive, Key Largo',
          storeLatitude: latitude,
          storeLongitude: longitude,
        }),
      };
