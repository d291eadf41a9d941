import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { File, Paths } from 'expo-file-system';
import { AppState, type AppStateStatus, Image } from 'react-native';
import { Provider } from 'react-redux';
import { contractorRecord } from '../../../../sandbox/areas/contractor';
import { setProfile } from '../../../reducers/contractor';
import { createStore } from '../../../reducers/store';
import { UploadBeforeAfterPhotos } from '.';

let mockTaken = '';
jest.mock('../../../components/PhotoUpload', () => ({
  PhotoUpload: ({ children, onAddImage }: { children: (open: () => void) => unknown; onAddImage: (image: object) => void }) =>
    children(() => onAddImage({ uri: mockTaken })),
}));
const { Navigator, Screen } = createStackNavigator();

function open() {
  const store = createStore();
  store.dispatch(setProfile(contractorRecord(7, { firstName: 'Maria', lastName: 'Santos', email: 'm@example.com', phone: '' })));
  render(
    <Provider store={store}>
      <NavigationContainer>
        <Navigator screenOptions={{ animation: 'none' }}>
          <Screen name="UploadBeforeAfterPhotosScreen" component={UploadBeforeAfterPhotos} />
        </Navigator>
      </NavigationContainer>
    </Provider>,
  );
}

test('the "before" photo is still there after Android has ended the app and cleared its cache', async () => {
  const follow = jest.spyOn(AppState, 'addEventListener');
  const go = (state: AppStateStatus) =>
    act(async () => {
      AppState.currentState = state;
      for (const [, change] of follow.mock.calls) change(state);
    });
  await go('active');
  const taken = new File(Paths.cache, 'before.jpg');
  taken.create();
  mockTaken = taken.uri;

  open();
  await act(async () => fireEvent.press(screen.getByLabelText('Before')));
  await go('background');
  screen.unmount();
  await go('active');
  open();
  await waitFor(() => expect(screen.UNSAFE_queryAllByType(Image)).toHaveLength(1));
  const { uri } = screen.UNSAFE_getByType(Image).props.source;
  expect([taken.exists, new File(uri).exists]).toEqual([false, true]);
});
