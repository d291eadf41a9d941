import type { UnknownAction } from '@reduxjs/toolkit';
import { act, renderHook, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { UIWrapper } from '../../../components/UIWrapper';
import { GenericModalProvider } from '../../../providers/GenericModalProvider';
import { enterQuantity, forgetEntered } from '../../../reducers/inventory';
import { addMessageToQueue, setDraft, updateMessageOnQueue } from '../../../reducers/messages';
import { createStore } from '../../../reducers/store';
import type { QueuedMessage } from '../../../services/chat';
import { deviceEvents } from '../../../utils/deviceEvents';
import { useAskToLogOut } from './useAskToLogOut';

const towels = { id: 3, name: 'Towels', tracking_type: 'precise', quantity: 2 };
const message = { customId: 'm1', status: 'sending' } as QueuedMessage;

test.each<[string, boolean, UnknownAction[]]>([
  ['nothing', false, []],
  ['a message that is being written', true, [setDraft('c1', { text: 'On my' })]],
  ['one that has been sent', false, [setDraft('c1', { text: '' }), addMessageToQueue(message), updateMessageOnQueue('m1', 'received')]],
  ['one that could not be sent', true, [addMessageToQueue(message), updateMessageOnQueue('m1', 'failed')]],
  ['a count of the inventory', true, [enterQuantity(5, 3, 2)]],
  ['one that has been saved', false, [enterQuantity(5, 3, 2), forgetEntered(5, [towels])]],
])('before a log-out that takes along %s the cleaner is asked: %s', (_, isAsked, actions) => {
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
  stop();
  expect([screen.queryByText('Leave this page?') !== null, loggedOut.mock.calls.length]).toEqual([isAsked, isAsked ? 0 : 1]);
});
