import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { downloads } from '../../../platform/downloads';
import { shareFiles } from '../../../platform/share';
import { SnackbarProvider } from '../../../providers/SnackbarProvider';
import { addNewImageToChecklistItem, setChecklistItems } from '../../../reducers/checklist';
import { setProject } from '../../../reducers/project';
import { createStore } from '../../../reducers/store';
import { answerRequests } from '../../../services/answerRequests';
import type { ChecklistItemRecord } from '../../../services/job';
import type { ProjectAnswer } from '../../../services/projects';
import { navigationRef } from '../../../utils/navigation';
import { ChecklistAndInventoryPhotos } from '.';
import { ChecklistAndInventoryPhotosTestIDs as ids } from './testIds';

jest.mock('../../../platform/downloads', () => ({ downloads: { fetch: jest.fn(async (_, name) => name), remove: jest.fn() } }));
jest.mock('../../../platform/share', () => ({ shareFiles: jest.fn() }));
jest.mock('../../../platform/permissions', () => ({}));

const Stack = createStackNavigator();
const item = {
  id: 7,
  description: 'Clean the oven',
  cleanerImages: [{ id: 70, url: '/a/photo.jpg' }, { id: 71, url: '/b/photo.jpg', type: 'video' }, { uri: 'local' }],
} as unknown as ChecklistItemRecord;

function open(params: object = {}) {
  const store = createStore();
  store.dispatch(setProject({ id: 1, projectId: 3, isAssignment: true } as ProjectAnswer));
  store.dispatch(setChecklistItems([item], 3));
  store.dispatch(addNewImageToChecklistItem(7, { uri: 'local' }, 3));
  const photos = { name: 'Photos', params: { projectId: 3, checklistItem: item, selectedImageIndex: 0, propertyAlias: 'Loft', ...params } };
  render(
    <Provider store={store}>
      <SnackbarProvider>
        <NavigationContainer ref={navigationRef} initialState={{ routes: [{ name: 'Job' }, { name: 'Report' }, photos] }}>
          <Stack.Navigator screenOptions={{ animation: 'none' }}>
            {['Job', 'Report', 'ChecklistScreen'].map((name) => (
              <Stack.Screen key={name} name={name}>
                {() => <Text>{name}</Text>}
              </Stack.Screen>
            ))}
            <Stack.Screen name="Photos">{({ route }) => <ChecklistAndInventoryPhotos route={route as never} />}</Stack.Screen>
          </Stack.Navigator>
        </NavigationContainer>
      </SnackbarProvider>
    </Provider>,
  );
}

const press = (id: string) =>
  act(async () => {
    fireEvent.press(screen.getByTestId(id));
  });
const mark = (...places: number[]) => Promise.all(places.map((place) => press(`${ids.PHOTO}-${place}-mark`)));
const place = () => [navigationRef.getRootState()?.routes.length, navigationRef.getCurrentRoute()] as const;

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(console, 'error').mockImplementation();
  jest.mocked(shareFiles).mockResolvedValue(true);
});

test('gives shared files unique names, and reports their number on the checklist', async () => {
  open({ isStatic: true });
  expect(screen.queryByTestId(ids.DELETE_PHOTO_BUTTON)).toBeNull();
  await press('checklist-photos-select-all');
  await press(ids.SHARE_IMAGES_BUTTON);
  expect(jest.mocked(shareFiles).mock.calls[0]?.[1].map(({ name }) => name)).toEqual(['70.jpg', '71.mp4']);
  // The other app reads the files only after it has opened.
  expect(downloads.remove).not.toHaveBeenCalled();
  const [count, route] = place();
  expect(count).toBe(2);
  expect(route).toMatchObject({
    name: 'ChecklistScreen',
    params: {
      modalProp: 'SHARED',
      isStatic: true,
      propertyAlias: 'Loft',
      formattedTranslationSharedCountImages: 'You successfully sent 2 images.',
    },
  });
});

test('stays open if sharing is cancelled, and reports a failure', async () => {
  open();
  await mark(0);
  jest.mocked(shareFiles).mockResolvedValueOnce(false).mockRejectedValueOnce(new Error('no space'));
  await press(ids.SHARE_IMAGES_BUTTON);
  expect(screen.queryByText(/^Something went wrong/)).toBeNull();
  await press(ids.SHARE_IMAGES_BUTTON);
  expect(screen.getByText(/^Something went wrong/)).toBeTruthy();
  expect(place()[1]?.name).toBe('Photos');
});

test("doesn't delete a photo that is still uploading", async () => {
  open();
  await press(ids.DELETE_PHOTO_BUTTON);
  expect(screen.queryByTestId('checklist-photos-confirm-delete')).toBeNull();
  const asked = answerRequests({});
  await mark(2);
  await press(ids.DELETE_PHOTO_BUTTON);
  await press('checklist-photos-confirm-delete');
  expect(asked).toEqual([]);
  expect(place()[1]?.name).toBe('Photos');
  expect(screen.getByText('Your photos are uploading')).toBeTruthy();

  await mark(1);
  await press(ids.DELETE_PHOTO_BUTTON);
  await press('checklist-photos-confirm-delete');
  expect(place()[1]?.params).toMatchObject({ formattedTranslationDeletedCountImagesModal: 'You successfully deleted 1 image.' });
});

test.each([
  ['belongs to an inspected job', { projectId: 4 }],
  ['has unsaved entries', { isScreenKept: true }],
])('closes only the photos if the checklist below %s', async (_, params) => {
  open(params);
  await mark(0);
  await press(ids.SHARE_IMAGES_BUTTON);
  expect(place()[1]?.name).toBe('Report');
  expect(screen.getByText('You successfully sent 1 image.')).toBeTruthy();
});
