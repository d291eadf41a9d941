import { useNavigation, useRoute } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { permissions } from '../../platform/permissions';
import { GenericModalProvider } from '../../providers/GenericModalProvider';
import { SnackbarProvider } from '../../providers/SnackbarProvider';
import { createStore } from '../../reducers/store';
import { answerRequests } from '../../services/answerRequests';
import type { ChecklistItemRecord } from '../../services/job';
import { navigate } from '../../utils/navigation';
import { UIWrapper } from '../UIWrapper';
import { ChecklistView } from '.';

jest.mock('@react-navigation/native', () => ({ useNavigation: jest.fn(), useRoute: jest.fn(), useIsFocused: () => true }));
jest.mock('../../platform/permissions', () => ({ permissions: { camera: { request: jest.fn() }, microphone: { request: jest.fn() } } }));
jest.mock('../../utils/navigation', () => ({ navigate: jest.fn() }));

const item = (id: number, fields: Partial<ChecklistItemRecord>) =>
  ({ id, description: `Task ${id}`, checked: 0, cleanerImages: [], ...fields }) as unknown as ChecklistItemRecord & { cleanerImages: [] };

const media = [1, 2, 3, 4, 5].map((id) => (id === 4 ? { uri: 'local' } : { id, url: `${id}` })) as never;
const items = [
  item(0, { is_subtitle: 1, description: 'Kitchen' }),
  item(1, { checked: 1 }),
  item(2, { checked: 1, image_required: 1 }),
  item(3, { note_required: 1, photo_url: '0', cleanerImages: media }),
];

let isInFront = true;
const project = { projectId: 5, checklistTitle: 'Oven first', completedChecklistRequired: true };

function show(props: object = {}, params: object = {}) {
  jest.mocked(useRoute).mockReturnValue({ name: 'A', key: 'a', params });
  jest.mocked(useNavigation).mockReturnValue({ isFocused: () => isInFront });
  render(
    <Provider store={createStore()}>
      <GenericModalProvider>
        <SnackbarProvider>
          <UIWrapper>
            <ChecklistView checklist={{ items }} project={project} {...props} />
          </UIWrapper>
        </SnackbarProvider>
      </GenericModalProvider>
    </Provider>,
  );
}

const press = (id: string) =>
  act(async () => {
    fireEvent.press(screen.getByTestId(id));
  });

beforeEach(() => {
  jest.clearAllMocks();
  isInFront = true;
  jest.mocked(permissions.camera.request).mockResolvedValue('granted');
  jest.mocked(permissions.microphone.request).mockResolvedValue('granted');
});

test('a checkbox is hidden during its request and returns after an error', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  answerRequests({ 'POST /api/3.0/contractors/assignments/project/5/checklistItem/1/update-status': { status: 500 } });
  show();
  const box = 'checklist-details-item-1-checkbox';
  fireEvent.press(screen.getByTestId(box));
  expect(screen.queryByTestId(box)).toBeNull();
  await act(async () => {});
  expect(screen.getByTestId(box)).toBeTruthy();
});

test('a ticked item without its required photo counts as incomplete', () => {
  show({}, { highlightUncheckedItems: true });
  expect(screen.getByText('2 items are not completed.')).toBeTruthy();
  expect(screen.getByText('KITCHEN')).toBeTruthy();
  expect(screen.getByText('+2')).toBeTruthy();
  expect(screen.queryByTestId('checklist-guidance-photo')).toBeNull();
});

test('a read-only checklist has neither checkboxes nor menus', () => {
  show({ isStatic: true });
  expect(screen.queryByTestId(/checkbox|options/)).toBeNull();
  fireEvent.press(screen.getByTestId('checklist-details-item-3-image-1'));
  expect(navigate).toHaveBeenCalledWith(
    'ChecklistAndInventoryPhotosScreen',
    expect.objectContaining({ isStatic: true, selectedImageIndex: 1, imagesMaxCounter: 5 }),
  );
});

test('only the first required photo is explained, and the camera opens only once', async () => {
  jest.useFakeTimers();
  show();
  const camera = 'checklist-details-item-2-checkbox';
  jest.mocked(navigate).mockImplementation(() => {
    isInFront = false;
  });
  await press(camera);
  await press('proto-required-modal-button-take-photo');
  expect(navigate).not.toHaveBeenCalled();
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(navigate).toHaveBeenCalledTimes(1);
  const opened = jest.mocked(navigate).mock.calls[0]?.[1] as { setShowZelmoCamera: (isShown: boolean) => void };

  await press(camera);
  await press('checklist-details-item-3-camera');
  expect(navigate).toHaveBeenCalledTimes(1);
  isInFront = true;
  act(() => opened.setShowZelmoCamera(false));
  await press(camera);
  expect(navigate).toHaveBeenCalledTimes(2);
  jest.useRealTimers();
});

test.each<[string, number, () => void]>([
  ['a refused permission', 1, () => jest.mocked(permissions.microphone.request).mockResolvedValue('denied')],
  [
    'the screen lost focus during the request',
    0,
    () =>
      jest.mocked(permissions.camera.request).mockImplementationOnce(async () => {
        isInFront = false;
        return 'granted';
      }),
  ],
])('the camera can be opened again after %s', async (_, explanations, meet) => {
  meet();
  show();
  await press('checklist-details-item-3-camera');
  expect(screen.queryAllByText('Allow access to your microphone')).toHaveLength(explanations);
  expect(navigate).not.toHaveBeenCalled();
  isInFront = true;
  jest.mocked(permissions.microphone.request).mockResolvedValue('granted');
  await press('checklist-details-item-3-camera');
  expect(navigate).toHaveBeenCalledTimes(1);
});
