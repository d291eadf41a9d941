import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { ChatTag } from '.';

test.each<[ComponentProps<typeof ChatTag>, string | undefined]>([
  [{ isCoHost: true, isInspector: true, hasPendingBid: true }, 'Co-host'],
  [{ isInspector: true, hasPendingBid: true }, 'Inspector'],
  [{ hasPendingBid: true }, 'Offer Pending'],
  [{}, undefined],
])('%j shows only "%s"', (props, text) => {
  render(<ChatTag {...props} />);
  const texts = screen.queryAllByText(/\w/).map((one) => one.children.join('').trim());
  expect(texts).toEqual(text ? [text] : []);
});

test('a role is a button only if it has its own handler', () => {
  const explain = jest.fn();
  render(<ChatTag isCoHost isCoHostOnPress={explain} />);
  fireEvent.press(screen.getByText('Co-host'));
  expect(explain).toHaveBeenCalledTimes(1);

  screen.rerender(<ChatTag isCoHost isInspectorOnPress={explain} />);
  expect(screen.queryByRole('button')).toBeNull();
});
