import { render, screen } from '@testing-library/react-native';
import { MessageActions } from './MessageActions';
import { type ShownMessage, toShownMessage } from './rows';

const waiting = (attachments: ShownMessage['attachments']) =>
  toShownMessage(
    {
      customId: 'c',
      channelId: 'noah',
      status: 'sending',
      createdAt: new Date(),
      streamMessage: { text: 'Look', attachments: [...attachments] },
    },
    [],
  );

test.each<[string, ShownMessage, string[]]>([
  ['a text', { ...waiting([]), id: '1' }, ['Reply', 'Copy', 'Cancel']],
  ['a picture', { ...waiting([{ type: 'image' }]), id: '1' }, ['Reply', 'Cancel']],
  ['a text that is being sent', waiting([]), ['Copy', 'Cancel']],
  ['a picture that is being sent', waiting([{ type: 'image' }]), []],
])('offers only the possible actions for %s', (_, message, options) => {
  render(<MessageActions message={message} close={jest.fn()} onReply={jest.fn()} />);
  expect(screen.queryAllByText(/^(Reply|Copy|Cancel)$/).map(({ props }) => props.children)).toEqual(options);
});
