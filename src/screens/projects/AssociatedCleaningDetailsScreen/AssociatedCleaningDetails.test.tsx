import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { answerRequests } from '../../../services/answerRequests';
import type { CalendarEvent, ProjectAnswer } from '../../../services/projects';
import { AssociatedCleaningDetails } from '.';
import { associatedCleaningDetailsTestIds as ids } from './testIds';

const mockNavigation = { setOptions: jest.fn() };
jest.mock('@react-navigation/native', () => ({ useNavigation: () => mockNavigation, useIsFocused: () => true }));
jest.mock('../../../utils/navigation', () => ({ navigate: jest.fn() }));
const { navigate } = jest.requireMock('../../../utils/navigation');

const assignment = 'GET /api/3.0/contractors/assignments/7';
const offer = 'GET /api/3.0/contractors/project-offers/3';
const checklist = 'GET /api/3.0/contractors/assignments/project/5/checklist?new=true';
const inventory = 'GET /api/3.0/accounts/inventories/reports/5';
const problems = 'GET /api/3.0/contractors/problems';

const record: Partial<ProjectAnswer> = {
  projectId: 5,
  propertyId: 6,
  propertyAlias: 'Ocean View Loft',
  isAssignment: true,
  contractorName: 'Maximiliana Featherstone-Montgomery',
  contractorUserId: 9,
  projectStatus: 'in_progress',
  guests: { arrivesAtRaw: '2026-03-05', arrivesAt: 'Mar 5' },
};
const answers = {
  [assignment]: { data: record },
  [offer]: { data: { ...record, isAssignment: false } },
  [checklist]: { data: { title: 'Loft', checklistItems: [{ id: 1 }] } },
  [inventory]: { data: [] },
  [problems]: { data: { data: [], total: 3 } },
};

async function open(cleaningProject: Partial<CalendarEvent>) {
  render(<AssociatedCleaningDetails route={{ params: { cleaningProject: cleaningProject as CalendarEvent } }} />);
  await act(async () => {});
}

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(console, 'error').mockImplementation();
});

test('a cleaning shows its status and opens its checklist', async () => {
  answerRequests(answers);
  await open({ assignmentId: 7, offerId: 3 });
  for (const text of [/^Teammate: Maximiliana Featherstone-Montg\.\.\.$/, 'Started:', 'In Progress', 'No items', '3 problems']) {
    expect(screen.getByText(text)).toBeTruthy();
  }
  expect(screen.getByTestId(ids.NEXT_BOOKING_INFO)).toHaveTextContent('Next booking info: arrives Mar 5');
  fireEvent.press(screen.getByTestId(ids.CHECKLIST_BUTTON));
  expect(navigate).toHaveBeenCalledWith(
    'ChecklistAndInventoryScreen',
    expect.objectContaining({ isStatic: true, cleaningInspectionChecklist: { title: 'Loft', items: [{ id: 1 }] } }),
  );
});

test('an unassigned cleaning loads its offer', async () => {
  answerRequests(answers);
  await open({ assignmentId: null, offerId: 3 });
  expect(screen.getByText('Teammate: Unassigned')).toBeTruthy();
  expect(screen.queryByTestId(ids.CONTRACTOR_CHAT_BUTTON)).toBeNull();
});

test('a cleaning without a checklist shows an empty one', async () => {
  answerRequests({ ...answers, [checklist]: { data: [] } });
  await open({ assignmentId: 7 });
  fireEvent.press(screen.getByTestId(ids.CHECKLIST_BUTTON));
  const report = expect.objectContaining({ cleaningInspectionChecklist: { items: [] } });
  expect(navigate).toHaveBeenCalledWith('ChecklistAndInventoryScreen', report);
});

test('a report that fails to load is hidden, and a cleaning that fails can be reloaded', async () => {
  answerRequests({ ...answers, [inventory]: { status: 500 } });
  await open({ assignmentId: 7 });
  expect(screen.getByTestId(ids.CHECKLIST_BUTTON)).toBeTruthy();
  expect(screen.queryByTestId(ids.INVENTORY_BUTTON)).toBeNull();
  screen.unmount();

  answerRequests({ ...answers, [assignment]: 'no connection' });
  await open({ assignmentId: 7 });
  answerRequests(answers);
  await act(async () => fireEvent.press(screen.getByTestId('reload-button')));
  expect(screen.getByText('Ocean View Loft')).toBeTruthy();
});
