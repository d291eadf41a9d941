/*
 * Renders a stack of two screens, makes the form throw while text is typed, and checks what
 * ScreenBoundary leaves on screen before and after a reload. The form hides the navigator's
 * header, so the back arrow must come from the failed screen. The steps build on each other: the
 * draft typed first is the one that the reload must bring back.
 */
import { NavigationContainer, useNavigation } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useLayoutEffect } from 'react';
import { AppState, Text, TextInput } from 'react-native';
import { Provider } from 'react-redux';
import { useKeptText } from '../hooks/useKeptText';
import { createStore } from '../reducers/store';
import { navigationRef } from '../utils/navigation';
import { RouteStack } from './RouteStack';

/**
 * Read on each render of the form, so changing it has no effect until the next render.
 */
const broken = { form: false };

const Overview = () => <Text>Overview</Text>;

/** Hides the navigator's header, like screens that render their own. */
function Form() {
  const navigation = useNavigation();
  const [text, setText] = useKeptText('form');
  useLayoutEffect(() => navigation.setOptions({ headerShown: false }), [navigation]);
  if (broken.form) throw new Error('Cannot read properties of null');
  return <TextInput testID="form" value={text} onChangeText={setText} />;
}

const routes = [
  { name: 'Overview', screen: () => Overview },
  { name: 'Form', screen: () => Form },
];

test('a crashed screen shows a back arrow, and a reload restores the typed text', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  AppState.currentState = 'active';
  render(
    <Provider store={createStore()}>
      <NavigationContainer ref={navigationRef}>
        <RouteStack routes={routes} withoutTabs={[]} />
      </NavigationContainer>
    </Provider>,
  );
  await act(async () => navigationRef.current?.navigate('Form' as never));
  const type = async (text: string) => act(async () => fireEvent.changeText(await screen.findByTestId('form'), text));
  await type('Ten years');
  broken.form = true;
  // The render for this text throws, so the restored draft is the earlier one.
  await type('Ten years by the sea');

  screen.getByText('Something went wrong. Please try again later or contact Customer Support.');
  // The empty title keeps the route's name out of the default header.
  expect(screen.queryByText('Form')).toBeNull();
  screen.getByLabelText('button-arrow-back');

  broken.form = false;
  await act(async () => fireEvent.press(screen.getByTestId('reload-button')));
  expect((await screen.findByTestId('form')).props.value).toBe('Ten years');
  expect(screen.queryByLabelText('button-arrow-back')).toBeNull();
});
