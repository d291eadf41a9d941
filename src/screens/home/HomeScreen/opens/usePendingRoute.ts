import { useEffect, useEffectEvent } from 'react';
import { useParsedNotification } from '../../../../hooks/useParsedNotification';
import { setNavigateActionAfterLogin } from '../../../../reducers/notification';
import { useAppDispatch, useAppSelector } from '../../../../reducers/store';
import { navigate } from '../../../../utils/navigation';

/** Opens what a tapped push message has left waiting. */
export function usePendingRoute() {
  const dispatch = useAppDispatch();
  const navigateActionAfterLogin = useAppSelector((state) => state.notification.navigateActionAfterLogin);
  const { parsedNotification, setParsedNotification } = useParsedNotification();
  const pending = navigateActionAfterLogin ?? parsedNotification;

  const openPending = useEffectEvent(() => {
    if (!pending) return;
    const { routeName, routeArguments } = pending;
    navigate(routeName, routeArguments);
    if (navigateActionAfterLogin) dispatch(setNavigateActionAfterLogin(null));
    if (parsedNotification) setParsedNotification(null);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: whenever another route is waiting
  useEffect(() => {
    // Right after a log-in the stack around this screen can't open others yet.
    const timer = setTimeout(() => openPending());
    return () => clearTimeout(timer);
  }, [pending]);
}
