import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { IconWithModal } from '.';

test('a label without an explanation is plain text', () => {
  render(<IconWithModal text="Push" />);
  expect(screen.queryByRole('button')).toBeNull();
});

test.each([
  ['a text', <IconWithModal key="text" text="Push" descriptionModal="They reach you anywhere" />],
  [
    'a component',
    <IconWithModal key="drawing" text="Push" isToRenderDescription descriptionModal={() => <Text>They reach you anywhere</Text>} />,
  ],
])('a press opens the explanation if it is %s', (_, label) => {
  render(label);
  expect(screen.queryByText('They reach you anywhere')).toBeNull();
  fireEvent.press(screen.getByText('Push'));
  expect(screen.getByText('They reach you anywhere')).toBeOnTheScreen();
});
