import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useOnComeback } from '../../../hooks/useOnComeback';
import { useOnFocus } from '../../../hooks/useOnFocus';
import { deviceEvents } from '../../../utils/deviceEvents';

/** In milliseconds: a host who moves many projects has a push message sent about each. */
const BURST = 1000;

/**
 * Runs when the cleaner comes back to the lists, be it from another screen or with the whole app: meanwhile a host may have moved a
 * project or called it off, and the push message about it may never have reached the app. While they look at the lists, it runs with
 * that message.
 */
export function useOnReturn(refresh: () => void) {
  const navigation = useNavigation();
  useOnFocus(refresh);
  const refreshInFront = () => {
    if (navigation.isFocused()) refresh();
  };
  useOnComeback(refreshInFront);

  const followHost = useEffectEvent(refreshInFront);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const stop = deviceEvents.on('ProjectsChanged', () => {
      clearTimeout(timer);
      timer = setTimeout(() => followHost(), BURST);
    });
    return () => {
      stop();
      clearTimeout(timer);
    };
  }, []);
}
