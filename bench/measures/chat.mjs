import { longConversation, manyConversations } from '../../sandbox/index.ts';

const messenger = {
  press: '[data-testid="bottom-tab-navigator-messages-button"]',
  row: '[data-testid^="chat-card"]',
  answer: '/chat-service/channels',
};
const conversation = { press: messenger.row, row: '[data-testid="message-bubble"]', answer: '/channels/messaging/long/query' };

/** Measures loading and scrolling of conversations and messages, and typing while messages arrive. */
export default async function chat({ sandbox, medians, openLoggedIn, rowAfterPress, longestFrame, scroll }) {
  sandbox.world.conversations = manyConversations(500);
  const ofMessenger = await medians(async () => {
    const page = await openLoggedIn('/');
    const shown = await rowAfterPress(page, messenger);
    await page.waitForLoadState('networkidle');
    return { ...shown, 'longest frame, ms': await longestFrame(page, () => scroll(page, 9_000)) };
  });

  sandbox.world.conversations = [longConversation(5_000)];
  const ofConversation = await medians(async () => {
    const page = await openLoggedIn('/');
    await rowAfterPress(page, messenger);
    const shown = await rowAfterPress(page, conversation);
    await page.waitForLoadState('networkidle');
    const scrolling = await longestFrame(page, () => scroll(page, -6_000));
    await scroll(page, 9_000);
    const input = page.getByTestId('message-input-box');
    await input.focus();
    const typing = await longestFrame(page, async () => {
      for (const word of ['Yes,', 'I', 'can', 'come', 'on', 'Friday', 'at', 'nine.']) {
        sandbox.chat({ does: 'write', user: 2301, channel: 'long', text: 'One more thing' });
        await input.pressSequentially(`${word} `, { delay: 80 });
      }
    });
    return { ...shown, 'longest frame, ms': scrolling, 'typing as messages arrive, ms': typing };
  });
  return { '500 conversations': ofMessenger, '5000 messages': ofConversation };
}
