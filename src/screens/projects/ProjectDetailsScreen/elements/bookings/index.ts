export { BOOKING_TYPES, BookingInfo } from './BookingInfo';
export { ElementBookings, type ElementBookingsProps } from './ElementBookings';
