import { act, renderHook, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { Provider } from 'react-redux';
import { UIWrapper } from '../../../components/UIWrapper';
import { GenericModalProvider } from '../../../providers/GenericModalProvider';
import { enterQuantity } from '../../../reducers/inventory';
import { addMessageToQueue, addUpload, setDraft } from '../../../reducers/messages';
import { createStore } from '../../../reducers/store';
import type { ChatUpload, QueuedMessage } from '../../../services/chat';
import { deviceEvents } from '../../../utils/deviceEvents';
import { unsavedForms } from '../../../utils/unsavedForm';
import { useAskToLogOut } from './useAskToLogOut';

const photo = (status: ChatUpload['status']) => addUpload({ id: 'p1', status } as ChatUpload);
const begun = [
  setDraft('c1', { text: 'On my' }),
  addMessageToQueue({ customId: 'm1', status: 'failed' } as QueuedMessage),
  enterQuantity(5, 3, 2),
];

test.each([
  ['messages and counts, which the device keeps,', false, 'android', [...begun, photo('uploading')]],
  ['a photo that has arrived', false, 'web', [photo('uploaded')]],
  ['a photo on its way in a browser', true, 'web', [photo('uploading')]],
  ['a form that is being filled in', true, 'android', []],
] as const)('a log-out with %s asks for confirmation: %s', (what, isAsked, platform, actions) => {
  const replacedOS = jest.replaceProperty(Platform, 'OS', platform);
  const letGo = what.startsWith('a form') ? unsavedForms.hold('bid', () => {}) : undefined;
  const store = createStore();
  for (const action of actions) store.dispatch(action);
  const { result } = renderHook(useAskToLogOut, {
    wrapper: ({ children }) => (
      <Provider store={store}>
        <GenericModalProvider>
          <UIWrapper>{children}</UIWrapper>
        </GenericModalProvider>
      </Provider>
    ),
  });
  const loggedOut = jest.fn();
  const stop = deviceEvents.on('onLogout', loggedOut);
  act(() => result.current());
  for (const end of [stop, letGo, replacedOS.restore]) end?.();
  expect([screen.queryByText('Leave this page?') !== null, loggedOut.mock.calls.length]).toEqual([isAsked, isAsked ? 0 : 1]);
});
