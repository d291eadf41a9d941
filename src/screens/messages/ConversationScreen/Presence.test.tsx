import { render, screen } from '@testing-library/react-native';
import { ChatContext, notConnected } from '../../../hooks/useChat';
import { sampleChannel } from '../../../utils/sampleChannel';
import { Presence } from './Presence';

const now = new Date(2026, 4, 6, 10);
beforeEach(() => jest.useFakeTimers({ now }));
afterEach(() => jest.useRealTimers());

test.each([
  [{ online: true, last_active: '2026-05-01T08:00:00' }, 'Online'],
  [{ last_active: '2026-05-06T00:05:00' }, 'last seen Today, 12:05 AM'],
  [{ last_active: '2026-05-05T23:55:00' }, 'last seen Yesterday, 11:55 PM'],
  [{ last_active: '2026-05-04T08:30:00' }, 'last seen May 4, 2026, 8:30 AM'],
  [{}, ''],
])('shows a contact with %j as "%s"', (other, line) => {
  render(
    <ChatContext.Provider value={{ ...notConnected, userId: '7' }}>
      <Presence channel={sampleChannel({ other })} />
    </ChatContext.Provider>,
  );
  expect(screen.getByTestId('conversation-presence')).toHaveTextContent(line);
});
