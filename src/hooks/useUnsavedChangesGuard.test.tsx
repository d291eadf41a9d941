/*
 * Checks when forms with typed text ask before they close, using a real stack navigator and the
 * real dialog provider. Each test starts with `Form` above the first screen, types into its fields
 * and presses texts that stand for the header arrow, a push message or a finished submission.
 * `Sheet` adds a second guard to the same screen, and `Other` covers the form, so that guards also
 * have to work together within a screen and across screens.
 */
import { NavigationContainer, StackActions, useNavigation } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text, TextInput } from 'react-native';
import { Provider } from 'react-redux';
import { UIWrapper } from '../components/UIWrapper';
import { GenericModalProvider } from '../providers/GenericModalProvider';
import { createStore } from '../reducers/store';
import { useCloseScreen } from './useCloseScreen';
import { useGenericModal } from './useGenericModal';
import { useUnsavedChangesGuard } from './useUnsavedChangesGuard';

function Form() {
  const navigation = useNavigation();
  // The way out after a submission: the text is still in the field, so the guard is active, and
  // yet the screen has to close without a question.
  const close = useCloseScreen();
  const [text, setText] = useState('');
  useUnsavedChangesGuard(text !== '', 'keepsNothing');
  return (
    <>
      <TextInput aria-label="form" value={text} onChangeText={setText} />
      <Text onPress={navigation.goBack}>arrow</Text>
      <Text onPress={() => navigation.dispatch(StackActions.push('Other'))}>message</Text>
      <Text onPress={() => close(() => navigation.dispatch(StackActions.push('After')))}>sent</Text>
      <Sheet />
    </>
  );
}

/** Has a second form, and opens an unrelated dialog. */
function Sheet() {
  const { openModal } = useGenericModal();
  const [text, setText] = useState('');
  // Runs on the same route as the guard in `Form`, so both register under one route key. Neither
  // may remove the protection of the other.
  useUnsavedChangesGuard(text !== '', 'keepsNothing');
  return (
    <>
      <TextInput aria-label="sheet" value={text} onChangeText={setText} />
      <Text onPress={() => openModal({ title: 'News' })}>news</Text>
    </>
  );
}

/**
 * Popping to the top also removes a form below this screen, while the push adds a second form with
 * its own text and route key.
 */
const Other = () => {
  const navigation = useNavigation();
  return (
    <>
      <Text onPress={() => navigation.dispatch(StackActions.popToTop())}>to the top</Text>
      <Text onPress={() => navigation.dispatch(StackActions.push('Form'))}>another form</Text>
    </>
  );
};

const Stack = createStackNavigator();

// The initial state has two routes, so that the arrow has a screen to return to. Without
// animations, no transition has to end before a test looks at the result.
beforeEach(() => {
  render(
    <Provider store={createStore()}>
      <GenericModalProvider>
        <UIWrapper>
          <NavigationContainer initialState={{ routes: [{ name: 'MainTabNavigator' }, { name: 'Form' }] }}>
            <Stack.Navigator screenOptions={{ animation: 'none' }}>
              <Stack.Screen name="MainTabNavigator">{() => <Text>before</Text>}</Stack.Screen>
              <Stack.Screen name="Form" component={Form} />
              <Stack.Screen name="Other" component={Other} />
              <Stack.Screen name="After">{() => <Text>after</Text>}</Stack.Screen>
            </Stack.Navigator>
          </NavigationContainer>
        </UIWrapper>
      </GenericModalProvider>
    </Provider>,
  );
});

const press = (text: string) =>
  act(async () => {
    // Covered screens stay mounted, so two forms can show the same text. The match of the screen
    // in front comes last, and reversing the list puts it first. `getAllByText` throws if nothing
    // matches, so a missing button fails the test.
    const [inFront] = screen.getAllByText(text, { includeHiddenElements: true }).reverse();
    if (inFront) fireEvent.press(inFront);
  });
const type = (text: string, label = 'form') => fireEvent.changeText(screen.getByLabelText(label, { includeHiddenElements: true }), text);
/**
 * Hidden elements count, so a form that is covered by another screen is still open.
 */
const isOpen = () => screen.queryByLabelText('form', { includeHiddenElements: true }) !== null;

test('an empty form closes at once', async () => {
  await press('arrow');
  expect(isOpen()).toBe(false);
});

test('a form with typed text asks before it closes', async () => {
  type('The tap');
  await press('arrow');
  await press('Keep Editing');
  expect(screen.getByLabelText('form')).toHaveDisplayValue('The tap');

  // Emptying the form has the same effect as submitting it while the question is open.
  await press('arrow');
  type('');
  // Without changes, the effect of the guard is cleaned up, which closes the question. The
  // disabled backdrop shows that no dialog is open.
  expect(screen.getByTestId('modal-backdrop')).toBeDisabled();

  type('The tap');
  await press('arrow');
  await press('Yes, leave');
  expect(isOpen()).toBe(false);
});

test('a dialog that has replaced the question stays open when the form is submitted', async () => {
  type('The tap');
  await press('arrow');
  await press('news');
  // The guard still holds the function that closes its own question. Calling it now must not close
  // the dialog that came after.
  type('');
  expect(screen.getByText('News')).toBeOnTheScreen();
  expect(screen.getByTestId('modal-backdrop')).toBeEnabled();
});

test('a form with typed text still asks after its sheet was emptied', async () => {
  type('The tap');
  type('05550142', 'sheet');
  // Ends the guard of the sheet only. The form still has its text and must stay registered.
  type('', 'sheet');
  await press('arrow');
  expect(isOpen()).toBe(true);
  // Now both guards have changes, and a single answer has to be enough to leave.
  type('05550142', 'sheet');
  await press('Yes, leave');
  expect(isOpen()).toBe(false);
});

test('another screen can cover the form, and asks before it closes both', async () => {
  type('The tap');
  await press('message');
  await press('to the top');
  await press('Keep Editing');
  expect(isOpen()).toBe(true);
  // Works only if `Other` is still there, so the first refusal has kept both screens and not just
  // the form.
  await press('to the top');
  await press('Yes, leave');
  expect(isOpen()).toBe(false);
});

test('a submitted form closes without a question, and the next screen opens', async () => {
  type('The tap');
  await press('sent');
  expect(isOpen()).toBe(false);
  // Throws if the text is missing, so it needs no `expect`.
  screen.getByText('after');
});

test('a submitted form opens no next screen while another form has typed text', async () => {
  type('The tap');
  await press('message');
  await press('another form');
  // Submits the second form, which is in front and empty. The typed text is in the first one, two
  // screens below.
  await press('sent');
  expect(screen.queryByText('after')).toBeNull();
  // The button belongs to `Other`, so the submitted form itself has closed.
  screen.getByText('another form');
});
