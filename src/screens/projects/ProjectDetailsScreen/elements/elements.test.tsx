/*
 * Tests elements of the project screen by what they render and what a press opens. `show` puts an
 * element into a Redux store, while navigation and analytics are mocked. Tests therefore read the
 * opened screens from the calls of `navigate`, which are cleared before each test because the file
 * shares one mock.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps, ReactElement } from 'react';
import { Provider as StoreProvider } from 'react-redux';
import { setImages } from '../../../../reducers/cleaningImages';
import { createStore } from '../../../../reducers/store';
import { track } from '../../../../services/analytics';
import type { PaymentRequest, PaymentRequestStatus } from '../../../../services/projects';
import { projectDetailsScreenTestIds as ids } from '../../../../utils/projectTestIds';
import { ElementAssociatedCleaning } from './ElementAssociatedCleaning';
import { ElementChecklist } from './ElementChecklist';
import { ElementCleaningImages } from './ElementCleaningImages';
import { ElementInventory } from './ElementInventory';
import { ElementPaymentRequest } from './ElementPaymentRequest';
import { ElementProblemDescription } from './ElementProblemDescription';
import { ElementProjectDetailScreen } from './ElementProjectDetailScreen';
import { ElementReportAProblem } from './ElementReportAProblem';

jest.mock('../../../../utils/navigation', () => ({ navigate: jest.fn() }));
/**
 * This is the same mock function that the elements import, so its calls can be read here.
 */
const { navigate } = jest.requireMock('../../../../utils/navigation');
jest.mock('../../../../services/analytics', () => ({ track: jest.fn() }));
// Otherwise `openedScreens` would also return the screens of earlier cases.
beforeEach(() => navigate.mockClear());

/**
 * Keeps the order of the calls and leaves out the parameters.
 */
const openedScreens = () => navigate.mock.calls.map(([name]: [string]) => name);
/**
 * The default store is created anew for each call, so tests don't share state. A test can pass a
 * store that is already filled, or use the returned one to check the state after a press.
 */
const show = (element: ReactElement, store = createStore()) => {
  render(<StoreProvider store={store}>{element}</StoreProvider>);
  return store;
};

const cleaning = { id: 1, key: 'cleaning', translated_key: 'Cleaning' };

/**
 * The base case has loaded and found no problems. The cases below override single props.
 */
const problems: ComponentProps<typeof ElementReportAProblem> = {
  totalProblemsCount: 0,
  loadingProblems: false,
  isAssignment: true,
  propertyId: 6,
  projectId: 5,
  isCleanerEnabledOnProperty: true,
};

// Only a loaded count of exactly 0 opens the form too. While loading, the count is still 0 from
// the base props, so `loadingProblems` alone keeps the form closed. In the last case, the explicit
// undefined replaces that 0.
test.each([
  ['there are none', {}, ['ProjectProblemsScreen', 'ProjectProblemCreationScreen']],
  ['there are two', { totalProblemsCount: 2 }, ['ProjectProblemsScreen']],
  ['they are loading', { loadingProblems: true }, ['ProjectProblemsScreen']],
  ['they failed to load', { totalProblemsCount: undefined }, ['ProjectProblemsScreen']],
])('if %s, a press on the problems opens the right screens', (_, state, opened) => {
  show(<ElementReportAProblem {...problems} {...state} />);
  fireEvent.press(screen.getByTestId(ids.REPORT_PROBLEM));
  // The order matters: the list has to be opened before the form, so that it lies below it.
  expect(openedScreens()).toEqual(opened);
  expect(navigate).toHaveBeenCalledWith('ProjectProblemsScreen', { propertyId: 6, projectId: 5, canEdit: true });
});

/**
 * The token is the text expected in the row: `request('draft')` reads "It is draft".
 */
const request = (label: PaymentRequestStatus['label']): PaymentRequest => ({ id: 1, status: { label, token: `It is ${label}` } });

// The last request in the array decides. Accepted followed by draft shows the draft and opens
// `PaymentRequestScreen`, while draft followed by pending opens the details. Null offers to add a
// request, and a request without a status still opens its details. `%#` prints the index of the
// case.
test.each<[PaymentRequest[] | null, string, string]>([
  [null, 'Add a request', 'PaymentRequestScreen'],
  [[request('accepted'), request('draft')], 'It is draft', 'PaymentRequestScreen'],
  [[request('draft'), request('pending')], 'It is pending', 'PaymentRequestDetailsScreen'],
  [[{ id: 1, status: null }], 'Reimbursement', 'PaymentRequestDetailsScreen'],
])('the last payment request is shown: %#', (paymentRequests, state, opened) => {
  show(<ElementPaymentRequest paymentRequests={paymentRequests} />);
  // `fireEvent` walks up from the text to the nearest element that handles a press.
  fireEvent.press(screen.getByText(state));
  expect(openedScreens()).toEqual([opened]);
  expect(track).toHaveBeenCalledWith('Click on "Reimbursement" item', { mobile: true });
});

// One press has two effects: it selects the problem in the store and passes its id and title to
// the screen.
test("the project's problem opens with its title", () => {
  const store = show(<ElementProblemDescription problem={{ id: 3, title: 'The shower drips' }} />);
  fireEvent.press(screen.getByTestId(ids.PROBLEM_DESCRIPTION_BUTTON));
  expect(store.getState().selectedProblem.id).toBe(3);
  expect(navigate).toHaveBeenCalledWith('ProjectProblemDetailsScreen', { title: 'The shower drips', problemId: 3 });
});

test("photos of the previously opened job aren't shown", () => {
  const store = createStore();
  const image = { id: 1, url: 'other.jpg', thumbnail: 'other.jpg' };
  // Stores two images under the id 77, which the element below isn't given. It must use its own
  // preview and the counter of 9 instead of these two.
  store.dispatch(setImages([image, { ...image, id: 2 }], 77));
  const preview = { small: 'own.jpg', full: 'own.jpg' };
  const props = { projectType: cleaning, isAssignment: true, startedAt: '2024-05-03T10:00:00Z', previewImages: [preview], imageCounter: 9 };
  show(<ElementCleaningImages {...props} />, store);
  expect(screen.getByText('9')).toBeOnTheScreen();
  // The image addresses are in props, not in visible text, so the whole tree is searched as a
  // string.
  expect(JSON.stringify(screen.toJSON())).toMatch('own.jpg');
  expect(JSON.stringify(screen.toJSON())).not.toMatch('other.jpg');
});

// Key pickup wins over the code if both are true. The code appears only with `showCode` and
// without pickup, and null means that nothing is rendered.
test.each([
  [true, true, 'Offsite Key Pickup: Pickup Details'],
  [true, false, 'Offsite Key Pickup: Pickup Details'],
  [false, true, 'Keylock Code: 4711#'],
  [false, false, null],
])('with key pickup %s and showCode %s, the row shows %s', (hasKeyPickup, showCode, text) => {
  show(<ElementProjectDetailScreen showCode={showCode} accessCode="4711#" shouldShowKeyNestIntegrationRow={() => hasKeyPickup} />);
  if (text) expect(screen.getByText(text)).toBeOnTheScreen();
  else expect(screen.toJSON()).toBeNull();
});

// An open checklist shows its title, a completed one its progress of 7 out of 12.
test.each([
  [false, 'Checklist: Ocean View'],
  [true, '7/12'],
])('with completed %s, the checklist row shows %s', (completed, text) => {
  const open = jest.fn();
  show(
    <ElementChecklist
      checklistTitle="Ocean View"
      checklistItemsChecked={7}
      checklistItemsTotal={12}
      completed={completed}
      completedChecklistRequired
      navigateToChecklistAndInventoryScreen={open}
    />,
  );
  fireEvent.press(screen.getByText(text));
  fireEvent.press(screen.getByTestId(ids.CHECKLIST_MANDATORY_PILL));
  // The row and the pill are pressed one after the other. Each press must call the handler exactly
  // once, with `false`.
  expect(open.mock.calls).toEqual([[false], [false]]);
});

// The inventory needs both a cleaning project and at least one item. The items can be empty
// objects, because the test only looks at their number.
test.each([
  ['cleaning', 2, true],
  ['cleaning', 0, false],
  ['inspection', 2, false],
])('with type %s and %d items, the inventory is shown: %s', (key, count, isShown) => {
  show(
    <ElementInventory
      inventoryItems={Array(count).fill({})}
      loadingInventory={false}
      projectType={{ ...cleaning, key }}
      completedInventoryRequired={false}
      navigateToChecklistAndInventoryScreen={() => {}}
    />,
  );
  // `queryByText` returns null instead of throwing, so one line covers both outcomes.
  expect(screen.queryByText('2 items') !== null).toBe(isShown);
});

// The name is passed in each case but appears only if there are both an assignment and a cleaner's
// id.
test.each([
  [4, 7, 'Maria Santos'],
  [4, undefined, 'Unassigned'],
  [null, 7, 'Unassigned'],
])('with assignment %s and cleaner %s, the cleaning shows %s', (assignmentId, contractorUserId, text) => {
  // `as const` keeps the status a literal type instead of widening it to `string`.
  const cleaningProject = {
    id: 9,
    projectId: 9,
    assignmentId,
    status: 'requested' as const,
    projectStart: '',
    projectEnd: '',
    project_type: cleaning,
    propertyAlias: 'Loft',
  };
  show(<ElementAssociatedCleaning contractorName="Maria Santos" contractorUserId={contractorUserId} cleaningProject={cleaningProject} />);
  // A requested cleaning reads "Not started", whether or not somebody is assigned.
  expect(screen.getByTestId(ids.ASSOCIATED_CLEANING_STATUS)).toHaveTextContent('Not started');
  expect(screen.getByText(text)).toBeOnTheScreen();
});
