import type { Booking } from '../../../../../services/projects';

/** What a booking tells of a stay and its guests, or nothing when that isn't worth an element. */
export function summarize({ customer_name, extra_fields, qtyNights, begin_ymd, pets, ...counts }: Booking) {
  const { firstName, lastName, emails, phones } = extra_fields?.customer_information ?? {};
  const { guests_adults: adults, guests_children: children, guests_infants: infants } = counts;
  const byAge = [adults, children, infants];
  const summary = {
    name: firstName && lastName ? `${firstName} ${lastName}`.trim() : customer_name,
    // A count that is missing, not just empty, leaves the total unknown.
    total: byAge.includes(undefined) ? 0 : byAge.reduce<number>((sum, count) => sum + (count ?? 0), 0),
    nights: qtyNights,
    arrivalDay: begin_ymd,
    adults: adults ?? 0,
    children: children ?? 0,
    infants: infants ?? 0,
    pets: pets ?? 0,
    email: emails?.[0],
    phone: phones?.[0],
  };
  const hasStay = Boolean(summary.total || qtyNights || begin_ymd);
  const hasAges = byAge.some(Boolean);
  return summary.name || hasStay || hasAges ? { ...summary, hasStay, hasAges } : undefined;
}
