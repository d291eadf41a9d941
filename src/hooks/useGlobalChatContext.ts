import { createContext, useContext } from 'react';

type GlobalChatContextValue = {
  /** The chat service's key that is in use. */
  apiKey: string;
  /** Goes over to the second key, until the app is started again. Gives false when that is in use already. */
  activateNewKey: () => boolean;
};

export const GlobalChatContext = createContext<GlobalChatContextValue>({ apiKey: '', activateNewKey: () => false });

export const useGlobalChatContext = () => useContext(GlobalChatContext);
