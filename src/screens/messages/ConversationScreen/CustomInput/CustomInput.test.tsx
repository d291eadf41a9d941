import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { addUpload, setDraft } from '../../../../reducers/messages';
import { createStore } from '../../../../reducers/store';
import { http } from '../../../../services/http';
import { sampleChannel } from '../../../../utils/sampleChannel';
import { CustomInput } from '.';

// It imports libraries that only work in a build of the app.
jest.mock('./AttachmentButtons', () => ({ AttachmentButtons: () => null }));

test('more than ten files are sent as several messages', () => {
  jest.spyOn(http, 'post').mockResolvedValue({ data: {} });
  const store = createStore();
  const channel = sampleChannel({ messages: [{ id: 'm1', text: 'How does it look?' }] });
  const channelId = channel.id ?? '';
  const names = Array.from({ length: 21 }, (_, index) => `${index}.pdf`);
  for (const name of names) {
    const file = { uri: `file:///${name}`, name, type: 'application/pdf', kind: 'document' } as const;
    store.dispatch(addUpload({ id: name, channelId, file, status: 'uploaded', url: `https://files.example/${name}` }));
  }
  store.dispatch(setDraft(channelId, { text: 'All rooms', answeredId: 'm1' }));
  render(
    <Provider store={store}>
      <CustomInput channel={channel} onSend={() => {}} />
    </Provider>,
  );
  fireEvent.press(screen.getByTestId('message-send-button'));

  const sent = store.getState().messages.queuedMessages.map(({ streamMessage }) => streamMessage);
  expect(sent).toMatchObject([
    { text: 'All rooms', quoted_message_id: 'm1', attachments: { length: 10 } },
    { text: '', quoted_message_id: null, attachments: { length: 10 } },
    { text: '', quoted_message_id: null, attachments: { length: 1 } },
  ]);
  expect(sent.flatMap(({ attachments = [] }) => attachments.map(({ title }) => title))).toEqual(names);
});
