import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { updateIsAcceptingWelcomeCallFeedback } from '../../../reducers/contractor';
import { createStore } from '../../../reducers/store';
import { answerRequests } from '../../../services/answerRequests';
import { sendWelcomeCallFeedback } from '../../../services/welcomeCallFeedback';
import { navigate } from '../../../utils/navigation';
import { WelcomeCallFeedback } from '.';

jest.mock('../../../utils/navigation', () => ({ ...jest.requireActual('../../../utils/navigation'), navigate: jest.fn() }));
jest.mock('../../../services/welcomeCallFeedback', () => ({
  canRemindLaterOfWelcomeCallFeedback: async () => true,
  remindLaterOfWelcomeCallFeedback: async () => Promise.reject(new Error('Network Error.')),
  sendWelcomeCallFeedback: jest.fn(),
}));

const Stack = createStackNavigator();
const container = createNavigationContainerRef<{ WelcomeCallFeedbackScreen: object; FormScreen: undefined }>();

async function openForm() {
  const asked = answerRequests({});
  const store = createStore();
  store.dispatch(updateIsAcceptingWelcomeCallFeedback(true));
  render(
    <Provider store={store}>
      <NavigationContainer ref={container}>
        <Stack.Navigator>
          <Stack.Screen name="MarketplaceScreen">{() => null}</Stack.Screen>
          <Stack.Screen name="WelcomeCallFeedbackScreen" component={WelcomeCallFeedback as never} />
          <Stack.Screen name="FormScreen">{() => null}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  await act(async () => container.navigate('WelcomeCallFeedbackScreen', { selected_face: '5' }));
  return { asked, isDue: () => store.getState().contractor.isAcceptingWelcomeCallFeedback };
}

const press = (text: string) => act(async () => void fireEvent.press(screen.getByText(text)));

beforeEach(() => {
  jest.mocked(navigate).mockClear();
  jest.spyOn(console, 'error').mockImplementation(() => {});
});

test('the question names Zelmo if the account manager has no name', async () => {
  await openForm();
  expect(screen.getByText('How was your call with your Account Manager, Zelmo?')).toBeOnTheScreen();
});

test("a late response doesn't navigate away from a new screen", async () => {
  let answer: (isTaken: boolean) => void = () => {};
  jest.mocked(sendWelcomeCallFeedback).mockReturnValue(
    new Promise((resolve) => {
      answer = resolve;
    }),
  );
  await openForm();
  await press('Send');
  await act(async () => container.goBack());
  await act(async () => container.navigate('FormScreen'));
  await act(async () => answer(true));
  expect(container.getCurrentRoute()?.name).toBe('FormScreen');
  expect(navigate).not.toHaveBeenCalled();
});

test('a failed "Remind me later" request still hides the form for now', async () => {
  const { asked, isDue } = await openForm();
  await press('Remind me later');
  expect(navigate).toHaveBeenCalledWith({ stack: 'HomeStack', screen: 'HomeScreen' });
  expect(asked).toEqual([]);
  expect(isDue()).toBe(false);
});
