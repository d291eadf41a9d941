/*
 * Sends the same secret as body and header to an unreachable URL. The error's JSON must still name
 * the URL, but not contain the secret.
 */
import { createChatClient } from './chatClient';

jest.mock('./laterScript', () => ({ laterScript: async () => require('stream-chat') }));

test('the error of a failed request contains no secrets as JSON', async () => {
  const { axiosInstance } = await createChatClient('key', 'nowhere://');
  const error = await axiosInstance
    .post('nowhere://channels', { text: 's3cret' }, { headers: { Authorization: 's3cret' } })
    .catch((reason) => reason);
  expect(JSON.stringify(error)).toMatch(/^(?=.*channels)(?!.*s3cret)/);
});
