import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { render, screen } from '@testing-library/react-native';
import { isPasswordValid } from '../../utils/password';
import { themeColors } from '../../utils/themeColors';
import { CommonPasswordRequirements } from '.';

const { midGrey, greenCompleted, red } = themeColors;

test.each([
  ['sevens7', false, false, 'circle-check', midGrey],
  ['eightees', false, false, 'circle-check', midGrey],
  ['eightees', false, true, 'circle-check', greenCompleted],
  ['sevens7', true, true, 'circle-xmark', red],
  ['eightees', true, false, 'circle-check', greenCompleted],
])('shows the result for "%s" (touched: %s, confirmed before touching: %s)', (password, touched, before, name, color) => {
  render(<CommonPasswordRequirements password={password} passwordFieldTouched={touched} showConfirmationsBeforeTouching={before} />);
  screen.getByText('Must be at least 8 characters long');
  expect(screen.UNSAFE_getByType(Icon).props).toMatchObject({ name, color });
});

test.each([
  ['        ', true],
  ['sevens7', false],
  ['with a\nline break', false],
])('%j is valid: %s', (password, valid) => expect(isPasswordValid(password)).toBe(valid));
