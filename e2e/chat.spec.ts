/*
 * Tests the chat from the list of conversations to single messages: sending, unread counters,
 * drafts, attachments, push messages, and recovery after failures and restarts. The app runs in
 * the browser while sandbox.chat plays the other side, such as a customer who writes, reads or
 * reacts. With sandbox.answer a test makes a request fail or holds its answer back, which opens a
 * window to look at states that otherwise pass too fast. Results are checked on the screen and,
 * where it matters what the server received, in the recorded requests or in sandbox.world.
 */
import type { Page, WebSocket } from '@playwright/test';
import { longConversation, manyConversations, type Sandbox } from '../sandbox';
import { expect, followLink, goBack, tab, tapPush, test } from './app';

/**
 * These ids have to match the users in the sandbox's data, since events and push messages name
 * their sender by them.
 */
const olivia = 2301;
const noah = 2302;
const chloe = 2308;
/** The demo cleaner. */
const maria = 1007;

/**
 * Matches by prefix because the test ids of the cards go on after chat-card.
 */
const rows = (page: Page) => page.locator('[data-testid^="chat-card"]');
/**
 * The filter looks at the card's whole text, so tests also find a row by its last message, as with
 * News at the top.
 */
const row = (page: Page, name: string) => rows(page).filter({ hasText: name });
const partner = (page: Page) => page.getByTestId('conversation-screen-user-name');
const input = (page: Page) => page.getByTestId('message-input-box');
/**
 * Finds a message by a part of its text. A quoted message or a file name inside the bubble counts
 * too, which the tests for replies and attachments use.
 */
const bubble = (page: Page, text: string) => page.getByTestId('message-bubble').filter({ hasText: text });
/** Status icon next to one of the cleaner's messages. */
const mark = (page: Page, text: string, status: string) => bubble(page, text).locator('..').getByTestId(`message-status-${status}`);

async function openMessages(page: Page) {
  await page.goto('/');
  await tab(page, 'messages').click();
}

/** Scrolls in Olivia's conversation until its end is out of sight. */
async function scrollUp(page: Page) {
  // The wheel acts on what lies under the pointer, so the mouse has to be over the messages first.
  await page.mouse.move(195, 400);
  // One turn of the wheel may not be enough while messages are loading, so both steps repeat until
  // the text near the end is gone. The short timeout keeps a failed round from using up the time
  // of the test.
  await expect(async () => {
    await page.mouse.wheel(0, -3000);
    await expect(bubble(page, 'balcony door')).not.toBeInViewport({ timeout: 500 });
  }).toPass();
}

async function write(page: Page, text: string) {
  await input(page).fill(text);
  await page.getByTestId('message-send-button').click();
}

/** Returns the messages that the app asked the server to post. */
const posted = (sandbox: Sandbox) =>
  sandbox.requests('POST', '/api/3.0/send-message').map(({ body }) => (body as { message: { text: string; customId: string } }).message);

test('messages are sent and received', async ({ loggedIn: page, sandbox }) => {
  // The conversations don't wait for the contacts.
  const contacts = sandbox.answer('GET', '/api/3.0/chat/contacts', { hold: true });
  await openMessages(page);
  // This has to be checked before the contacts are released, since it shows that the list appears
  // without them.
  await expect(rows(page)).not.toHaveCount(0);
  contacts.release();
  await expect(rows(page).first()).toContainText('Olivia');
  await expect(tab(page, 'messages')).toContainText('3');
  sandbox.chat({ does: 'write', user: noah, channel: 'noah', text: 'Are you free on Friday?' });
  await expect(rows(page).first()).toContainText('Are you free on Friday?');
  // The counter goes from 3 to 4 with Noah's message and back to 3 once his conversation is open,
  // so opening it marks just that message as read.
  await expect(tab(page, 'messages')).toContainText('4');

  await rows(page).first().click();
  await expect(partner(page)).toHaveText('Noah Fischer');
  await expect(bubble(page, 'Are you free on Friday?')).toBeVisible();
  await expect(tab(page, 'messages')).toContainText('3');

  // The first attempt fails, and the second one sends the same message.
  sandbox.answer('POST', '/api/3.0/send-message', { status: 500, times: 1 });
  await write(page, 'Yes, at nine.');
  await expect(mark(page, 'Yes, at nine.', 'failed')).toBeVisible();
  // A tap on a failed message sends it again.
  await bubble(page, 'Yes, at nine.').click();
  await expect(mark(page, 'Yes, at nine.', 'received')).toBeVisible();
  const [first, second] = posted(sandbox);
  // The comparison includes customId, so the retry carries the same id as the first attempt and
  // can be recognised as the same message.
  expect(second).toEqual(first);

  sandbox.chat({ does: 'read', user: noah, channel: 'noah' });
  await expect(mark(page, 'Yes, at nine.', 'read')).toBeVisible();
  sandbox.chat({ does: 'react', user: noah, channel: 'noah', type: 'like' });
  await expect(page.getByText('👍')).toBeVisible();
  sandbox.chat({ does: 'come', user: noah });
  await expect(page.getByTestId('conversation-presence')).toHaveText('Online');

  // An incoming message doesn't change the draft. Leaving the conversation keeps it, with the message that it replies to.
  await input(page).fill('See you');
  sandbox.chat({ does: 'write', user: noah, channel: 'noah', text: 'Great!' });
  // The delay of 700 ms between press and release makes this a long press, which opens the menu
  // with the reply.
  await bubble(page, 'Great!').click({ delay: 700 });
  await page.getByTestId('message-reply').click();
  await goBack(page);
  await rows(page).first().click();
  await expect(input(page)).toHaveValue('See you');
  await page.getByTestId('message-send-button').click();
  await expect(bubble(page, 'See you')).toContainText('Great!');
  sandbox.chat({ does: 'takeBack', user: noah, channel: 'noah' });
  // The text must match in full. It joins the replaced quote and the message itself, without a
  // space because they come from separate elements.
  await expect(bubble(page, 'See you')).toHaveText('Message deletedSee you');
});

test('sending a message scrolls to it; a new message counts as read once it is visible', async ({ loggedIn: page, sandbox }) => {
  const read = '/chat-service/channels/messaging/olivia/read';
  await openMessages(page);
  await row(page, 'Olivia').click();
  await expect(tab(page, 'messages')).toContainText('1');
  await scrollUp(page);
  // Opening the conversation may already have sent a read request. Only those from here on count
  // for the empty list below.
  sandbox.clearRequests();
  sandbox.chat({ does: 'write', user: olivia, channel: 'olivia', text: 'One more thing' });
  await expect(tab(page, 'messages')).toContainText('2');
  // Checked after the counter shows 2, because by then the message has reached the app and the
  // empty list means something.
  expect(sandbox.requests('POST', read)).toEqual([]);

  // The first request to mark messages as read fails. The app retries it without an error message.
  sandbox.answer('POST', read, { status: 500, times: 1 });
  // Four lines make the bubble tall, and the ratio of 1 below demands all of it in view, so
  // scrolling only to its upper edge would fail.
  await input(page).fill('Which\nthing\nis\nit?');
  await page.getByTestId('message-send-button').click();
  await expect(bubble(page, 'is it?')).toBeInViewport({ ratio: 1 });
  await expect(bubble(page, 'One more thing')).toBeInViewport();
  // Back from 2 to 1 although the first read request failed, so a later one got through.
  await expect(tab(page, 'messages')).toContainText('1');
});

// Builds one test from each pair of a title part and a chat event. With as const the events keep
// their literal types, which sandbox.chat can check.
for (const [how, end] of [
  ['that the cleaner is removed from', { does: 'leave', user: maria, channel: 'noah' }],
  ['that is deleted', { does: 'end', channel: 'noah' }],
] as const) {
  test(`a conversation ${how} becomes unavailable and leaves the list`, async ({ loggedIn: page, sandbox }) => {
    await openMessages(page);
    await row(page, 'Noah').click();
    await expect(partner(page)).toHaveText('Noah Fischer');
    sandbox.chat(end);
    await expect(page.getByText('This conversation is no longer available.')).toBeVisible();
    await page.getByTestId('conversation-close-button').click();
    // Waits for the list to be filled, as a count of 0 for Noah would also hold for a list that is
    // still empty.
    await expect(rows(page).first()).toBeVisible();
    await expect(row(page, 'Noah')).toHaveCount(0);
  });
}

test('cancelling a bid also removes its conversation', async ({ loggedIn: page }) => {
  await openMessages(page);
  await row(page, 'Chloé').click();
  await page.getByTestId('conversation-screen-offer-details').click();
  await page.getByTestId('marketplace-offers-new-offer-modal-button-reject-or-cancel-offer').click();
  await page.getByTestId('marketplace-offers-new-offer-reject-or-cancel-modal-confirm').click();
  await page.getByText('OK', { exact: true }).click();
  await tab(page, 'messages').click();
  // As above, other rows have to be there before the missing one proves anything.
  await expect(rows(page).first()).toBeVisible();
  await expect(row(page, 'Chloé')).toHaveCount(0);
});

test('scrolling loads more conversations, and older messages without a jump', async ({ loggedIn: page, sandbox }) => {
  // The current time as updatedAt puts the long conversation at the top of the list. Its 700
  // messages are numbered from 0, so the last one is Message 699.
  sandbox.world.conversations = [...manyConversations(500), { ...longConversation(700), updatedAt: new Date().toISOString() }];
  await openMessages(page);
  await expect(rows(page).first()).toBeVisible();
  await page.mouse.move(195, 500);
  // Reads the number out of the last row, so Last words of 95 gives 95. Without a match the result
  // is NaN, which isn't greater than 90, and the loop goes on scrolling.
  const shownLast = async () => Number(/Last words of (\d+)/.exec(await rows(page).last().innerText())?.[1]);
  await expect(async () => {
    await page.mouse.wheel(0, 2000);
    expect(await shownLast()).toBeGreaterThan(90);
  }).toPass();
  await page.mouse.wheel(0, -20_000);
  await expect(row(page, 'Message 699')).toBeInViewport();
  // A new message moves its conversation to the top, into view, though it was far down the list
  // before.
  sandbox.chat({ does: 'write', user: 2303, channel: 'many-90', text: 'News at the top' });
  await expect(row(page, 'News at the top')).toBeInViewport();
  await row(page, 'Message 699').click();

  await expect(bubble(page, 'Message 699')).toBeInViewport();
  // Held back so that the positions can be measured while the older messages are still missing.
  const older = sandbox.answer('POST', '/chat-service/channels/messaging/long/query', { hold: true });
  await expect(async () => {
    await page.mouse.wheel(0, -10_000);
    await expect(bubble(page, 'Message 199')).toBeInViewport({ timeout: 500 });
  }).toPass();
  // Returns text and upper edge of the bubbles whose top lies within the window. The function runs
  // in the browser, so it hands back plain values and no elements.
  const inSight = () =>
    page.getByTestId('message-bubble').evaluateAll((bubbles) => {
      const places = bubbles.map((one) => [one.textContent, one.getBoundingClientRect().top] as const);
      return places.filter(([, top]) => top > 0 && top < innerHeight);
    });
  const before = await inSight();
  older.release();
  // This message comes with the held answer, so the second measurement has to wait for it.
  await expect(bubble(page, 'Message 198')).toBeAttached();
  const after = new Map(await inSight());
  // A precision of -1 allows a difference of less than 5 pixels. A bubble that has left the window
  // is missing from the map and fails too.
  for (const [text, top] of before) expect(after.get(text), `${text}`).toBeCloseTo(top, -1);
});

test('the chat is restricted until the bid is accepted', async ({ loggedIn: page, sandbox }) => {
  await openMessages(page);
  await row(page, 'Pending messages').click();
  // The first agreement fails, and the button must remain usable for the second click.
  sandbox.answer('POST', '/api/3.0/chat/accept-terms', { status: 500, times: 1 });
  const agree = page.getByTestId('conversation-screen-button-agree-to-chat-rules');
  await agree.click();
  await expect(page.getByText('Server error. Please, try again later.')).toBeVisible();
  await agree.click();

  await expect(bubble(page, 'Do you bring your own supplies?')).toBeVisible();
  // The text has to match in full, so the family name must not show yet. It appears at the end,
  // once the bid is accepted.
  await expect(partner(page)).toHaveText('Chloé');
  await expect(page.getByTestId('message-add-photo')).toHaveCount(0);
  await write(page, 'Call me: 305 555 0142');
  await expect(page.getByText('Blocked', { exact: true })).toBeVisible();
  await expect(page.getByText(/is not allowed|that is not allowed/)).toBeVisible();

  // Finds the bid through the conversation that has chloe as a member, because the conversation
  // holds the offer's id.
  const offer = sandbox.world.offers.find(
    ({ id }) => id === sandbox.world.conversations.find(({ members }) => members.includes(chloe))?.offerId,
  );
  // Changed only in the sandbox, with no reload or click, so the app has to find out by itself
  // that the restrictions are gone.
  if (offer) offer.outcome = 'accepted';
  await expect(partner(page)).toHaveText('Chloé Moreau');
  await expect(page.getByTestId('message-add-photo')).toBeVisible();
});

test('a message is sent after all its attachments are uploaded', async ({ loggedIn: page, sandbox }) => {
  await openMessages(page);
  await row(page, 'Noah').click();
  // Opens a file chooser in the given way and selects one file made in memory. The variable
  // picture is declared below, which works because it is read only when choose is called.
  const choose = async (open: () => Promise<void>, name: string, mimeType: string) => {
    const chooser = page.waitForEvent('filechooser');
    await open();
    await (await chooser).setFiles({ name, mimeType, buffer: mimeType === 'image/png' ? picture : Buffer.from('x') });
  };
  const picture = Buffer.from('iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==', 'base64');
  const fromLibrary = async () => {
    await page.getByTestId('message-add-photo').click();
    await page.getByTestId('photo-upload-library').click();
  };

  // Only the first upload fails. Until it is repeated by a tap, the send button stays disabled.
  sandbox.answer('POST', '/chat-service/channels/messaging/noah/file', { status: 500, times: 1 });
  await choose(() => page.getByTestId('message-add-file').click(), 'plan.pdf', 'application/pdf');
  await expect(page.getByTestId('message-send-button')).toBeDisabled();
  await page.getByTestId('upload-failed').click();
  await choose(fromLibrary, 'sofa.png', 'image/png');
  await choose(fromLibrary, 'tour.mp4', 'video/mp4');
  // Leaving and coming back checks that the chosen files belong to the draft and aren't lost with
  // the screen.
  await goBack(page);
  await row(page, 'Noah').click();
  await expect(page.getByTestId('upload-uploaded')).toHaveCount(3);
  sandbox.answer('POST', '/api/3.0/send-message', { status: 500, times: 1 });
  await page.getByTestId('message-send-button').click();
  await expect(mark(page, 'plan.pdf', 'failed')).toBeVisible();
  // A tap on the picture inside the failed message sends the message again, as a tap on text does.
  await page.getByRole('button', { name: 'photo', exact: true }).click();
  await expect(mark(page, 'plan.pdf', 'received')).toBeVisible();

  // The order counts in this comparison: file, video, image, though the picture was chosen before
  // the video.
  expect(sandbox.world.conversations.find(({ id }) => id === 'noah')?.messages.at(-1)?.attachments).toMatchObject([
    { type: 'file', asset_url: expect.stringContaining('/uploads/') },
    { type: 'video', mime_type: 'video/mp4' },
    { type: 'image' },
  ]);

  // Customers also send GIFs.
  const gif = { type: 'giphy', thumb_url: `${sandbox.url}/pictures/Soap.png` };
  sandbox.chat({ does: 'write', user: noah, channel: 'noah', attachments: [gif] });
  // The two pictures are the sent photo and the GIF; the video isn't counted among them.
  await expect(page.getByTestId('message-picture')).toHaveCount(2);
  await page.getByTestId('message-picture').last().click({ delay: 700 });
  await expect(page.getByTestId('message-reply')).toBeVisible();

  // A shared location has no web address.
  sandbox.chat({ does: 'write', user: noah, channel: 'noah', attachments: [{ type: 'location', title: '12 Ocean Drive' }] });
  await expect(bubble(page, '12 Ocean Drive')).toBeVisible();
});

const tapNotification = (page: Page, userId: number) =>
  tapPush(page, { notificationType: 'UnreadMessagesPushNotification', userId, body: 'Hi' });

test('push messages and links open their conversation, and Back returns to the list', async ({ loggedIn: page, sandbox }) => {
  await openMessages(page);
  await row(page, 'Olivia').click();
  await expect(partner(page)).toHaveText('Olivia Bennett');
  await scrollUp(page);
  // The conversation is open already, so the tap has to bring its end back into view rather than
  // open it.
  await tapNotification(page, olivia);
  await expect(bubble(page, 'balcony door')).toBeInViewport();

  await input(page).fill('Half a sen');
  const connect = '/api/3.0/chat/connect/user/*';
  sandbox.answer('POST', connect, { status: 500, times: 1 });
  await tapNotification(page, noah);
  const reload = page.getByTestId('reload-button');
  await expect(reload).toBeVisible();
  // The second attempt gets a successful status but no usable data, so the reload button must
  // still be there. That is why it is clicked twice: the first click meets this answer, and the
  // second reaches the sandbox itself.
  sandbox.answer('POST', connect, { status: 200, body: { data: {} }, times: 1 });
  await reload.click();
  await reload.click();
  await expect(partner(page)).toHaveText('Noah Fischer');
  // Drafts belong to one conversation each: Noah's is empty, while Olivia's is found again below.
  await expect(input(page)).toHaveValue('');
  await goBack(page);
  await row(page, 'Olivia').click();
  await expect(input(page)).toHaveValue('Half a sen');
  await goBack(page);

  // Noah appears twice in a row to show that the same link opens again after Back.
  for (const [id, name] of [
    [olivia, 'Olivia Bennett'],
    [noah, 'Noah Fischer'],
    [noah, 'Noah Fischer'],
  ]) {
    await followLink(page, `messages?idToOpen=${id}`);
    await expect(partner(page)).toHaveText(String(name));
    await goBack(page);
    // The next link must start from the list, or the old screen could pass for the newly opened
    // one.
    await expect(partner(page)).toHaveCount(0);
  }
});

test('the chat retries a failed start, and loads missed messages after a reconnect', async ({ loggedIn: page, sandbox, context }) => {
  const sockets: WebSocket[] = [];
  // Registered before the app starts so that no socket is missed. Only those of the chat service
  // are kept.
  page.on('websocket', (socket) => socket.url().includes('/chat-service/') && sockets.push(socket));
  // The chat service refuses the first of the app's two API keys.
  sandbox.world.chatKeys = ['sandbox-chat-new'];
  sandbox.answer('GET', '/api/3.0/chat/me', { status: 500 });
  await openMessages(page);
  // A count above this one proves that the app asks again by itself. Only then are the failing
  // answers removed.
  const tries = sandbox.requests('GET', '/api/3.0/chat/me').length;
  await expect.poll(() => sandbox.requests('GET', '/api/3.0/chat/me').length).toBeGreaterThan(tries);
  sandbox.clearAnswers();
  await context.setOffline(true);
  await context.setOffline(false);
  await row(page, 'Noah').click();
  await input(page).fill('Half a sen');
  // The message is written after the connection was cut, so it can only appear if the app fetches
  // what it missed.
  sandbox.chat({ does: 'drop' });
  sandbox.chat({ does: 'write', user: noah, channel: 'noah', text: 'While you were away' });
  await expect(bubble(page, 'While you were away')).toBeVisible();
  sandbox.chat({ does: 'expire' });
  sandbox.chat({ does: 'write', user: noah, channel: 'noah', text: 'With a new token' });
  await expect(bubble(page, 'With a new token')).toBeVisible();
  await expect(input(page)).toHaveValue('Half a sen');
  await goBack(page);
  await expect(row(page, 'With a new token')).toBeVisible();

  // After a reconnect the old socket must be closed, or each message would arrive twice.
  const connections = sockets.length;
  await context.setOffline(true);
  await context.setOffline(false);
  await expect.poll(() => sockets.length).toBeGreaterThan(connections);
  await expect.poll(() => sockets.filter((socket) => !socket.isClosed()).length).toBe(1);
});

test('drafts and messages in flight survive a restart, and no message is sent twice', async ({ loggedIn: page, sandbox }) => {
  const openNoah = async () => {
    await tab(page, 'messages').click();
    await row(page, 'Noah').click();
  };
  await page.goto('/');
  await openNoah();
  // The server only processes the first of the two messages.
  for (const [text, status] of [
    ['On my way', undefined],
    ['At nine', 500],
  ] as const) {
    // An undefined status lets the sandbox process the message and only holds back the answer,
    // while 500 refuses it. In both cases the app can't tell at the reload whether the message
    // arrived.
    const answer = sandbox.answer('POST', '/api/3.0/send-message', { hold: true, times: 1, status });
    await write(page, text);
    await expect(mark(page, text, 'sending')).toBeVisible();
    // Typed while the message is in flight, so the draft and the unfinished message have to be
    // stored side by side.
    await input(page).fill('See y');
    // The request must have reached the sandbox before the reload, which would otherwise abort it
    // too early.
    await expect.poll(() => posted(sandbox).at(-1)?.text).toBe(text);
    await page.reload();
    // Released only after the reload, so the page that sent the message never gets the answer.
    answer.release();
    await openNoah();
    await expect(mark(page, text, 'received')).toBeVisible();
    await expect(input(page)).toHaveValue('See y');
  }
  const arrived = sandbox.world.conversations.find(({ id }) => id === 'noah')?.messages.map(({ text }) => text);
  expect(arrived?.slice(-2)).toEqual(['On my way', 'At nine']);

  // The server ends the session and forgets the device.
  sandbox.world.tokens = {};
  sandbox.world.devices = {};
  await goBack(page);
  await tab(page, 'projects').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Cancel' }).click();
  await page.getByPlaceholder('Password').fill('sandbox-demo');
  await page.keyboard.press('Enter');
  await openNoah();
  await expect(input(page)).toHaveValue('See y');
});

test('two cleaners talk with one another', async ({ loggedIn: page, browser, sandbox }) => {
  await openMessages(page);
  await row(page, 'Ana Lopes').click();

  // A context of its own has separate storage, so this page acts as a second phone. Both pages
  // talk to the same sandbox.
  const ana = await (await browser.newContext({ baseURL: sandbox.url })).newPage();
  // The id must equal the deviceId stored below. The init script runs before the app's own code,
  // so the app finds a known device at its first start and logs ana in without a password.
  sandbox.world.devices['anas-device'] = 8;
  await ana.addInitScript(() => {
    localStorage.setItem('deviceId', 'anas-device');
    localStorage.setItem('secure:email', 'ana@example.com');
  });
  await openMessages(ana);
  await expect(rows(ana)).toHaveCount(1);
  await row(ana, 'Maria Santos').click();
  await write(page, 'Hi Ana!');
  await expect(bubble(ana, 'Hi Ana!')).toBeVisible();
  // Ana has the conversation open, so the message is read as soon as it arrives.
  await expect(mark(page, 'Hi Ana!', 'read')).toBeVisible();
  await expect(page.getByTestId('conversation-presence')).toHaveText('Online');

  // After a reset, an open connection may belong to an unknown account. Closing it must not crash the sandbox.
  sandbox.world.accounts = sandbox.world.accounts.filter(({ email }) => email !== 'ana@example.com');
  await ana.close();
  await expect(page.getByTestId('conversation-presence')).toHaveText('Online');
  // An answer to a plain request shows that the sandbox is still running after the connection was
  // closed.
  expect((await page.request.get(sandbox.url)).ok()).toBe(true);
});
