import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { ActivityIndicator } from 'react-native';
import { GenericPrompt } from '.';

type Props = ComponentProps<typeof GenericPrompt>;

const both: Props = { actionLabel: 'Resend', actionLabel2: 'Change', baseTestId: 'prompt' };

test.each<[string, Props, string[]]>([
  ['both buttons', both, ['prompt-action1', 'prompt-action2']],
  ['an empty first button over the second', { ...both, actionLabel: '' }, ['prompt-action1', 'prompt-action2']],
  ['no second button without its action', { ...both, action2: null }, ['prompt-action1']],
  ['no buttons without labels', { baseTestId: 'prompt' }, []],
  ['nothing once hidden', { ...both, shouldHideGenericPrompt: true }, []],
])('%s', (_, props, ids) => {
  render(<GenericPrompt {...props} />);
  expect(screen.queryAllByTestId(/^prompt-action/).map((button) => button.props.testID)).toEqual(ids);
});

test('a spinner takes the place of the buttons, and only of buttons', () => {
  render(<GenericPrompt {...both} loading />);
  expect(screen.queryByText('Resend')).toBeNull();
  expect(screen.UNSAFE_queryAllByType(ActivityIndicator)).toHaveLength(1);

  screen.rerender(<GenericPrompt loading />);
  expect(screen.UNSAFE_queryAllByType(ActivityIndicator)).toHaveLength(0);
});

test('the tick shows at once and hides the prompt a second later, even when the screen has gone', () => {
  jest.useFakeTimers();
  const hide = jest.fn();
  render(<GenericPrompt handleHideGenericPrompt={hide} />);
  fireEvent.press(screen.getByRole('checkbox'));
  expect(screen.getByRole('checkbox')).toBeChecked();

  screen.unmount();
  jest.advanceTimersByTime(999);
  expect(hide).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1);
  expect(hide).toHaveBeenCalledTimes(1);
});
