import { useEffect, useEffectEvent } from 'react';
import { useParsedNotification } from '../../../../hooks/useParsedNotification';
import { setNavigateActionAfterLogin } from '../../../../reducers/notification';
import { useAppDispatch, useAppSelector } from '../../../../reducers/store';
import { navigate } from '../../../../utils/navigation';

/** Opens the screen that a tapped push message has requested. */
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
  // biome-ignore lint/correctness/useExhaustiveDependencies: has to run for each pending route
  useEffect(() => {
    // Right after a log-in, the stack can't open another screen yet.
    const timer = setTimeout(() => openPending());
    return () => clearTimeout(timer);
  }, [pending]);
}
