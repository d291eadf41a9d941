import { useNavigation, useRoute } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { AppState } from 'react-native';
import { Provider } from 'react-redux';
import { showAlert } from '../../../platform/alert';
import { GenericModalProvider } from '../../../providers/GenericModalProvider';
import { SnackbarProvider } from '../../../providers/SnackbarProvider';
import { addNewImageToChecklistItem, replaceChecklistItemImage } from '../../../reducers/checklist';
import { enterQuantity, setProjectInventoryItems } from '../../../reducers/inventory';
import { setProject, updateChangeReason, updateStartedAt } from '../../../reducers/project';
import { createStore } from '../../../reducers/store';
import { answerRequests } from '../../../services/answerRequests';
import type { InventoryItem } from '../../../services/job';
import type { ProjectAnswer } from '../../../services/projects';
import { dayjs } from '../../../utils/date';
import { navigate } from '../../../utils/navigation';
import { projectDetailsScreenTestIds as ids } from '../../../utils/projectTestIds';
import { Checklist } from '../ChecklistScreen';
import { EditProjectInfo } from '../EditProjectInfoScreen';
import { EditProject } from '.';

jest.mock('@react-navigation/native', () => ({ useNavigation: jest.fn(), useRoute: jest.fn(), useIsFocused: () => true }));
jest.mock('../../../platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('../../../platform/permissions', () => ({ permissions: { location: { status: async () => 'denied' } } }));
jest.mock('../../../utils/navigation', () => ({ navigate: jest.fn(), navigationRef: {} }));

const inventory = [{ id: 8, name: 'Towels', tracking_type: 'precise', quantity: null }];
const job = {
  id: 1,
  projectId: 3,
  isAssignment: true,
  projectType: { id: 1, key: 'cleaning', translated_key: 'Cleaning' },
  previewImages: [],
  imageCounter: 0,
  checklistId: 6,
  checklistItemsChecked: 2,
  checklistItemsTotal: 2,
  completedChecklistRequired: true,
};
const record = 'GET /api/3.0/contractors/assignments/1';
const medias = 'GET /api/3.0/contractors/assignments/1/medias';
const checklist = 'GET /api/3.0/contractors/assignments/project/3/checklist?new=true';
const report = 'GET /api/3.0/accounts/inventories/reports/3';
const complete = 'POST /api/1.0/contractors/complete-assignment/1';

/** Each visit gets its own route key. */
let visits = 0;

async function open(
  fields: object,
  Screen: typeof EditProject = EditProject,
  quantity: InventoryItem['quantity'] = 1,
  answers: Parameters<typeof answerRequests>[0] = {},
) {
  const project = { ...job, ...fields };
  const items = inventory.map((item) => ({ ...item, quantity }));
  const { checklistItemsChecked, checklistItemsTotal } = project;
  const tasks = Array.from({ length: checklistItemsTotal }, (_, i) => ({ id: i, checked: i < checklistItemsChecked ? 1 : 0 }));
  const asked = answerRequests({
    [record]: { data: project },
    [medias]: { data: [] },
    [checklist]: { data: { checklistItems: [{ id: 9, is_subtitle: 1, checked: 1 }, ...tasks] } },
    [report]: { data: items },
    [complete]: { status: 422, data: { message: 'Too early' } },
    ...answers,
  });
  const navigation = { isFocused: () => true, addListener: () => () => {}, setOptions: () => {}, goBack: () => rerender(view()) };
  jest.mocked(useNavigation).mockReturnValue(navigation);
  visits += 1;
  jest.mocked(useRoute).mockReturnValue({ name: 'A', key: `visit ${visits}`, params: undefined });
  const store = createStore();
  store.dispatch(setProject(project as unknown as ProjectAnswer));
  store.dispatch(setProjectInventoryItems(items));
  const view = (shown?: ReactElement) => (
    <Provider store={store}>
      <GenericModalProvider>
        <SnackbarProvider>{shown}</SnackbarProvider>
      </GenericModalProvider>
    </Provider>
  );
  const { rerender } = render(view(<Screen route={{ params: undefined }} />));
  await act(async () => {});
  return { asked, store };
}

const press = (id: string) =>
  act(async () => {
    fireEvent.press(screen.getByTestId(id));
  });

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(console, 'error').mockImplementation();
  jest.mocked(showAlert).mockResolvedValue('yes');
});

const hourly = { chargeType: 'HOURLY' };
const needsInventory = { completedInventoryRequired: true };

test.each([
  ['requires the checklist first', { checklistItemsChecked: 1, ...needsInventory }, null, 'Checklist is required', 0],
  ['requires the inventory after the checklist', { ...needsInventory, ...hourly }, null, 'Inventory is required.', 0],
  ['requires an inventory only for cleanings', { ...needsInventory, projectType: { key: 'maintenance' } }, null, 'Completing Project', 1],
  ["doesn't require an optional checklist", { checklistItemsChecked: 1, completedChecklistRequired: false }, null, 'Completing Project', 1],
])('completing a job %s', async (_, fields, quantity, title, requests) => {
  const { asked } = await open(fields, EditProject, quantity);
  await press(ids.COMPLETE_PROJECT);
  const alert = jest.mocked(showAlert).mock.calls[0]?.[0].title;
  if (alert) expect(alert).toBe(title);
  else expect(screen.getByText(title)).toBeTruthy();
  expect(asked.filter(({ request }) => request === complete)).toHaveLength(requests);
});

test.each<[string, InventoryItem['quantity'], object, string]>([
  ['is incomplete if a quantity was cleared', '', {}, 'Inventory is required.'],
  ['is ignored if the property was deleted', null, { propertyIsDeleted: true }, 'Completing Project'],
])('a required inventory %s', async (_, quantity, fields, title) => {
  await open({ ...needsInventory, ...fields }, EditProject, quantity);
  await press(ids.COMPLETE_PROJECT);
  expect(jest.mocked(showAlert).mock.calls[0]?.[0].title).toBe(title);
});

const counts = 'POST /api/3.0/accounts/inventories/reports/3';

test.each<[string, number | '', Parameters<typeof answerRequests>[0][string], string[]]>([
  ['is saved before the job is completed', 2, {}, ['Completing Project']],
  ['is incomplete if one of them was cleared', '', {}, ['Inventory is required.']],
  ["stops the completion if it can't be saved", 2, 'no connection', []],
])('with unsaved quantities, a required inventory %s', async (_, quantity, answer, titles) => {
  const { asked, store } = await open(needsInventory, EditProject, null, { [counts]: answer });
  act(() => void store.dispatch(enterQuantity(3, 8, quantity)));
  await press(ids.COMPLETE_PROJECT);
  expect(asked.filter(({ request }) => request === counts)).toHaveLength(1);
  expect(jest.mocked(showAlert).mock.calls.map(([{ title }]) => title)).toEqual(titles);
});

test.each<[string, InventoryItem[], Parameters<typeof answerRequests>[0][string], string[]]>([
  ['are sent before the job is completed', inventory, {}, [counts, complete]],
  ["are sent even if the inventory isn't loaded", [], {}, [counts, complete]],
  ["don't stop the completion if the server refuses them twice", inventory, { status: 422 }, [counts, counts, complete]],
  ["don't stop the completion without a connection", inventory, 'no connection', [counts, complete]],
])('unsaved quantities %s', async (_, loaded, answer, requests) => {
  const { asked, store } = await open({}, EditProject, null, { [complete]: {}, [counts]: answer });
  act(() => {
    store.dispatch(setProjectInventoryItems(loaded));
    store.dispatch(enterQuantity(3, 8, 2));
  });
  await press(ids.COMPLETE_PROJECT);
  const sent = asked.filter(({ request }) => request.startsWith('POST'));
  expect(sent.map(({ request }) => request)).toEqual(requests);
  expect(sent[0]?.body).toEqual({ items: [{ ...inventory[0], quantity: 2 }] });
});

test.each([
  ['is loaded before the job is completed', { data: inventory }, 'Inventory is required.'],
  ["doesn't stop the completion if it can't be loaded", 'no connection' as const, 'Completing Project'],
])('a required inventory %s', async (_, answer, title) => {
  const { store } = await open(needsInventory, EditProject, null, { [report]: 'no connection' });
  act(() => void store.dispatch(setProjectInventoryItems([])));
  answerRequests({ [report]: answer });
  await press(ids.COMPLETE_PROJECT);
  expect(jest.mocked(showAlert).mock.calls[0]?.[0].title).toBe(title);
});

test.each([
  ['plain text', 'Rooms < 2 can’t be completed yet', 'Rooms < 2 can’t be completed yet'],
  ['a text with a link', 'Finish the <a href="https://example.com">checklist</a> <b>first</b>', 'Finish the checklist first'],
  ['JSON', { message: 'Too early' }, 'Too early'],
  ['an HTML page', '<!DOCTYPE html>\n<h1>Bad Gateway</h1>', /^Something went wrong/],
])('a refused completion shows an error when the response is %s', async (_, data, shown) => {
  const { asked } = await open({}, EditProject, 1, { [complete]: { status: 422, data } });
  await press(ids.COMPLETE_PROJECT);
  screen.getByText(shown);
  // The reloads afterwards are silent, because their messages would replace this one.
  const loads = asked.slice(asked.findIndex(({ request }) => request === complete) + 1);
  expect(loads.map(({ config }) => config.errorHandle)).toEqual([false, false, false]);
});

test.each([6, null])('a cancelled job is shown as no longer available, with the checklist ID %s', async (checklistId) => {
  await open({ checklistId }, EditProject, 1, { [record]: { status: 404 } });
  screen.getByText('This project is no longer available');
});

test('completing an hourly job opens the screen for its times', async () => {
  await open(hourly);
  await press(ids.COMPLETE_PROJECT);
  expect(navigate).toHaveBeenCalledWith('MarkAsCompletedScreen');
});

test('the last photo upload updates the progress without showing a loader', async () => {
  const { store } = await open({ checklistItemsChecked: 1 }, EditProject, 1, { [checklist]: 'no connection' });
  const image = { uri: 'file:a.jpg' };
  act(() => void store.dispatch(addNewImageToChecklistItem(7, image, 3)));
  answerRequests({ [record]: { data: job } });
  act(() => void store.dispatch(replaceChecklistItemImage(7, { id: 70, url: '/70.jpg' }, image, 3)));
  expect(screen.getByText('1/2 done')).toBeTruthy();
  await act(async () => {});
  expect(screen.getByText('2/2 done')).toBeTruthy();
});

test('a photo upload reloads the job, but not the checklist', async () => {
  const { store } = await open({});
  const image = { uri: 'file:a.jpg' };
  act(() => void store.dispatch(addNewImageToChecklistItem(0, image, 3)));
  const asked = answerRequests({ [record]: { data: job } });
  act(() => void store.dispatch(replaceChecklistItemImage(0, { id: 70, url: '/70.jpg' }, image, 3)));
  await act(async () => {});
  expect(asked.map(({ config }) => `GET ${config.url}`)).toEqual([record]);
});

test("the project's previews are shown if its photos fail to load", async () => {
  const photo = { id: 4, small: '/4-small.jpg', full: '/4.jpg' };
  await open({ previewImages: [photo], imageCounter: 7 }, EditProject, 1, { [medias]: 'no connection' });
  expect(screen.getByText('7 images')).toBeTruthy();
  expect(screen.getByTestId('cleaning-image-0')).toBeTruthy();
});

test("the checklist screen loads the checklist if the store doesn't contain it", async () => {
  const { store } = await open({}, Checklist);
  expect(store.getState().checklist.projectId).toBe(3);
});

test('the info screen completes a job only after its inventory is counted', async () => {
  const { store } = await open({ checklistItemsTotal: 0 }, EditProjectInfo, null);
  await press('job-complete-project');
  expect(showAlert).not.toHaveBeenCalled();
  act(() => void store.dispatch(setProjectInventoryItems([{ id: 8, name: 'Towels', tracking_type: 'precise', quantity: 0 }])));
  await press('job-complete-project');
  expect(showAlert).toHaveBeenCalledTimes(1);
});

test('a changed start time and its reason are restored after Android has killed the app', async () => {
  const follow = jest.spyOn(AppState, 'addEventListener');
  AppState.currentState = 'active';
  const picked = dayjs('2024-05-01T09:30:00Z');
  const first = await open(hourly);
  act(() => {
    first.store.dispatch(updateStartedAt(picked));
    first.store.dispatch(updateChangeReason('The key was late'));
  });
  AppState.currentState = 'background';
  for (const [, change] of follow.mock.calls) act(() => change('background'));
  await act(async () => screen.unmount());
  AppState.currentState = 'active';
  const { store } = await open(hourly);
  expect(store.getState().project).toMatchObject({ finishedAt: null, changeReason: 'The key was late' });
  expect(picked.isSame(store.getState().project.startedAt)).toBe(true);
});
