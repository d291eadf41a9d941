/*
 * Drives a small form inside real navigation and the real dialog provider, because the question
 * depends on all of them together. The test goes back with an empty form, then with text, and
 * finally lets a call of `leaveForm` compete with the form.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text, TextInput } from 'react-native';
import { Provider } from 'react-redux';
import { UIWrapper } from '../components/UIWrapper';
import { backButton } from '../platform/backButton';
import { GenericModalProvider } from '../providers/GenericModalProvider';
import { createStore } from '../reducers/store';
import { leaveForm } from '../utils/unsavedForm';
import { useLeaveForm } from './useLeaveForm';

/**
 * Holds changes exactly while the text isn't empty, so typing and clearing switch the protection
 * on and off.
 */
function Form() {
  const [text, setText] = useState('');
  useLeaveForm(text !== '');
  return <TextInput aria-label="form" value={text} onChangeText={setText} />;
}

test('the phone’s back button leaves an empty form, and asks before what was typed goes', async () => {
  const onPress = jest.spyOn(backButton, 'onPress');
  const Stack = createStackNavigator();
  // The initial state has a screen below the form, so that going back has somewhere to lead.
  const open = () =>
    render(
      <Provider store={createStore()}>
        <GenericModalProvider>
          <UIWrapper>
            <NavigationContainer initialState={{ routes: [{ name: 'MainTabNavigator' }, { name: 'Form' }] }}>
              <Stack.Navigator screenOptions={{ animation: 'none' }}>
                <Stack.Screen name="MainTabNavigator">{() => <Text>before</Text>}</Stack.Screen>
                <Stack.Screen name="Form" component={Form} />
              </Stack.Navigator>
            </NavigationContainer>
          </UIWrapper>
        </GenericModalProvider>
      </Provider>,
    );
  // Looks up the newest registered handler at each press, since an earlier one may belong to an
  // outdated render.
  const pressBack = () => act(async () => onPress.mock.lastCall?.[0]());
  const answer = (text: string) => act(async () => fireEvent.press(screen.getByText(text)));

  const { unmount } = open();
  await pressBack();
  expect(screen.queryByLabelText('form')).toBeNull();
  // Without this, the second `open` would render beside the first tree.
  unmount();

  open();
  fireEvent.changeText(screen.getByLabelText('form'), 'The tap');
  await pressBack();
  await answer('Keep Editing');
  expect(screen.getByLabelText('form')).toHaveDisplayValue('The tap');

  // A push message leads away from what covers the tabs.
  const follow = jest.fn();
  await act(async () => leaveForm(follow));
  await answer('Keep Editing');
  expect(follow).not.toHaveBeenCalled();

  // As when it has been sent meanwhile.
  await pressBack();
  // Emptying the text ends `hasChanges`, and the effect's cleanup closes the question that is
  // still showing. The disabled backdrop proves it.
  fireEvent.changeText(screen.getByLabelText('form'), '');
  expect(screen.getByTestId('modal-backdrop')).toBeDisabled();
  fireEvent.changeText(screen.getByLabelText('form'), 'The tap');
  await pressBack();
  await answer('Yes, leave');
  expect(screen.queryByLabelText('form')).toBeNull();
  // The form is gone and no longer holds anything, so `follow` runs at once, without a question.
  // One call in total also shows that the earlier "Keep Editing" dropped its `follow` for good.
  leaveForm(follow);
  expect(follow).toHaveBeenCalledTimes(1);
});
