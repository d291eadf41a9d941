import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { Provider } from 'react-redux';
import { contractorRecord } from '../../../../sandbox/areas/contractor';
import { addPhotoOfMyWork, fetchPhotosOfMyWork } from '../../../actions/profile';
import { GenericModal } from '../../../components/modals/GenericModal';
import { useGenericModal } from '../../../hooks/useGenericModal';
import { GenericModalProvider } from '../../../providers/GenericModalProvider';
import { SnackbarProvider } from '../../../providers/SnackbarProvider';
import { setPhotosOfMyWork, setProfile, updateAgreedToPhotosOfMyWorkTerms } from '../../../reducers/contractor';
import { type AppStore, createStore } from '../../../reducers/store';
import { answerRequests, fieldNames } from '../../../services/answerRequests';
import { deviceEvents } from '../../../utils/deviceEvents';
import { editProfileTestIds as ids } from '../../../utils/editProfileTestIds';
import { navigate } from '../../../utils/navigation';
import { unsavedForms } from '../../../utils/unsavedForm';
import { EditProfile } from '.';
import { ChangesPendingReview } from './ChangesPendingReview';

jest.spyOn(console, 'error').mockImplementation();
jest.mock('../../../platform/formFile', () => ({ appendFile: async (form: FormData, field: string) => form.append(field, 'file') }));
jest.mock('../../../platform/permissions', () => ({ permissions: {} }));
jest.mock('../../../utils/navigation', () => ({ ...jest.requireActual('../../../utils/navigation'), navigate: jest.fn() }));
const { Navigator, Screen } = createStackNavigator();
const SAVE = 'POST /api/3.0/cleaner/settings/profile';
const RECORD = 'GET /api/3.0/contractors/contractor-data';
const maria = () => contractorRecord(7, { firstName: 'Maria', lastName: 'Santos', email: 'm@example.com', phone: '' });

const Dialog = () => <GenericModal {...useGenericModal().modalProps} />;

function open(answers: Parameters<typeof answerRequests>[0] = {}, known = maria(), store = createStore()) {
  const saved = () => asked.filter(({ request }) => request.startsWith(SAVE));
  const record = {
    get data() {
      return { ...maria(), has_pending_profile_changes: saved().length > 0 };
    },
  };
  const asked = answerRequests({ [RECORD]: record, ...answers });
  store.dispatch(setProfile(known));
  store.dispatch(updateAgreedToPhotosOfMyWorkTerms({ marketplaceApplicationId: 1, agreedToTerms: true }));
  render(
    <Provider store={store}>
      <SnackbarProvider>
        <GenericModalProvider>
          <NavigationContainer initialState={{ routes: [{ name: 'Profile' }, { name: 'EditProfileScreen' }] }}>
            <Navigator screenOptions={{ animation: 'none' }}>
              <Screen name="Profile">{() => null}</Screen>
              <Screen name="EditProfileScreen" component={EditProfile} />
            </Navigator>
          </NavigationContainer>
          <Dialog />
        </GenericModalProvider>
      </SnackbarProvider>
    </Provider>,
  );
  return { store, saved };
}

const press = (text: string) => act(async () => fireEvent.press(screen.getAllByText(text).at(-1) ?? screen.getByText(text)));
const leave = () => act(async () => fireEvent.press(screen.getByLabelText('edit-profile-screen-back-arrow-button')));

test('a profile reload keeps the added location and removes deleted locations', async () => {
  const { store } = open();
  await press('Add Location');
  await act(async () => store.dispatch(setProfile(maria())));
  expect(screen.getByText('Location 2')).toBeOnTheScreen();
  await act(async () => store.dispatch(setProfile({ ...maria(), service_areas: null })));
  expect(screen.queryByText('Location 2')).toBeNull();
});

test('a double tap deletes only one location', async () => {
  jest.useFakeTimers();
  open();
  const settle = () => act(() => jest.advanceTimersByTimeAsync(300));
  for (const _ of ['second', 'third']) {
    await press('Add Location');
    await settle();
  }
  const removeFirst = () =>
    act(async () => {
      const [trash] = screen.getAllByLabelText('Delete');
      if (trash) fireEvent.press(trash);
    });
  await removeFirst();
  await removeFirst();
  expect(screen.getByText('Location 2')).toBeOnTheScreen();
  jest.useRealTimers();
});

const type = (id: string, text: string) => act(async () => fireEvent.changeText(screen.getByTestId(id), text));
const requestChanges = async () => {
  await press('Request Changes');
  await press('Request Changes');
  await waitFor(() => expect(screen.getAllByText('Request Changes')).toHaveLength(1));
};

test('a second request includes the changes of the first and those typed since', async () => {
  const { saved } = open({ [SAVE]: { data: { service_areas: maria().service_areas } } });
  await type(ids.FIRST_NAME_INPUT, 'Marie');
  await requestChanges();
  await type(ids.WEBSITE, 'marie.example');
  await leave();
  await press('Request Changes');
  await waitFor(() => expect(saved()).toHaveLength(2));
  expect(Object.fromEntries(saved()[1]?.body as Iterable<[string, string]>)).toMatchObject({
    first_name: 'Marie',
    website: 'marie.example',
  });
  await leave();
  expect(screen.queryByTestId(ids.WEBSITE)).toBeNull();
});

const photo = { photoUrl: 'file:///after.jpg', beforeUrl: 'file:///before.jpg' };

test.each([
  ['', undefined],
  [', also after a restart', 'app'],
  [', also after the screens were recreated', 'screens'],
])('only typed fields overwrite changes from another device%s', async (_, ended) => {
  const follow = jest.spyOn(AppState, 'addEventListener');
  AppState.currentState = 'active';
  let left: AppStore | undefined;
  if (ended) {
    const { store } = open();
    await type(ids.BIO_INPUT, 'Typed');
    await act(async () => store.dispatch(addPhotoOfMyWork(photo)));
    AppState.currentState = 'background';
    await act(async () => {
      for (const [, change] of follow.mock.calls) change('background');
    });
    screen.unmount();
    AppState.currentState = 'active';
    if (ended === 'screens') {
      left = store;
      // The profile screen makes the same request before its editor opens.
      store.dispatch(fetchPhotosOfMyWork()).catch(() => {});
    }
  }
  const newer = { ...maria(), last_name: 'Silva', short_bio: 'Newer' };
  const { saved, store } = open({ [RECORD]: { data: newer } }, ended ? newer : undefined, left);
  if (ended) {
    await waitFor(() => expect(screen.getByTestId(ids.BIO_INPUT)).toHaveDisplayValue('Typed'));
    expect(store.getState().contractor.photosOfMyWork).toMatchObject([photo]);
  } else await type(ids.BIO_INPUT, 'Typed');
  await requestChanges();
  expect(Object.fromEntries(saved()[0]?.body as Iterable<[string, string]>)).toMatchObject({ last_name: 'Silva', short_bio: 'Typed' });
});

test('an unsent photo is kept after leaving, until the profile reloads its photos', async () => {
  const { store } = open();
  await act(async () => store.dispatch(addPhotoOfMyWork(photo)));
  await leave();
  await press('Cancel');
  expect(screen.queryByTestId(ids.WEBSITE)).toBeNull();
  expect(store.getState().contractor.photosOfMyWork).toMatchObject([photo]);
  await act(() => store.dispatch(fetchPhotosOfMyWork()));
  expect(store.getState().contractor.photosOfMyWork).toEqual([]);
});

test('a typed distance can exceed the limit of the buttons', async () => {
  const { saved } = open();
  const field = screen.getByTestId('numeric-stepper-input-service-area-0');
  fireEvent.changeText(field, '120');
  fireEvent(field, 'blur');
  await requestChanges();
  const sent = Object.fromEntries(saved()[0]?.body as Iterable<[string, string]>);
  expect(Number(sent['service_areas[0][max_distance_meters]'])).toBe(120 * 1609);
});

test('the home screen is refreshed after the cleaner has confirmed the area change', async () => {
  open({ [SAVE]: { status: 422, data: { message: 'SERVICE_AREA_UPDATE_CONFIRMATION' } } });
  const homeRefreshed = jest.fn();
  const stop = deviceEvents.on('RefreshHomeInfo', homeRefreshed);
  await type(ids.FIRST_NAME_INPUT, 'Marie');
  await requestChanges();
  expect(homeRefreshed).not.toHaveBeenCalled();
  answerRequests({ [RECORD]: { data: maria() } });
  await press('Save Changes');
  await waitFor(() => expect(homeRefreshed).toHaveBeenCalledTimes(1));
  stop();
});

test('saving from the exit dialog also validates the form', async () => {
  const { saved } = open();
  await type(ids.LAST_NAME_INPUT, '');
  await leave();
  await press('Request Changes');
  expect(screen.getByText('This field is required.')).toBeOnTheScreen();
  expect(saved()).toEqual([]);
});

test('the exit dialog closes when no changes are left', async () => {
  open();
  await type(ids.FIRST_NAME_INPUT, 'Marie');
  await leave();
  expect(screen.getByTestId('modal-backdrop')).toBeEnabled();
  // A save that was in flight has the same effect.
  await type(ids.FIRST_NAME_INPUT, 'Maria');
  expect(screen.getByTestId('modal-backdrop')).toBeDisabled();
});

test('a missing address is shown below its field and in the snackbar', async () => {
  const { saved } = open();
  await press('Add Location');
  await press('Request Changes');
  // One is below the field, the other in the snackbar.
  expect(screen.getAllByText(/^Please select a street address/)).toHaveLength(2);
  expect(saved()).toEqual([]);
});

test.each([
  ['waits for a decision on a new location', 0, () => press('Add Location')],
  [
    "doesn't wait for texts and photos, which the device stores",
    1,
    (store: AppStore) => act(async () => store.dispatch(addPhotoOfMyWork(photo))),
  ],
])('another log-in %s', async (_, calls, change) => {
  const { store } = open();
  await type(ids.WEBSITE, 'marie.example');
  await change(store);
  const go = jest.fn();
  await act(async () => unsavedForms.leaveForLogIn(go));
  expect(go).toHaveBeenCalledTimes(calls);
});

test('new photos are sent once', async () => {
  const { store, saved } = open({ 'GET /api/3.0/cleaner/settings/7/work-photos': { status: 500 } });
  const photos = [1, 2].map((id) => ({ photoUrl: `file:///new${id}.jpg`, statusId: 1 }));
  await act(async () => store.dispatch(setPhotosOfMyWork(photos.slice(0, 1))));
  await leave();
  // The second photo has just passed its checks.
  await act(async () => store.dispatch(setPhotosOfMyWork(photos)));
  const button = screen.getAllByText('Request Changes').at(-1) ?? screen.getByText('Request Changes');
  await act(async () => {
    fireEvent.press(button);
    fireEvent.press(button);
  });
  await waitFor(() => expect(saved()).toHaveLength(1));
  expect(fieldNames(saved()[0]?.body)).toEqual(expect.arrayContaining(['images[0][single]', 'images[1][single]']));
  // Until the dialog has closed, its button with the same name is found, too.
  await waitFor(() => expect(screen.getAllByText('Request Changes')).toHaveLength(1));
  await press('Request Changes');
  await press('Request Changes');
  expect(saved()).toHaveLength(2);
  expect(fieldNames(saved()[1]?.body)).not.toContain('images[0][single]');
});

test('photos that failed to load can be loaded again', async () => {
  const photos = 'GET /api/3.0/cleaner/settings/7/work-photos';
  const { store } = open({ [photos]: 'no connection' });
  await act(async () => store.dispatch(setPhotosOfMyWork([{ photoUrl: 'file:///new.jpg', statusId: 1 }])));
  const stored = { single: { id: 1, full_image_url: '1.jpg', small_image_url: '1-small.jpg', status_id: 2 } };
  answerRequests({ [photos]: { data: { data: { items: [stored] } } } });
  await act(async () => fireEvent.press(screen.getByLabelText('reload-button')));
  expect(screen.getByText('Approved Photos')).toBeOnTheScreen();
  expect(screen.getByText('Photos to be reviewed')).toBeOnTheScreen();
  expect(screen.queryByLabelText('reload-button')).toBeNull();
});

test('a deleted photo disappears even if the response is lost', async () => {
  const single = { id: 1, full_image_url: '1.jpg', small_image_url: '1-small.jpg', status_id: 2 };
  open({ 'GET /api/3.0/cleaner/settings/7/work-photos': { data: { data: { items: [{ single }] } } } });
  await act(async () => {});
  answerRequests({ 'POST /api/3.0/cleaner/settings/remove/work-photos': 'no connection' });
  await act(async () => fireEvent.press(screen.getByLabelText('Delete')));
  await press('Yes, remove it');
  expect(screen.queryByText('Approved Photos')).toBeNull();
});

test('a deleted video disappears even if the response is lost', async () => {
  const address = '/api/3.0/marketplace-cleaner-profile/video-bio';
  const bio = (video_bio_status: string | null) => ({ data: { data: { video_bio_status, video_bio_url: null } } });
  open({ [`GET ${address}`]: bio('PROCESSED'), [RECORD]: { data: { ...maria(), videoBioEnabled: true } } });
  await act(async () => {});
  await press('Remove video');
  answerRequests({ [`DELETE ${address}`]: 'no connection', [`GET ${address}`]: bio(null) });
  await press('Remove Video');
  expect(screen.getByText('Create Video')).toBeOnTheScreen();
});

test("a cancelled upload doesn't start when the cleaner accepts the guidelines later", async () => {
  jest.useFakeTimers();
  const { store } = open();
  await act(async () => store.dispatch(updateAgreedToPhotosOfMyWorkTerms({ marketplaceApplicationId: 1, agreedToTerms: false })));
  const settle = () => act(() => jest.advanceTimersByTimeAsync(1500));
  const pressId = async (id: string) => {
    fireEvent.press(screen.getByTestId(id));
    await settle();
  };
  await pressId(ids.BEFORE_AFTER_PHOTOS_BUTTON);
  await press('Cancel');
  await settle();
  await press('with our guidelines');
  await settle();
  await pressId(ids.BUTTON_AGREE_GUIDELINES_MODAL);
  expect(store.getState().contractor.aggredToPhotosOfMyWorkTerms).toBe(true);
  expect(navigate).not.toHaveBeenCalled();
  jest.useRealTimers();
});

test('a notice shows that a review is pending', () => {
  render(<ChangesPendingReview />);
  expect(screen.getByText('Profile Revision Pending')).toBeOnTheScreen();
});
