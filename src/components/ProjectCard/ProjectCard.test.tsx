import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider as StoreProvider } from 'react-redux';
import { createStore } from '../../reducers/store';
import type { CalendarEvent } from '../../services/projects';
import { correctNow } from '../../utils/date';
import { ProjectCard } from '.';

const tomorrow = new Date(Date.now() + 86_400_000).toISOString();
const yesterday = new Date(Date.now() - 86_400_000).toISOString();

const offer: CalendarEvent = {
  id: 5,
  projectId: 105,
  status: 'requested',
  projectStart: tomorrow,
  projectEnd: tomorrow,
  project_type: { id: 1, key: 'cleaning', translated_key: 'Cleaning' },
  propertyAlias: 'Ocean View Loft',
  formattedProjectStartDateString: 'Wed, Mar 5',
  projectStartTimeString: '2:05 PM',
  formattedProjectEndDateString: 'mié, 5 mar',
  projectEndTimeString: '12:30 AM',
};
const started = { formattedAssignmentStartDateString: 'Thu, Mar 6', formattedAssignmentStartTimeString: '9:00 AM' };
const completed = { formattedAssignmentCompleteDateString: 'Fri, Mar 7', formattedAssignmentCompleteTimeString: 'noon' };

function renderCard(event: Partial<CalendarEvent>, usesMilitaryTime?: boolean) {
  const store = createStore();
  const navigate = jest.fn();
  render(
    <StoreProvider store={store}>
      <ProjectCard event={{ ...offer, ...event }} navigate={navigate} usesMilitaryTime={usesMilitaryTime} testIdIndex={2} />
    </StoreProvider>,
  );
  return { store, navigate };
}

test.each<[Partial<CalendarEvent>, string]>([
  [{ projectEnd: yesterday }, 'Expired'],
  [{ accepted: true, projectEnd: yesterday, status: 'not_started' }, 'Accepted'],
  [{ accepted: true, completed: true, status: 'completed' }, 'Completed'],
])('a project with %j is shown as %s', (event, text) => {
  renderCard(event);
  expect(screen.getByTestId('project-details-card-2-status')).toHaveTextContent(text);
  expect(screen.queryByTestId('accept-project-button-2')).toBeNull();
});

test("an offer ends by the server's time while its card is shown", () => {
  jest.useFakeTimers();
  correctNow(3_600_000);
  renderCard({ projectEnd: new Date(Date.now() + 3_630_000).toISOString() });
  screen.getByText('Accept');
  act(() => jest.advanceTimersByTime(60_000));
  expect(screen.getByText('Expired')).toBeVisible();
  correctNow(0);
  jest.useRealTimers();
});

test('an open offer can be accepted or opened', () => {
  const { store, navigate } = renderCard({});
  fireEvent.press(screen.getByTestId('accept-project-button-2'));
  expect(store.getState().project).toMatchObject({ showConfirmAcceptModal: true, projectOfferId: 5 });
  fireEvent.press(screen.getByTestId('project-details-card-2'));
  expect(navigate).toHaveBeenCalledWith(5, 105, false);
});

test.each<[Partial<CalendarEvent>, boolean, string]>([
  [{}, false, 'Start: Wed, Mar 5 • 2:05 PM\nEnd: Mié, 5 mar • 12:30 AM'],
  [{}, true, 'Start: Wed, Mar 5 • 14:05\nEnd: Mié, 5 mar • 00:30'],
  [{ projectStartTimeString: undefined }, true, 'Start: Wed, Mar 5\nEnd: Mié, 5 mar • 00:30'],
  [{ status: 'completed', ...started, ...completed }, true, 'Started: Thu, Mar 6 • 09:00\nEnded: Fri, Mar 7 • noon'],
])('the times of %j are formatted (24-hour clock: %s)', (event, usesMilitaryTime, text) => {
  renderCard(event, usesMilitaryTime);
  expect(screen.getByText(text)).toBeOnTheScreen();
});
