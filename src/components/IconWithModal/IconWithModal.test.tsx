import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { IconWithModal } from '.';

test('a label with nothing to explain is plain text', () => {
  render(<IconWithModal text="Push" />);
  expect(screen.queryByRole('button')).toBeNull();
});

test.each([
  ['a text', <IconWithModal key="text" text="Push" descriptionModal="They reach you anywhere" />],
  [
    'a drawing',
    <IconWithModal key="drawing" text="Push" isToRenderDescription descriptionModal={() => <Text>They reach you anywhere</Text>} />,
  ],
])('a press explains the label with %s', (_, label) => {
  render(label);
  expect(screen.queryByText('They reach you anywhere')).toBeNull();
  fireEvent.press(screen.getByText('Push'));
  expect(screen.getByText('They reach you anywhere')).toBeOnTheScreen();
});
