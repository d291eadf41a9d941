import { CommonActions, NavigationContainer, StackActions } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { AppState, Image, Text } from 'react-native';
import { Provider } from 'react-redux';
import type { PhotoUploadProps } from '../../../components/PhotoUpload';
import { UIWrapper } from '../../../components/UIWrapper';
import { appendFile } from '../../../platform/formFile';
import { GenericModalProvider } from '../../../providers/GenericModalProvider';
import { SnackbarProvider } from '../../../providers/SnackbarProvider';
import { setProfile, updatePhoneNumber } from '../../../reducers/contractor';
import { createStore, storeOfCleaner } from '../../../reducers/store';
import { answerRequests } from '../../../services/answerRequests';
import { http } from '../../../services/http';
import { keptDrafts } from '../../../utils/keptDrafts';
import type { PreparedImage } from '../../../utils/media/processImage';
import { isReadyRef, navigationRef } from '../../../utils/navigation';
import { noPhone } from '../../../utils/phone';
import { MarketplaceApplicationEdit } from '.';

jest.mock('../../../platform/push', () => ({ push: {} }));
jest.mock('../../../platform/formFile', () => ({ appendFile: jest.fn() }));
jest.mock('../../../components/PhotoUpload', () => ({
  PhotoUpload: ({ children, onAddImage }: PhotoUploadProps) => children(() => onAddImage({ uri: '/new.jpg' } as PreparedImage)),
}));
jest.spyOn(console, 'error').mockImplementation();
jest.useFakeTimers();

const M = '/api/3.0/marketplace-application/personal-information';
const stored = {
  'GET /api/3.0/contractor/marketplace-application': { data: { id: 31, personal_information_step: 3 } },
  [`GET ${M}/step3`]: { data: { data: { profilePicturePhoto: '/p.jpg', bio: 'x'.repeat(80), firstName: 'Lucia', lastName: 'Romero' } } },
};
const Stack = createStackNavigator();

async function open(params: object, answers: Parameters<typeof answerRequests>[0] = {}, wait = 300, store = createStore()) {
  const asked = answerRequests({ ...stored, ...answers });
  render(
    <Provider store={store}>
      <SnackbarProvider>
        <GenericModalProvider>
          <UIWrapper>
            <NavigationContainer ref={navigationRef} onReady={() => Object.assign(isReadyRef, { current: true })}>
              <Stack.Navigator screenOptions={{ animation: 'none' }}>
                <Stack.Screen name="MarketplaceApplicationListScreen">{() => <Text>The list</Text>}</Stack.Screen>
                <Stack.Screen name="Edit" component={MarketplaceApplicationEdit as ComponentType} />
                <Stack.Screen name="Elsewhere">{() => <Text>Another screen</Text>}</Stack.Screen>
              </Stack.Navigator>
            </NavigationContainer>
          </UIWrapper>
        </GenericModalProvider>
      </SnackbarProvider>
    </Provider>,
  );
  await act(async () => navigationRef.dispatch(CommonActions.navigate('Edit', params)));
  await act(async () => jest.advanceTimersByTime(wait));
  return asked;
}
const isListShown = () => screen.queryByText('The list') !== null;
const press = (text: string | RegExp) => act(async () => fireEvent.press(screen.getByText(text)));
const pressBack = () => act(async () => fireEvent.press(screen.getByLabelText('button-arrow-back')));

test.each([
  ['step 1, then the list', { step: 2 }, [false, true]],
  ['the list if only this step is shown', { step: 2, singlePage: true }, [true]],
])('the back arrow on step 2 of the profile opens %s', async (_, params, lists) => {
  await open({ type: 'profile', ...params });
  for (const isList of lists) {
    await pressBack();
    expect(isListShown()).toBe(isList);
  }
});

test('a refused application shows a notice and no back arrow', async () => {
  await open({ type: 'work_references', isDenied: true });
  expect(screen.queryByLabelText('button-arrow-back')).toBeNull();
  expect(screen.getByText('Your application has been deferred')).toBeVisible();
});

test.each([
  ['application_review', false],
  ['something_new', true],
])('the type "%s" returns to the list: %s', async (type, isList) => {
  await open({ type });
  expect(isListShown()).toBe(isList);
});

test('a typed reference is kept while the earlier requests are shown', async () => {
  await open({ type: 'after_work_references' }, { 'GET /api/3.0/contractor-references': { data: {} } });
  const name = () => screen.getByTestId('marketplace-application-work-references-contact-name-0');
  fireEvent.changeText(name(), 'Olivia');
  await press('Requests');
  expect(screen.getByText("You haven't requested any references yet.")).toBeVisible();
  await press('Add more');
  expect(name()).toHaveDisplayValue('Olivia');
  expect(name()).toBeVisible();
});

test('a refused reminder shows that the customer has replied', async () => {
  const list = 'GET /api/3.0/contractor-references';
  const asked = (completed: 0 | 1) => ({
    [list]: { data: { data: { items: [{ id: 4, contact_name: 'Olivia', contact_information: 'o@example.com', completed }] } } },
  });
  await open({ type: 'after_work_references' }, asked(0));
  await press('Requests');
  answerRequests({ ...asked(1), 'GET /api/3.0/marketplace-application/remind-reference/4': { status: 409 } });
  await press('Send Reminder');
  screen.getByText('Replied');
  expect(screen.queryByText('Send Reminder')).toBeNull();
});

test.each([
  ['cleaning_experience', 'numeric-stepper-input-experience-years', '12'],
  ['work_references', 'marketplace-application-work-references-contact-name-0', 'Olivia'],
  ['profile', 'marketplace-application-bio-input', 'Olivia'],
])('the step "%s" asks before it discards changes', async (type, field, text) => {
  await open({ type, step: 2, singlePage: true });
  fireEvent.changeText(screen.getByTestId(field), text);
  await pressBack();
  await press('Keep Editing');
  expect(screen.getByTestId(field)).toHaveDisplayValue(text);
  await pressBack();
  await press('Yes, leave');
  expect(isListShown()).toBe(true);
});

test('the service area also asks before it closes', async () => {
  await open({ type: 'service_area' });
  await press("I can't find my address");
  fireEvent.changeText(screen.getByTestId('address-autocomplete-manual-input-city'), 'Boston');
  await pressBack();
  expect(screen.getByText('Leave this page?')).toBeVisible();
});

test('"Later" asks only once and warns of unsaved changes', async () => {
  const loss = /What you have entered here won’t be saved/;
  await open({ type: 'cleaning_experience' });
  await press('Later');
  expect(screen.queryByText(loss)).toBeNull();
  await press('Resume application');
  fireEvent.press(screen.getByRole('switch'));
  await press('Later');
  expect(screen.getByText(loss)).toBeVisible();
  await press('Continue later');
  expect(screen.queryByText('Leave this page?')).toBeNull();
  expect(isListShown()).toBe(true);
});

test("the phone numbers of former customers start with the cleaner's country", async () => {
  const store = createStore();
  store.dispatch(updatePhoneNumber('+33612345678'));
  await open({ type: 'work_references' }, {}, 300, store);
  expect(screen.getAllByLabelText('France +33')).toHaveLength(2);
});

test('references are not requested twice after a lost response', async () => {
  const asked = await open(
    { type: 'work_references' },
    {
      'POST /api/3.0/marketplace-application/references': 'no connection',
      'GET /api/3.0/contractor-references': {
        data: { data: { items: [{ id: 1, contact_name: 'Olivia', contact_information: '+1 3055550101', completed: 0 }] } },
      },
    },
  );
  fireEvent.changeText(screen.getByTestId('marketplace-application-work-references-contact-name-0'), 'Olivia');
  fireEvent.changeText(screen.getByTestId('marketplace-application-work-references-contact-phone-0'), '3055550101');
  await press('Request References');
  expect(screen.getByText('Request reference was successfully sent.')).toBeVisible();
  expect(asked.filter(({ request }) => request.startsWith('POST'))).toHaveLength(1);
});

test('a step that could not be saved stays open and can be sent again', async () => {
  const asked = await open({ type: 'cleaning_experience' }, { [`POST ${M}/step1`]: { status: 422, data: { message: 'Too many years.' } } });
  fireEvent.changeText(screen.getByTestId('numeric-stepper-input-experience-years'), '0');
  fireEvent.changeText(screen.getByTestId('numeric-stepper-input-experience-years'), '90');
  await press('Next');
  expect(screen.getByText('Too many years.')).toBeVisible();
  await press('Next');
  expect(isListShown()).toBe(false);
  expect(asked.filter(({ request }) => request.includes('step1')).map(({ body }) => body)).toEqual(
    Array(2).fill({ vr_experience: true, years_of_experience: '90' }),
  );
});

test('the step is not sent while the years of experience are missing', async () => {
  const asked = await open({ type: 'cleaning_experience' });
  const years = screen.getByTestId('numeric-stepper-input-experience-years');
  fireEvent.changeText(years, '');
  await press('Next');
  screen.getByText('This field is required.');
  expect(asked).toEqual([]);
  fireEvent.changeText(years, '3');
  expect(screen.queryByText('This field is required.')).toBeNull();
  await press('Next');
  expect(isListShown()).toBe(true);
});

test.each([
  [1, 'A photo without sunglasses, please.'],
  [2, 'Tell more about yourself.'],
  [3, 'Tell more about yourself.'],
])('step %i of the profile shows its revision note, or the last note', async (step, note) => {
  const revisions = [
    { name: 'UPDATE_PROFILE_PICTURE', revision: 'A photo without sunglasses, please.', completed_at: null },
    { name: 'UPDATE_SHORT_BIO', revision: 'Tell more about yourself.', completed_at: null },
  ];
  await open({ type: 'profile', step }, { 'GET /api/3.0/contractor/marketplace-application': { data: { id: 31, revisions } } });
  screen.getByText(note);
});

test('a step of the profile only counts as successful once it is saved', async () => {
  const revisions = [{ name: 'UPDATE_SHORT_BIO', revision: 'Another one.', completed_at: null }];
  const answers = { ...stored, 'GET /api/3.0/contractor/marketplace-application': { data: { id: 31, revisions } } };
  const success = { eventName: 'Marketplace Application - Description Success' };
  const refused = await open({ type: 'profile', step: 2 }, { ...answers, [`POST ${M}/step3`]: { status: 422 } });
  await press('Send for revision');
  expect(refused.map(({ body }) => body)).not.toContainEqual(success);
  const saved = answerRequests(answers);
  await press('Send for revision');
  expect(saved.map(({ body }) => body)).toContainEqual(success);
});

test('the draft of one revised step is not sent with another step', async () => {
  const revisions = ['UPDATE_PROFILE_PICTURE', 'UPDATE_SHORT_BIO'].map((name) => ({ name, revision: 'Another one.', completed_at: null }));
  const answers = { 'GET /api/3.0/contractor/marketplace-application': { data: { id: 31, revisions } } };
  const follow = jest.spyOn(AppState, 'addEventListener');
  AppState.currentState = 'active';
  await open({ type: 'profile', step: 2 }, answers);
  fireEvent.changeText(screen.getByTestId('marketplace-application-bio-input'), 'Half a sen');
  AppState.currentState = 'background';
  await act(async () => follow.mock.calls.forEach(([, change]) => void change('background')));
  screen.unmount();

  AppState.currentState = 'active';
  const asked = await open({ type: 'profile', step: 1 }, answers);
  await press('Send for revision');
  expect(asked.find(({ request }) => request === `POST ${M}/step3`)?.body).toMatchObject({ bioDescription: 'x'.repeat(80) });
});

test('references keep their contact method after the app restarts', async () => {
  const olivia = { way: 'email', contactName: 'Olivia', customerEmail: 'olivia@example.com', phone: noPhone, reviewText: '' };
  const store = createStore();
  await keptDrafts.keep(store.getState().contractor.id, 'references', { references: [olivia, olivia] });
  await open({ type: 'work_references' }, {}, 300, store);
  expect(screen.getAllByDisplayValue('olivia@example.com')).toHaveLength(2);
});

test('a step that was saved behind another screen closes when the cleaner returns', async () => {
  await open({ type: 'cleaning_experience' });
  let endSave = () => {};
  jest.spyOn(http, 'post').mockReturnValueOnce(
    new Promise((resolve) => {
      endSave = () => resolve({});
    }),
  );
  fireEvent.press(screen.getByText('Next'));
  await act(async () => navigationRef.dispatch(StackActions.push('Elsewhere')));
  await act(async () => endSave());
  expect(screen.getByText('Another screen')).toBeVisible();
  await act(async () => navigationRef.goBack());
  expect(isListShown()).toBe(true);
});

test("one side of a stored ID can be replaced even if the other can't be read", async () => {
  jest.mocked(appendFile).mockImplementation(async (_form, _field, { uri }) => {
    if (uri === '/front.jpg') throw new TypeError('Failed to fetch');
  });
  const step3 = { data: { data: { frontId: '/front.jpg', backId: '/back.jpg' } } };
  const asked = await open({ type: 'profile', step: 4 }, { [`GET ${M}/step3`]: step3, [`POST ${M}/upload-picture`]: { status: 204 } });
  await act(async () => fireEvent.press(screen.getByTestId('marketplace-application-photo-id-upload-backId')));
  await press(/^Next/);
  expect(asked.filter(({ request }) => request.includes('upload-picture'))).toHaveLength(1);
  expect(screen.getByText('Date of birth')).toBeVisible();
});

test('the second side of an ID is not sent after another cleaner logs in', async () => {
  const store = createStore();
  const logIn = (id: number) => store.dispatch(setProfile({ id } as Parameters<typeof setProfile>[0]));
  logIn(1);
  const step3 = { data: { data: { frontId: '/front.jpg', backId: '/back.jpg' } } };
  await open({ type: 'profile', step: 4 }, { [`GET ${M}/step3`]: step3 }, 300, storeOfCleaner(store));
  await act(async () => fireEvent.press(screen.getByTestId('marketplace-application-photo-id-upload-frontId')));
  let answer = () => {};
  const post = jest.spyOn(http, 'postForm').mockReturnValue(
    new Promise((resolve) => {
      answer = () => resolve({ status: 204 });
    }),
  );
  await act(async () => void fireEvent.press(screen.getByText(/^Next/)));
  logIn(2);
  await act(async () => answer());
  expect(post).toHaveBeenCalledTimes(1);
  post.mockRestore();
});

test('no other picture can be chosen while an upload is in flight', async () => {
  await open({ type: 'profile', step: 4 }, { [`GET ${M}/step3`]: { data: { data: { frontId: '/front.jpg', backId: '/back.jpg' } } } });
  const choose = (side: string) => act(async () => fireEvent.press(screen.getByTestId(`marketplace-application-photo-id-upload-${side}`)));
  const shown = () => screen.UNSAFE_getAllByType(Image).map(({ props }) => props.source.uri);
  await choose('backId');
  expect(shown()).toEqual(['/front.jpg', '/new.jpg']);
  jest.spyOn(http, 'postForm').mockReturnValueOnce(new Promise(() => {}));
  await act(async () => void fireEvent.press(screen.getByText(/^Next/)));
  await choose('frontId');
  expect(shown()).toEqual(['/front.jpg', '/new.jpg']);
});

test("the profile can't be sent before the stored values are loaded", async () => {
  await open({ type: 'profile' }, { [`GET ${M}/step3`]: 'no connection' });
  expect(screen.queryByText(/^Next/)).toBeNull();
  answerRequests(stored);
  await act(async () => fireEvent.press(screen.getByTestId('reload-button')));
  expect(screen.getByText(/^Next/)).toBeVisible();
});

test("a double tap in the list doesn't submit the step that it opens", async () => {
  const asked = await open({ type: 'cleaning_experience' }, {}, 0);
  await press('Next');
  expect(asked).toEqual([]);
});

test('a double tap on Next skips no step', async () => {
  await open({ type: 'profile', step: 2 });
  await press(/^Next/);
  await press(/^Next/);
  expect(screen.getByText('Business Information')).toBeVisible();
  await act(async () => jest.advanceTimersByTime(300));
  await press(/^Next/);
  expect(screen.queryByText('Business Information')).toBeNull();
});
