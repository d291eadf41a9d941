import { useEffect, useEffectEvent } from 'react';
import { useParsedNotification } from '../../../../hooks/useParsedNotification';
import { setNavigateActionAfterLogin } from '../../../../reducers/notification';
import { useAppDispatch, useAppSelector } from '../../../../reducers/store';
import { navigate } from '../../../../utils/navigation';
import { leaveForm } from '../../../../utils/unsavedForm';

/** Opens what a tapped push message has left waiting. */
export function usePendingRoute() {
  const dispatch = useAppDispatch();
  const navigateActionAfterLogin = useAppSelector((state) => state.notification.navigateActionAfterLogin);
  const { parsedNotification, setParsedNotification } = useParsedNotification();
  const pending = navigateActionAfterLogin ?? parsedNotification;

  const openPending = useEffectEvent(() => {
    if (!pending) return;
    const { routeName, routeArguments } = pending;
    const open = () => navigate(routeName, routeArguments);
    // What covers the tabs opens over a form there.
    if (routeName.stack === 'LoggedStack') open();
    else leaveForm(open);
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
