import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useOnReturn } from '../../../hooks/useOnReturn';
import { deviceEvents } from '../../../utils/deviceEvents';

/** Waiting time in milliseconds, because a host who moves many projects causes a push message about each one. */
const BURST = 1000;

/**
 * Calls `refresh` when the cleaner returns to the lists, because the push message about a changed or cancelled project may not have
 * arrived. While the lists are visible, also calls it after such a message.
 */
export function useProjectNews(refresh: () => void) {
  const navigation = useNavigation();
  useOnReturn(refresh);

  const refreshIfFocused = useEffectEvent(() => {
    if (navigation.isFocused()) refresh();
  });
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const stop = deviceEvents.on('ProjectsChanged', () => {
      clearTimeout(timer);
      timer = setTimeout(() => refreshIfFocused(), BURST);
    });
    return () => {
      stop();
      clearTimeout(timer);
    };
  }, []);
}
