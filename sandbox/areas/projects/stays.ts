import type { Booking, PropertyAccessIntegration } from '../../../src/services/projects';
import { DAY, dayOf, longDateOf } from '../../times';
import type { Guests, Property } from './properties';

export function bookingOf(guests: Guests | null, cleaning: string, zone: string): Booking | null {
  if (!guests) return null;
  const [firstName = '', lastName = ''] = guests.name.split(' ');
  return {
    customer_name: guests.name,
    extra_fields: { customer_information: { firstName, lastName, emails: [guests.email], phones: [guests.phone] } },
    guests_adults: guests.adults,
    guests_children: guests.children,
    guests_infants: guests.infants,
    pets: guests.pets,
    qtyNights: guests.nights,
    begin_ymd: dayOf(Date.parse(cleaning) + guests.daysFromCleaning * DAY, zone),
  };
}

export function guestsOf(guests: Guests | null, booking: Booking | null) {
  if (!guests || !booking) return null;
  const { name, nights, adults, children, infants } = guests;
  const arrivesAt = longDateOf(`${booking.begin_ymd}T12:00:00Z`, 'UTC');
  return { name, nights, adults, children, infants, total: adults + children + infants, arrivesAtRaw: booking.begin_ymd, arrivesAt };
}

const KEYNEST = { platform_id: 13, platform_name: 'KEYNEST' };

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
