import { useNavigation } from '@react-navigation/native';
import { useDebouncedCallback } from '../../../hooks/useDebouncedCallback';
import { useDeviceEvent } from '../../../hooks/useDeviceEvent';
import { useOnReturn } from '../../../hooks/useOnReturn';

/** Waiting time in milliseconds, because a host who moves many projects causes a push message about each one. */
const BURST = 1000;

/**
 * Calls `refresh` when the cleaner returns to the lists, because the push message about a changed or cancelled project may not have
 * arrived. While the lists are visible, also calls it after such a message.
 */
export function useProjectNews(refresh: () => void) {
  const navigation = useNavigation();
  useOnReturn(refresh);

  const refreshSoon = useDebouncedCallback(() => {
    if (navigation.isFocused()) refresh();
  }, BURST);
  useDeviceEvent('ProjectsChanged', refreshSoon);
}
