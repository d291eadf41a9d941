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
  ['a pending bid', { offer: offer('PENDING'), ...own('marketplace_connection') }, ['Eva', 'Offer Pending', 'Pending messages'], false],
  ['accepted chat rules', { offer: offer('PENDING'), ...own('marketplace_connection', true) }, ['Eva', 'Offer Pending', 'Hello'], false],
  ['another cleaner type', { offer: offer('PENDING'), ...own('marketplace_cleaner') }, ['Eva', 'Offer Pending', 'Hello'], false],
  ['an accepted bid', { offer: offer('ACCEPTED'), ...own('marketplace_connection') }, ['Eva Maria Stone', 'Hello'], true],
  ['an inspector', { 9: { inspecting_properties: [{ alias: 'Loft' }] } }, ['Eva Maria Stone', 'Inspector', 'Hello'], true],
])('shows only the permitted details with %s', (_, data, texts, hasPicture) => {
  show(sampleChannel({ data, messages: [{ text: 'Hello' }] }));
  for (const text of texts) expect(screen.getByText(text, { exact: false })).toBeOnTheScreen();
  expect(screen.UNSAFE_queryAllByType(Image)).toHaveLength(hasPicture ? 1 : 0);
});

test.each([
  [[], 'No messages yet.'],
  [[{ text: 'x'.repeat(40) }], 'x'.repeat(37)],
  [[{ text: `${'x'.repeat(36)}🔑` }], 'x'.repeat(36)],
  [[{ text: 'Look', attachments: [{ type: 'image' }] }], 'Photo'],
  [[{ attachments: [{ type: 'giphy' }] }], 'Photo'],
  [[{ attachments: [{ type: 'voiceRecording' }] }], 'File'],
  [[{ text: 'Read https://example.com', attachments: [{ type: 'article' }] }], 'Read https://example.com'],
  [[{ text: 'See example.com', attachments: [{ type: 'image', og_scrape_url: 'https://example.com' }] }], 'See example.com'],
  [[{ attachments: [{ type: 'image' }], type: 'deleted' as const }], 'Message deleted'],
  [[{ text: 'Never mind', type: 'deleted' as const }], 'Message deleted'],
])('previews %j as "%s"', (messages, text) => {
  show(sampleChannel({ messages }));
  expect(screen.getByText(text)).toBeOnTheScreen();
});

test('renders a row for a contact without a name', () => {
  show(
    sampleChannel({
      other: { name: null },
      data: { offer: offer('PENDING'), ...own('marketplace_cleaner') },
      messages: [{ text: 'Hello' }],
    }),
  );
  expect(screen.getByText('Hello')).toBeOnTheScreen();
});

test("shows the unread count, or else the delivery status of the cleaner's last message", () => {
  const messages = [{ text: 'On my way', user: { id: '7' }, created_at: new Date(2026, 0, 5, 9) }];
  show(sampleChannel({ messages, unread: 3 }));
  expect(screen.getByText('3')).toBeOnTheScreen();
  show(sampleChannel({ messages }));
  expect(screen.getByTestId('message-status-received', { includeHiddenElements: true })).toBeOnTheScreen();
  show(sampleChannel({ messages, readUntil: new Date(2026, 0, 5, 10) }));
  expect(screen.getByTestId('message-status-read', { includeHiddenElements: true })).toBeOnTheScreen();
});
