/*
 * Tests the report of the cleaner's own job with a store, a navigator and the modal and snackbar
 * providers around it, while `answerRequests` supplies the server's answers. `open` puts a started
 * job with two inventory items into a new store and renders the report on top of a 'Job' screen,
 * so that leaving it shows in the current route. The tests then operate the controls as a cleaner
 * would, and check the screen, the route, the store or the requests.
 */
import { NavigationContainer, StackActions } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { GenericModalProvider } from '../../../providers/GenericModalProvider';
import { SnackbarProvider } from '../../../providers/SnackbarProvider';
import { setProjectInventoryItems } from '../../../reducers/inventory';
import { setProject } from '../../../reducers/project';
import { createStore } from '../../../reducers/store';
import { answerRequests } from '../../../services/answerRequests';
import { http } from '../../../services/http';
import type { ProjectAnswer } from '../../../services/projects';
import { deviceEvents } from '../../../utils/deviceEvents';
import { navigationRef } from '../../../utils/navigation';
import { OwnReport, type OwnReportParams } from './OwnReport';

jest.mock('../../../platform/permissions', () => ({}));

const Stack = createStackNavigator();
const checklist = 'GET /api/3.0/contractors/assignments/project/3/checklist?new=true';
const save = 'POST /api/3.0/accounts/inventories/reports/3';
const checklistItems = [{ id: 1, description: 'Mop the floors', checked: 0, cleanerImages: [] }];
/**
 * Started and not completed, which is what makes the inventory tab show the editable form. Because
 * the inventory is required, `isCompletingProject` is enough to highlight missing quantities.
 */
const job = {
  id: 1,
  projectId: 3,
  isAssignment: true,
  startedAt: '2024-05-01T10:00:00Z',
  completedInventoryRequired: true,
} as ProjectAnswer;
/**
 * Towels are counted with the stepper and soap is estimated with the level selector, so the two
 * items cover both controls. Both start without a quantity.
 */
const towels = { id: 8, name: 'Towels', tracking_type: 'precise', quantity: null };
const inventory = [towels, { id: 9, name: 'Soap', tracking_type: 'estimate', quantity: null }];

/**
 * Answers that are passed in override the default one for the checklist, so a test can make a
 * chosen request fail. The returned `asked` is a function because it has to filter the recorded
 * requests at the time of the call, and so includes saves made after `open`.
 */
async function open(params: OwnReportParams, answers: Parameters<typeof answerRequests>[0] = {}) {
  const asked = answerRequests({ [checklist]: { data: { checklistItems } }, ...answers });
  const store = createStore();
  store.dispatch(setProject(job));
  store.dispatch(setProjectInventoryItems(inventory));
  render(
    <Provider store={store}>
      <GenericModalProvider>
        <SnackbarProvider>
          <NavigationContainer ref={navigationRef} initialState={{ routes: [{ name: 'Job' }, { name: 'Report' }] }}>
            <Stack.Navigator screenOptions={{ animation: 'none' }}>
              <Stack.Screen name="Job">{() => <Text>job</Text>}</Stack.Screen>
              <Stack.Screen name="Report">{() => <OwnReport {...params} />}</Stack.Screen>
            </Stack.Navigator>
          </NavigationContainer>
        </SnackbarProvider>
      </GenericModalProvider>
    </Provider>,
  );
  // Lets the first requests settle and the screen update before the test looks at it.
  await act(async () => {});
  return { asked: () => asked.filter(({ request }) => request === save), store };
}

/**
 * The async `act` also flushes promises that the press sets off, such as an answered save, so a
 * test can check the result right away.
 */
const press = (element: Parameters<typeof fireEvent.press>[0]) =>
  act(async () => {
    fireEvent.press(element);
  });
const plus = () => screen.getByTestId('numeric-stepper-plus-button-inventory-8');
const shown = () => navigationRef.getCurrentRoute()?.name;

// Keeps errors that are logged during the tests out of the output.
beforeEach(() => jest.spyOn(console, 'error').mockImplementation());

test('keeps entered quantities when the tab changes, and saves them with the full records', async () => {
  const { asked } = await open({ isInventoryTab: true, isCompletingProject: true });
  // Both quantities start as null, so two are missing. One press on plus sets the towels to 1,
  // which leaves the soap.
  expect(screen.getByText('2 items are not completed.')).toBeTruthy();
  await press(plus());
  expect(screen.getByText('1 item is not completed.')).toBeTruthy();
  await press(screen.getByText('Checklist'));
  await press(screen.getByText('Inventory'));
  await press(screen.getByTestId('inventory-level-9'));
  await press(screen.getByTestId('modal-selector-low'));
  await press(screen.getByTestId('inventory-save'));
  // The towels were entered before the tab changed and the soap after it. One request carries
  // both, each with its id, name and tracking type besides the quantity.
  expect(asked().map(({ body }) => body)).toEqual([
    {
      items: [
        { ...inventory[0], quantity: 1 },
        { ...inventory[1], quantity: 'low' },
      ],
    },
  ]);

  // The save has cleared the unsaved work, so the arrow leaves without asking.
  await press(screen.getByLabelText('checklist-details-back-arrow-button'));
  expect(shown()).toBe('Job');
});

test('restores unsaved quantities when the screen is opened again', async () => {
  const { store } = await open({ isInventoryTab: true });
  const value = () => screen.getByTestId('numeric-stepper-input-inventory-8').props.value;
  await press(plus());
  await act(async () => navigationRef.goBack());
  // Puts the server's list with its null quantities into the store again. The entered 1 has to win
  // over it when the report is opened anew.
  act(() => void store.dispatch(setProjectInventoryItems(inventory)));
  await act(async () => navigationRef.dispatch(StackActions.push('Report')));
  expect(value()).toBe('1');

  await press(screen.getByTestId('inventory-save'));
  await act(async () => navigationRef.goBack());
  // After the save, the project still has its place in `unsaved`, but no quantities are left in
  // it.
  expect(store.getState().inventory.unsaved).toEqual({ 3: {} });
});

test("drops an entry that equals the server's value, unless another value is in flight", async () => {
  const { store } = await open({ isInventoryTab: true });
  const entered = () => store.getState().inventory.unsaved[3];
  // The server's value is now 2. Plus makes it 3, which is kept as an entry, and minus returns to
  // 2, which removes the entry again.
  act(() => void store.dispatch(setProjectInventoryItems([{ ...towels, quantity: 2 }])));
  const minus = () => screen.getByTestId('numeric-stepper-minus-button-inventory-8');
  await press(plus());
  expect(entered()).toEqual({ 8: 3 });
  await press(minus());
  expect(entered()).toEqual({});
  const field = () => screen.getByTestId('numeric-stepper-input-inventory-8');
  // Emptying the field and typing 2 also ends at the server's value, so the empty text in between
  // must not leave an entry behind.
  for (const typed of ['', '2']) await act(async () => fireEvent.changeText(field(), typed));
  expect(entered()).toEqual({});

  await press(plus());
  let answer = () => {};
  // Holds the save open until the test calls `answer`, so that the quantity can change while the
  // request with 3 is under way.
  const post = jest.spyOn(http, 'post').mockReturnValueOnce(
    new Promise((resolve) => {
      answer = () => resolve({ data: {} });
    }),
  );
  await press(screen.getByTestId('inventory-save'));
  // Returns to 2, which still equals the quantity in the store, but not the 3 that the server is
  // about to have. If the entry were dropped here, the cleaner's last change would be lost. After
  // the answer, the store therefore has 3 as the saved quantity and 2 as the unsaved one.
  await press(minus());
  await act(async () => answer());
  post.mockRestore();
  expect([store.getState().inventory.items[0]?.quantity, entered()]).toEqual([3, { 8: 2 }]);
});

test('treats quantities entered during a save as unsaved', async () => {
  await open({ isInventoryTab: true });
  // Both presses share one `act`, so the plus is pressed before the answer to the save has been
  // handled. That answer must not clear the flag for the newer entry.
  await act(async () => {
    fireEvent.press(screen.getByTestId('inventory-save'));
    fireEvent.press(plus());
  });
  await press(screen.getByLabelText('checklist-details-back-arrow-button'));
  expect(screen.getByTestId('unsaved-work-save')).toBeTruthy();
});

// The first job ends through a device event that carries its `id`, 1, and not its `projectId`, 3.
// The second ends through a changed project in the store. In both cases the entry for the towels
// is still unsaved, yet the arrow leaves at once.
test.each<[string, (store: ReturnType<typeof createStore>) => void]>([
  ['was cancelled', () => deviceEvents.emit('ProjectGone', 1)],
  ['was completed on another phone', (store) => store.dispatch(setProject({ ...job, completed: true }))],
])("doesn't ask about unsaved work if the job %s", async (_, end) => {
  const { store } = await open({ isInventoryTab: true });
  await press(plus());
  act(() => end(store));
  await press(screen.getByLabelText('checklist-details-back-arrow-button'));
  expect(shown()).toBe('Job');
});

test('closes the question about unsaved work if a save ends meanwhile', async () => {
  await open({ isInventoryTab: true });
  jest.useFakeTimers();
  // The question is opened while the save is still running, so the end of the save has to take it
  // away.
  await act(async () => {
    fireEvent.press(screen.getByTestId('inventory-save'));
    fireEvent.press(screen.getByLabelText('checklist-details-back-arrow-button'));
  });
  expect(screen.queryByTestId('unsaved-work-save')).toBeNull();
  // Runs a second's worth of timers, so that the check below finds the backdrop gone as well as
  // the button.
  await act(() => jest.advanceTimersByTimeAsync(1000));
  jest.useRealTimers();
  expect(screen.queryByTestId('modal-backdrop')).toBeNull();
});

test('stays open with its entries if saving fails, and closes after a retry', async () => {
  const { store } = await open({ isInventoryTab: true }, { [save]: { status: 500 } });
  // Both quantities are missing, but without an attempt to complete the job there is no warning.
  expect(screen.queryByText(/are not completed/)).toBeNull();
  await press(plus());
  await press(screen.getByLabelText('checklist-details-back-arrow-button'));
  await press(screen.getByTestId('unsaved-work-save'));
  expect(shown()).toBe('Report');
  expect(screen.getByTestId('numeric-stepper-input-inventory-8')).toHaveProp('value', '1');

  // Replaces the earlier answers, so the save no longer gets status 500.
  answerRequests({});
  jest.useFakeTimers();
  await press(screen.getByLabelText('checklist-details-back-arrow-button'));
  await press(screen.getByTestId('unsaved-work-save'));
  await act(() => jest.advanceTimersByTimeAsync(1000));
  jest.useRealTimers();
  expect(shown()).toBe('Job');
  expect(store.getState().inventory.items[0]?.quantity).toBe(1);
});

test('can reload a checklist that failed to load', async () => {
  // A string in place of an answer makes the loading fail, which brings up the reload button. The
  // answers set next let the second attempt succeed.
  await open({}, { [checklist]: 'no connection' });
  answerRequests({ [checklist]: { data: { checklistItems } } });
  await press(screen.getByTestId('reload-button'));
  expect(screen.getByText('Mop the floors')).toBeTruthy();
});
