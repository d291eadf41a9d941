import type { ProjectState } from '../../../../../reducers/project';
import { BOOKING_TYPES, BookingInfo } from './BookingInfo';

export type ElementBookingsProps = Pick<ProjectState, 'isAssignment' | 'nextBooking' | 'previousBooking' | 'projectType'>;

/** Bookings after and before the job. Cleaners may only see them for their assignments. */
export const ElementBookings = ({ isAssignment, nextBooking, previousBooking, projectType }: ElementBookingsProps) =>
  isAssignment ? (
    <>
      {nextBooking && <BookingInfo booking={nextBooking} projectType={projectType} bookingType={BOOKING_TYPES.NEXT} />}
      {previousBooking && <BookingInfo booking={previousBooking} projectType={projectType} bookingType={BOOKING_TYPES.PREVIOUS} />}
    </>
  ) : null;
