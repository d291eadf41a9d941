import { act, render, screen } from '@testing-library/react-native';
import { Dimensions, StyleSheet } from 'react-native';
import { ProgressBar } from '.';

const step = Math.round(Dimensions.get('window').width / 5);

/** Returns how many of the 5 steps the bar shows. */
function shownSteps() {
  const bar = screen.root.children[0];
  if (typeof bar !== 'object') throw new Error('no bar');
  return Math.round(((StyleSheet.flatten(bar.props.style).width ?? 0) - 6) / step);
}

const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

beforeEach(() => jest.useFakeTimers());

test('shows the latest step, even if the steps change quickly', () => {
  render(<ProgressBar totalSteps={5} currentStep={1} />);
  expect(shownSteps()).toBe(1);

  wait(100);
  screen.rerender(<ProgressBar totalSteps={5} currentStep={3} />);
  wait(199);
  expect(shownSteps()).toBe(1);
  wait(1);
  expect(shownSteps()).toBe(3);
  wait(1000);
  expect(shownSteps()).toBe(3);
});

test.each([
  [0, 1],
  [5, 0],
])('renders nothing for %d steps at step %d', (totalSteps, currentStep) => {
  render(<ProgressBar totalSteps={totalSteps} currentStep={currentStep} />);
  expect(screen.toJSON()).toBeNull();
});
