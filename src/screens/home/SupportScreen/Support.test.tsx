import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { updateEmailConfirmed } from '../../../reducers/contractor';
import { changeIntercomUnreadMessageStatus } from '../../../reducers/notification';
import { createStore } from '../../../reducers/store';
import { answerRequests } from '../../../services/answerRequests';
import { apiUrl } from '../../../utils/config';
import { Support } from '.';

jest.mock('../../../platform/webView', () => ({ WebView: 'WebView' }));

const Stack = createStackNavigator();

test('the support page receives the exact e-mail address, and can be reloaded', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const store = createStore();
  store.dispatch(updateEmailConfirmed('ana+home&co@example.com'));
  store.dispatch(changeIntercomUnreadMessageStatus(true));
  const link = 'POST /api/1.0/magic-links/generate';
  const asked = answerRequests({ [link]: { status: 500 } });
  render(
    <Provider store={store}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="SupportScreen" component={Support} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  await act(async () => {});
  expect(asked[0]?.body).toEqual({ redirectTo: '/mobile-intercom?app=cleaner_app&email=ana%2Bhome%26co@example.com' });
  expect(store.getState().notification.unreadIntercomMessage).toBe(false);

  answerRequests({ [link]: { data: { data: { magic_link_url: '/magic-link/1' } } } });
  await act(async () => fireEvent.press(screen.getByTestId('reload-button')));
  const page = screen.UNSAFE_getByType('WebView' as never);
  expect(page.props).toMatchObject({ source: { uri: `${apiUrl}/magic-link/1` } });

  // Loading the page itself may fail, too.
  answerRequests({ [link]: { data: { data: { magic_link_url: '/magic-link/2' } } } });
  fireEvent(page, 'failure');
  await act(async () => fireEvent.press(screen.getByTestId('reload-button')));
  expect(screen.UNSAFE_getByType('WebView' as never).props).toMatchObject({ source: { uri: `${apiUrl}/magic-link/2` } });
});
