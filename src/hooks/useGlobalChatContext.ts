import { createContext, useContext } from 'react';

type GlobalChatContextValue = {
  apiKey: string;
  /** Switches to the chat service's second key until the app restarts. Returns false if that key is already in use. */
  activateNewKey: () => boolean;
};

export const GlobalChatContext = createContext<GlobalChatContextValue>({ apiKey: '', activateNewKey: () => false });

export const useGlobalChatContext = () => useContext(GlobalChatContext);
