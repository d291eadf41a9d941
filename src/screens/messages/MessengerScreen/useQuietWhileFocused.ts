import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useChat } from '../../../hooks/useChat';

/** Mutes the sound for new messages while the cleaner looks at the conversations. */
export function useQuietWhileFocused() {
  const isFocused = useIsFocused();
  const { setFreezeSoundNotificationUpdate } = useChat();
  useEffect(() => {
    if (!isFocused) return;
    setFreezeSoundNotificationUpdate(true);
    return () => setFreezeSoundNotificationUpdate(false);
  }, [isFocused, setFreezeSoundNotificationUpdate]);
}
