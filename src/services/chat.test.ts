/*
 * Checks the address and body that `viewChannel` posts; the mocked `post` keeps the request off
 * the network.
 */
import { viewChannel } from './chat';
import { http } from './http';

test('the viewed conversation is reported to the server', async () => {
  const post = jest.spyOn(http, 'post').mockResolvedValue({ data: {} });
  await viewChannel('c1');
  expect(post).toHaveBeenCalledWith('/api/3.0/chat/view-channel', { channel_external_id: 'c1' });
});
