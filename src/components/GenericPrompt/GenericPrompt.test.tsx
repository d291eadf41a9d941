import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { ActivityIndicator } from 'react-native';
import { GenericPrompt } from '.';

type Props = ComponentProps<typeof GenericPrompt>;

const both: Props = { actionLabel: 'Resend', actionLabel2: 'Change', baseTestId: 'prompt' };

test.each<[string, Props, string[]]>([
  ['both buttons', both, ['prompt-action1', 'prompt-action2']],
  ['an empty first button if only its label is missing', { ...both, actionLabel: '' }, ['prompt-action1', 'prompt-action2']],
  ['no second button without its action', { ...both, action2: null }, ['prompt-action1']],
  ['no buttons without labels', { baseTestId: 'prompt' }, []],
  ['no buttons when it is hidden', { ...both, shouldHideGenericPrompt: true }, []],
])('shows %s', (_, props, ids) => {
  render(<GenericPrompt {...props} />);
  expect(screen.queryAllByTestId(/^prompt-action/).map((button) => button.props.testID)).toEqual(ids);
});

test('shows a spinner instead of the buttons, if there are any', () => {
  render(<GenericPrompt {...both} loading />);
  expect(screen.queryByText('Resend')).toBeNull();
  expect(screen.UNSAFE_queryAllByType(ActivityIndicator)).toHaveLength(1);

  screen.rerender(<GenericPrompt loading />);
  expect(screen.UNSAFE_queryAllByType(ActivityIndicator)).toHaveLength(0);
});

test('hides the prompt one second after the tick, even if the screen was closed', () => {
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
