import { type ReactNode, useEffect, useState } from 'react';
import { GlobalChatContext } from '../hooks/useGlobalChatContext';
import { newStreamIOApiKey, streamIOApiKey } from '../utils/config';
import { deviceEvents } from '../utils/deviceEvents';

/** Which of the chat service's two keys is in use, whoever is logged in. */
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
