import { createChatClient } from './chatClient';

jest.mock('./laterScript', () => ({ laterScript: async () => require('stream-chat') }));

test('a failed request tells no secret when it is written out', async () => {
  const { axiosInstance } = await createChatClient('key', 'nowhere://');
  const error = await axiosInstance
    .post('nowhere://channels', { text: 's3cret' }, { headers: { Authorization: 's3cret' } })
    .catch((reason) => reason);
  expect(JSON.stringify(error)).toMatch(/^(?=.*channels)(?!.*s3cret)/);
});
