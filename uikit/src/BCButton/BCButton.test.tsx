import { fireEvent, render, screen } from '@testing-library/react-native';
import * as Haptics from 'expo-haptics';
import { Dimensions } from 'react-native';
import { BCButton, type BCButtonProps } from '.';

jest.mock('expo-haptics', () => ({ ...jest.requireActual('expo-haptics'), impactAsync: jest.fn(() => Promise.resolve()) }));

const button = () => screen.getByRole('button');

test.each<[BCButtonProps, object, object]>([
  [{}, { backgroundColor: '#29C2AF', minHeight: 50 }, { color: '#fff' }],
  [{ variant: 'danger', disabled: true }, { backgroundColor: '#8A8A8F' }, { color: '#fff' }],
  [{ outlined: true }, { backgroundColor: 'transparent', borderWidth: 1, borderColor: '#29C2AF' }, { color: '#29C2AF' }],
  [{ outlined: true, disabled: true, bg: 'white' }, { backgroundColor: '#FFF', borderColor: '#8A8A8F' }, { color: '#8A8A8F' }],
  [{ variant: 'link' }, { backgroundColor: undefined }, { color: '#334465' }],
])('a button has the style for %j', (props, body, label) => {
  render(<BCButton {...props}>Save</BCButton>);
  expect(button()).toHaveStyle(body);
  expect(screen.getByText('Save')).toHaveStyle(label);
});

test.each<[BCButtonProps, string[]]>([
  [{ haptic: true, onPress: jest.fn() }, ['light']],
  [{ haptic: 'heavy', onPress: jest.fn() }, ['heavy']],
  [{ haptic: true }, []],
  [{ haptic: true, onPress: jest.fn(), disabled: true }, []],
  [{ onPress: jest.fn() }, []],
])('a press with %j triggers the haptics %j', (props, felt) => {
  jest.mocked(Haptics.impactAsync).mockClear();
  render(<BCButton {...props}>Save</BCButton>);
  fireEvent(button(), 'responderGrant', { dispatchConfig: { registrationName: 'onResponderGrant' }, persist: jest.fn(), nativeEvent: {} });
  expect(jest.mocked(Haptics.impactAsync).mock.calls.flat()).toEqual(felt);
});

test('a disabled button ignores presses', () => {
  const onPress = jest.fn();
  render(
    <BCButton disabled onPress={onPress}>
      Save
    </BCButton>,
  );
  fireEvent.press(screen.getByText('Save'));
  expect(onPress).not.toHaveBeenCalled();
});

test.each([
  [1, 40],
  [1.3, 50],
])('at font scale %d a thin button is %d high', (fontScale, minHeight) => {
  const window = { width: 390, height: 844, scale: 2, fontScale };
  jest.spyOn(Dimensions, 'get').mockReturnValue(window);
  render(<BCButton thin>Save</BCButton>);
  expect(button()).toHaveStyle({ minHeight });
});
