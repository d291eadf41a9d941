import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useChat } from '../../../hooks/useChat';

/** Whoever looks at the conversations sees new messages come, and needs no sound. */
export function useQuietWhileFocused() {
  const isFocused = useIsFocused();
  const { setFreezeSoundNotificationUpdate } = useChat();
  useEffect(() => {
    if (!isFocused) return;
    setFreezeSoundNotificationUpdate(true);
    return () => setFreezeSoundNotificationUpdate(false);
  }, [isFocused, setFreezeSoundNotificationUpdate]);
}
