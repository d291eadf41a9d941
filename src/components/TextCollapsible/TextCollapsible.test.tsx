import { fireEvent, render, screen } from '@testing-library/react-native';
import { TextCollapsible } from '.';

test.each([
  ['x'.repeat(101), 'x'.repeat(97)],
  [`${'x'.repeat(96)}🔑, please`, 'x'.repeat(96)],
])('"%s" is shortened until "Show More" is pressed', (text, shown) => {
  render(<TextCollapsible text={text} />);
  expect(screen.root).toHaveTextContent(`${shown}... Show More`);
  fireEvent.press(screen.getByText('Show More'));
  expect(screen.root).toHaveTextContent(`${text} Hide`);
  fireEvent.press(screen.getByText('Hide'));
  expect(screen.getByText('Show More')).toBeOnTheScreen();
});

test('a text within the limit has no link', () => {
  render(<TextCollapsible text={'x'.repeat(80)} maxLimitText={80} />);
  expect(screen.root).toHaveTextContent('x'.repeat(80));
});

test('the link of a disabled text does nothing', () => {
  render(<TextCollapsible text="abcdefgh" maxLimitText={5} disabled />);
  fireEvent.press(screen.getByText('Show More'));
  expect(screen.root).toHaveTextContent('ab... Show More');
});
