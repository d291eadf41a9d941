/*
 * Runs queue actions through the messages reducer and checks that an update or a removal affects
 * just the messages whose customId it names.
 */
import { addMessageToQueue, messages, removeMessagesFromQueue, updateMessageOnQueue } from './messages';
import { stateAfter } from './stateAfter';

const queue = (customId: string) =>
  addMessageToQueue({ customId, streamMessage: { text: 'Hi' }, status: 'received', createdAt: new Date(), channelId: 'c' });

// No message has the id x, so its update must neither fail nor add an entry.
test('an infraction marks only its message', () => {
  const state = stateAfter(
    messages,
    queue('a'),
    queue('b'),
    updateMessageOnQueue('b', 'phone_number'),
    updateMessageOnQueue('x', 'parked'),
  );
  expect(state.queuedMessages.map(({ status }) => status)).toEqual(['received', 'phone_number']);
});

test('only the named messages leave the queue', () => {
  // The empty list comes first to show that it removes nothing.
  const state = stateAfter(messages, queue('a'), queue('b'), removeMessagesFromQueue([]), removeMessagesFromQueue(['a']));
  expect(state.queuedMessages.map(({ customId }) => customId)).toEqual(['b']);
});
