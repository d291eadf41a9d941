import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useOnReturn } from '../../../hooks/useOnReturn';
import { deviceEvents } from '../../../utils/deviceEvents';

/** In milliseconds: a host who moves many projects has a push message sent about each. */
const BURST = 1000;

/**
 * Runs when the cleaner comes back to the lists: meanwhile a host may have moved a project or called it off, and the push message about it
 * may never have reached the app. While they look at the lists, it runs with that message.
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
