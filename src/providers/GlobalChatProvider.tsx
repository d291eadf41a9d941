import { type ReactNode, useEffect, useState } from 'react';
import { GlobalChatContext } from '../hooks/useGlobalChatContext';
import { newStreamIOApiKey, streamIOApiKey } from '../utils/config';
import { deviceEvents } from '../utils/deviceEvents';

/** Provides the chat service's API key: the first one or, after that was refused, the second. A log-out doesn't change it. */
export function GlobalChatProvider({ children }: { children: ReactNode }) {
  const [usesNewKey, setUsesNewKey] = useState(false);

  useEffect(() => {
    if (usesNewKey) deviceEvents.emit('ReconnectUserToStream');
  }, [usesNewKey]);

  const activateNewKey = () => {
    setUsesNewKey(true);
    return !usesNewKey;
  };
  return (
    <GlobalChatContext.Provider value={{ apiKey: usesNewKey ? newStreamIOApiKey : streamIOApiKey, activateNewKey }}>
      {children}
    </GlobalChatContext.Provider>
  );
}
