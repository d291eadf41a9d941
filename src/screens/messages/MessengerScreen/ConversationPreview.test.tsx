import { render, screen } from '@testing-library/react-native';
import { Image } from 'react-native';
import { ChatContext, notConnected } from '../../../hooks/useChat';
import { sampleChannel } from '../../../utils/sampleChannel';
import { ConversationPreview } from './ConversationPreview';

const show = (channel: ReturnType<typeof sampleChannel>) =>
  render(
    <ChatContext.Provider value={{ ...notConnected, userId: '7' }}>
      <ConversationPreview channel={channel} />
    </ChatContext.Provider>,
  );

const offer = (status: string) => ({ id: 5, status });
const own = (kind: string, terms = false) => ({ 7: { 'contractor-type': kind, terms } });

test.each([
  ['a bid that waits', { offer: offer('PENDING'), ...own('marketplace_connection') }, ['Eva', 'Offer Pending', 'Pending messages'], false],
  ['the rules agreed to', { offer: offer('PENDING'), ...own('marketplace_connection', true) }, ['Eva', 'Offer Pending', 'Hello'], false],
  ['another kind of cleaner', { offer: offer('PENDING'), ...own('marketplace_cleaner') }, ['Eva', 'Offer Pending', 'Hello'], false],
  ['the bid accepted', { offer: offer('ACCEPTED'), ...own('marketplace_connection') }, ['Eva Maria Stone', 'Hello'], true],
  ['an inspector', { 9: { inspecting_properties: [{ alias: 'Loft' }] } }, ['Eva Maria Stone', 'Inspector', 'Hello'], true],
])('a row with %s', (_, data, texts, hasPicture) => {
  show(sampleChannel({ data, messages: [{ text: 'Hello' }] }));
  for (const text of texts) expect(screen.getByText(text, { exact: false })).toBeOnTheScreen();
  expect(screen.UNSAFE_queryAllByType(Image)).toHaveLength(hasPicture ? 1 : 0);
});

test.each([
  [[], 'No messages yet.'],
  [[{ text: 'x'.repeat(40) }], 'x'.repeat(37)],
  [[{ text: 'Look', attachments: [{ type: 'image' }] }], 'Photo'],
  [[{ attachments: [{ type: 'giphy' }] }], 'Photo'],
  [[{ attachments: [{ type: 'voiceRecording' }] }], 'File'],
  [[{ text: 'Read https://example.com', attachments: [{ type: 'article' }] }], 'Read https://example.com'],
  [[{ attachments: [{ type: 'image' }], type: 'deleted' as const }], 'Message deleted'],
  [[{ text: 'Never mind', type: 'deleted' as const }], 'Message deleted'],
])('the last words of %j are "%s"', (messages, text) => {
  show(sampleChannel({ messages }));
  expect(screen.getByText(text)).toBeOnTheScreen();
});

test('somebody without a name has a row like all', () => {
  show(
    sampleChannel({
      other: { name: null },
      data: { offer: offer('PENDING'), ...own('marketplace_cleaner') },
      messages: [{ text: 'Hello' }],
    }),
  );
  expect(screen.getByText('Hello')).toBeOnTheScreen();
});

test('unread messages are counted; else the own last message says how far it has come', () => {
  const messages = [{ text: 'On my way', user: { id: '7' }, created_at: new Date(2026, 0, 5, 9) }];
  show(sampleChannel({ messages, unread: 3 }));
  expect(screen.getByText('3')).toBeOnTheScreen();
  show(sampleChannel({ messages }));
  expect(screen.getByTestId('message-status-received', { includeHiddenElements: true })).toBeOnTheScreen();
  show(sampleChannel({ messages, readUntil: new Date(2026, 0, 5, 10) }));
  expect(screen.getByTestId('message-status-read', { includeHiddenElements: true })).toBeOnTheScreen();
});
