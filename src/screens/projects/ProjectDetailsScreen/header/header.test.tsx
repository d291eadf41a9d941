/*
 * Renders parts of the project details and compares the text on screen, then presses buttons or
 * moves the clock and checks the result. Components that read the project get it through `show`,
 * which fills a new store before the first render, so these tests share no project state. The
 * start button gets its data and handlers as props instead, from one base object whose mocks are
 * shared by its cases. `texts` lists strings in tree order, so the expected lists check the order
 * as well as the wording.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps, ReactElement } from 'react';
import { Provider } from 'react-redux';
import { setProject, setRotamintProjectAssignees, updateLoading } from '../../../../reducers/project';
import { createStore } from '../../../../reducers/store';
import type { ProjectAnswer } from '../../../../services/projects';
import { BottomBar } from '../BottomBar';
import { BoxHour, ButtonStartProject, RotamintAssigneesCard } from '.';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  // No navigation container is rendered here, so the hooks that need one are replaced. The
  // navigation object is empty: a component that calls one of its methods in these tests would
  // throw.
  useNavigation: () => ({}),
  useIsFocused: () => true,
}));
jest.mock('../../../../platform/permissions', () => ({}));

/**
 * Collects host elements, whose type is the string 'Text', so a text isn't counted again for the
 * component around it. Children can be nested arrays of fragments, which are flattened and joined
 * into one string.
 */
const texts = () => screen.root.findAll(({ type }) => String(type) === 'Text').map(({ props }) => [props.children].flat(9).join(''));

function show(element: ReactElement, project: Partial<ProjectAnswer>, names: string[] = []) {
  const store = createStore();
  store.dispatch(setProject(project as ProjectAnswer));
  // The first person has no last name, so 'Ana' must appear alone while 'Ben' becomes 'Ben Li'.
  const assignees = names.map((name, id) => ({ id, first_name: name, last_name: id === 0 ? null : 'Li' }));
  store.dispatch(setRotamintProjectAssignees({ assignees }));
  render(<Provider store={store}>{element}</Provider>);
  return store;
}

/**
 * The start date begins with a small letter on purpose of the comparison below: alone on its line
 * it must appear as 'Mar 5 (Thu)', but after the time it stays 'mar 5 (Thu)'.
 */
const planned = { start_time: '9:00 AM', start_date: 'mar 5 (Thu)', end_time: '1:00 PM', end_date: 'Mar 6 (Fri)' };
const begun = {
  isAssignment: true,
  assignmentStartedDate: 'Mar 5',
  assignmentStartedTime: '9:07 AM',
  formattedAssignmentStartedDate: 'Mar 5',
};
const ended = { assignmentCompletedDate: 'Mar 6', assignmentCompletedTime: '12:40 PM', formattedAssignmentCompletedDate: 'Mar 6' };
const removal = 'Ask to be removed from this project';

// The last case has an empty end date, so the times come from the UTC values in the property's
// time zone. Tokyo is nine hours ahead: 23:30 on March 5 becomes 8:30 AM on March 6, and 01:00
// becomes 10:00 AM on the same day.
test.each<[string, Partial<ProjectAnswer>, string[]]>([
  ['an offer', planned, ['Start Time', '9:00 AM', 'Mar 5 (Thu)', 'Finish By', '1:00 PM', 'Mar 6 (Fri)']],
  [
    'a job without a start time',
    { ...planned, isAssignment: true, assignmentStartedDate: 'Mar 5' },
    ['Start Time', '9:00 AM', 'Mar 5 (Thu)', 'Finish By', '1:00 PM', 'Mar 6 (Fri)', removal],
  ],
  [
    'a job in progress',
    { ...planned, ...begun },
    [
      ...['Started', '9:07 AM', 'Mar 5', 'Requested Start', '9:00 AM, mar 5 (Thu)'],
      ...['Ended', 'In Progress', 'Mar 6 (Fri)', 'Requested End', '1:00 PM, Mar 6 (Fri)', removal],
    ],
  ],
  [
    'a completed job',
    { ...planned, ...begun, ...ended, completed: true },
    [
      ...['Started', '9:07 AM', 'Mar 5', 'Requested Start', '9:00 AM, mar 5 (Thu)'],
      ...['Ended', '12:40 PM', 'Mar 6', 'Requested End', '1:00 PM, Mar 6 (Fri)'],
    ],
  ],
  [
    'an offer without a formatted end date',
    { ...planned, end_date: '', projectStart: '2026-03-05T23:30:00Z', projectEnd: '2026-03-06T01:00:00Z', propertyTimezone: 'Asia/Tokyo' },
    ['Start Time', '8:30 AM', 'Mar 6 (Fri)', 'Finish By', '10:00 AM', 'Mar 6 (Fri)'],
  ],
])('shows the times of %s', (_, project, shown) => {
  show(<BoxHour />, project);
  // Texts without a letter, digit or underscore are left out of the comparison.
  expect(texts().filter((text) => /\w/.test(text))).toEqual(shown);
});

const start: ComponentProps<typeof ButtonStartProject> = {
  startedAt: null,
  allowComplete: false,
  allowedStartDate: 'Mar 5',
  allowedStartTime: '6:00 AM',
  propertyTimezone: 'Asia/Tokyo',
  locationExplainModalVisible: false,
  handleStartProject: jest.fn(),
  handleAskForLocationPermission: jest.fn(),
  handleCloseAndStart: jest.fn(),
  handleNavigateToEditProject: jest.fn(),
};

// The empty case keeps the base props: not started and not allowed to start, so a press must call
// no handler.
test.each([
  [{ startedAt: '2026-03-05T23:30:00Z' }, ['Continue this project', 'Started on Mar 6 (Fri), 08:30 AM'], 'handleNavigateToEditProject'],
  [{ allowComplete: true }, ['Ready to start this project?', "Don't press until you're ready to begin"], 'handleStartProject'],
  [{}, ['You can start on Mar 5.', 'This button will be enabled at 6:00 AM.'], undefined],
] as const)('shows the start button for %j', (props, shown, handler) => {
  // The handlers in `start` are shared by the cases, so calls from an earlier case would otherwise
  // be counted here.
  jest.clearAllMocks();
  render(<ButtonStartProject {...start} {...props} />);
  expect(texts()).toEqual(shown);
  fireEvent.press(screen.getByText(shown[0]));
  // Lists the names of the handlers that were called. Comparing the whole list also catches a
  // second handler that runs by mistake.
  const called = Object.entries(start).flatMap(([name, value]) => (jest.isMockFunction(value) && value.mock.calls.length ? name : []));
  expect(called).toEqual(handler ? [handler] : []);
});

test('an offer can expire while its page is open', () => {
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.parse('2026-03-05T12:59:00Z'));
  const store = show(<BottomBar isGhostProject onLayout={jest.fn()} />, { projectEnd: '2026-03-05T13:00:00Z' });
  expect(screen.queryByText('This project is expired')).toBeNull();
  // The clock goes from one minute before the end of the project to one minute after it.
  clock.mockReturnValue(Date.parse('2026-03-05T13:01:00Z'));
  // Moving the mocked clock renders nothing, so a change in the store triggers the new render.
  // `void` drops the dispatched action, so that `act` gets no return value.
  act(() => void store.dispatch(updateLoading(true)));
  expect(screen.getByText('This project is expired')).toBeOnTheScreen();
  clock.mockRestore();
});

test('shows all names of a crew after a press', () => {
  // With four names and a limit of two, the button must offer the remaining two.
  show(<RotamintAssigneesCard limit={2} hasAssigness />, {}, ['Ana', 'Ben', 'Cem', 'Dan']);
  expect(screen.getByText('Ana and Ben Li')).toBeTruthy();
  fireEvent.press(screen.getByText('And 2 more'));
  expect(screen.getByText('Ana, Ben Li, Cem Li and Dan Li')).toBeTruthy();
  fireEvent.press(screen.getByText('Show less'));
  expect(screen.getByText('Ana and Ben Li')).toBeTruthy();
});
