import type { Booking } from '../../../../../services/projects';

/** Returns the facts about a stay and its guests, or undefined if there is nothing to show. */
export function summarize({ customer_name, extra_fields, qtyNights, begin_ymd, ...counts }: Booking) {
  const { firstName, lastName, emails, phones } = extra_fields?.customer_information ?? {};
  // Null counts as 0, but a missing count makes the total unknown.
  const adults = Number(counts.guests_adults);
  const children = Number(counts.guests_children);
  const infants = Number(counts.guests_infants);
  const summary = {
    name: firstName && lastName ? `${firstName} ${lastName}`.trim() : customer_name,
    total: adults + children + infants || 0,
    nights: qtyNights,
    arrivalDay: begin_ymd,
    adults: adults || 0,
    children: children || 0,
    infants: infants || 0,
    pets: Number(counts.pets) || 0,
    email: emails?.[0],
    phone: phones?.[0],
  };
  const hasStay = Boolean(summary.total || qtyNights || begin_ymd);
  const hasAges = Boolean(adults || children || infants);
  return summary.name || hasStay || hasAges ? { ...summary, hasStay, hasAges } : undefined;
}
