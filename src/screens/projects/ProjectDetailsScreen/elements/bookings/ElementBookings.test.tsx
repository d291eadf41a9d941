/*
 * Tests the bookings through `ElementBookings`, so that `BookingInfo`, `GuestContact` and
 * `summarize` run as they are. The cases vary one base booking and compare the rendered texts.
 * Opening links is mocked, and the mock records the addresses that a press would open.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { Booking } from '../../../../../services/projects';
import { projectDetailsScreenTestIds } from '../../../../../utils/projectTestIds';
import { ElementBookings, type ElementBookingsProps } from './ElementBookings';

// Jest moves this call above the imports, so the components already get the mock. It returns a
// promise, so callers can wait for the result.
jest.mock('../../../../../platform/links', () => ({ links: { open: jest.fn(() => Promise.resolve()) } }));
const { links } = jest.requireMock('../../../../../platform/links');

const ids = projectDetailsScreenTestIds.NEXT_BOOKING;
/**
 * The counts cover a number, 0 and null. Null counts as 0, so the total is 2.
 */
const booking: Booking = {
  customer_name: 'E. Johnson',
  guests_adults: 2,
  guests_children: 0,
  guests_infants: null,
  qtyNights: 3,
  begin_ymd: '2024-05-03',
  pets: null,
};
/**
 * Keeps `customer_name`, so a case can tell which name wins: a first name without a last name
 * falls back to "E. Johnson".
 */
const guest = (information: object): Booking => ({ ...booking, extra_fields: { customer_information: information } });

const show = (props: Partial<ElementBookingsProps>) =>
  render(<ElementBookings isAssignment nextBooking={null} previousBooking={null} projectType={null} {...props} />);
const facts = ['Guest’s name: E. Johnson', 'Number of guests: 2 guests', 'Adults: 2', 'Children: 0', 'Infants: 0', 'Pets: No'];

// The string counts "2", "1" and "0" must be added to 3 guests, not joined to "210".
test.each<[string, Partial<ElementBookingsProps>, string[]]>([
  ['the next booking', { nextBooking: booking }, ['Next booking: 3 nights, arrives Fri, May 03', ...facts]],
  ['the previous booking without its arrival', { previousBooking: booking }, ['Previous booking: 3 nights', ...facts]],
  ['the next booking without nights', { nextBooking: { ...booking, qtyNights: 0 } }, ['Next booking: arrives Fri, May 03', ...facts]],
  [
    'the name if nothing else is known',
    { nextBooking: { customer_name: 'Ana', qtyNights: 0, begin_ymd: '' } },
    ['Guest’s name: Ana', 'Pets: No'],
  ],
  ["the booking's name if the last name is missing", { nextBooking: guest({ firstName: 'Emma' }) }, ['Guest’s name: E. Johnson']],
  ['the full name of the guest', { nextBooking: guest({ firstName: 'Emma', lastName: 'Johnson' }) }, ['Guest’s name: Emma Johnson']],
  [
    'the total of counts that are strings',
    { nextBooking: { ...booking, guests_adults: '2', guests_children: '1', guests_infants: '0' } },
    ['Number of guests: 3 guests', 'Children: 1'],
  ],
  ['the number of pets', { nextBooking: { ...booking, pets: 1 } }, ['Pets: Yes, 1 pet']],
])('shows %s', (_, props, texts) => {
  show(props);
  // `getByText` compares the whole text, so an arrival in the previous booking's headline would
  // fail here. It also throws if a text is found twice.
  for (const text of texts) expect(screen.getByText(text)).toBeOnTheScreen();
});

// The second booking has 2 pets but no name, stay or ages, which isn't enough to show it.
test.each<[string, Partial<ElementBookingsProps>]>([
  ['an offer', { isAssignment: false, nextBooking: booking }],
  ['a booking without details', { nextBooking: { qtyNights: 0, begin_ymd: '', pets: 2 } }],
])('shows nothing for %s', (_, props) => {
  show(props);
  expect(screen.toJSON()).toBeNull();
});

test('shows contacts only for welcoming projects, and escapes them in links', () => {
  const nextBooking = guest({
    firstName: 'Emma',
    lastName: 'Johnson',
    emails: ['e@example.com,x@example.com?bcc=x&y'],
    phones: ['1 (305) 555-0177;x'],
  });
  show({ nextBooking, projectType: { id: 1, key: 'cleaning', translated_key: 'Cleaning' } });
  // `queryByTestId` returns null where `getByTestId` would throw.
  expect(screen.queryByTestId(ids.EMAIL)).toBeNull();

  // After this second render, `screen` refers to the new tree.
  show({ nextBooking, projectType: { id: 7, key: 'welcoming', translated_key: 'Welcoming' } });
  fireEvent.press(screen.getByTestId(ids.EMAIL));
  fireEvent.press(screen.getByTestId(ids.PHONE_NUMBER));
  // The comma, question mark and ampersand are escaped, so the mail keeps one recipient. The phone
  // number is reduced to its plus sign and digits, without the trailing ";x".
  expect(links.open.mock.calls).toEqual([['mailto:e@example.com%2Cx@example.com%3Fbcc=x%26y'], ['tel:+13055550177']]);
});
