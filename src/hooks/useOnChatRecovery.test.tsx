/*
 * Plays reconnects and app switches by hand: the test catches the listeners registered on a fake
 * chat client and on `AppState`, then calls them itself. Navigation is mocked as focused
 * throughout, so only the app's state can hold `run` back.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { AppState, type AppStateStatus } from 'react-native';
import type { StreamChat } from 'stream-chat';
import { ChatContext, notConnected } from './useChat';
import { useOnChatRecovery } from './useOnChatRecovery';

jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true, useNavigation: () => ({ isFocused: () => true }) }));

test('runs after each reconnect, or once when the app returns from the background', () => {
  AppState.currentState = 'active';
  const follow = jest.spyOn(AppState, 'addEventListener');
  const turn = (state: AppStateStatus) => act(() => follow.mock.lastCall?.[1](state));
  const on = jest.fn((_: string, __: (event: object) => void) => ({ unsubscribe: () => {} }));
  // Each reconnect needs a new event object, because `useOnceInFront` compares reasons by identity
  // and would ignore a repeated one.
  const recover = () => act(() => on.mock.lastCall?.[1]({}));
  const client = { on } as unknown as StreamChat;
  const wrapper = ({ children }: { children: ReactNode }) => (
    <ChatContext.Provider value={{ ...notConnected, client }}>{children}</ChatContext.Provider>
  );
  const run = jest.fn();
  renderHook(() => useOnChatRecovery(run), { wrapper });
  expect(run).not.toHaveBeenCalled();
  recover();
  recover();
  expect(run).toHaveBeenCalledTimes(2);

  turn('background');
  recover();
  recover();
  expect(run).toHaveBeenCalledTimes(2);
  // State keeps only the latest of the two events, so the return adds one call: 2 + 1 = 3.
  turn('active');
  expect(run).toHaveBeenCalledTimes(3);
  turn('background');
  turn('active');
  expect(run).toHaveBeenCalledTimes(3);
});
