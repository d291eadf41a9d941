import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { type ChannelData, StreamChat } from 'stream-chat';
import { ChatContext, notConnected } from '../../../hooks/useChat';
import { answerRequests } from '../../../services/answerRequests';
import { notesOf } from '../../../utils/chatChannel';
import { ChatRules } from './ChatRules';

test('applies the acceptance of the rules without waiting for the chat service', async () => {
  answerRequests({ 'POST /api/3.0/chat/accept-terms': { data: {} } });
  const client = Object.assign(new StreamChat('key'), { userID: '7' });
  const channel = client.channel('messaging', 'c1', { 7: { 'contractor-type': 'marketplace_connection' } } as ChannelData);
  render(
    <ChatContext.Provider value={{ ...notConnected, userId: '7' }}>
      <ChatRules channel={channel} />
    </ChatContext.Provider>,
  );
  fireEvent.press(screen.getByText('I agree'));
  await waitFor(() => expect(notesOf(channel.data, '7')).toEqual({ 'contractor-type': 'marketplace_connection', terms: true }));
});
