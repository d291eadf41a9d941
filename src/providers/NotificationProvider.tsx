/*
 * Turns push messages into store actions and, for taps, into a route to open. Both listeners lead
 * to `handleNotification`, which drops messages without a readable payload. A tapped message sets
 * the parsed notification, is tracked and then dispatched; one that merely arrives is only
 * dispatched, so it never moves the cleaner to another screen by itself.
 */
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { handleNotifications, trackNotificationOnMixPanel } from '../actions/notifications';
import { NotificationContext } from '../hooks/useParsedNotification';
import { push } from '../platform/push';
import type { NavigateActionAfterLogin } from '../reducers/notification';
import { useAppDispatch } from '../reducers/store';
import { NotificationParserFactory } from '../utils/notifications/parsers';
import { pushNotificationObjectParser, readPushPayload } from '../utils/notifications/pushMessages';

/** Receives push messages that arrive while the app runs or are tapped, including the tap that launched it. */
export function NotificationProvider({ children }: { children: ReactNode }) {
  const dispatch = useAppDispatch();
  const [parsedNotification, setParsedNotification] = useState<NavigateActionAfterLogin | null>(null);

  // As an effect event, it can be called by listeners registered once and still isn't a dependency
  // of their effects.
  const handleNotification = useEffectEvent((message: unknown, isReceived = false) => {
    const payload = readPushPayload(message);
    if (!payload) return;
    const notification = pushNotificationObjectParser(payload);
    if (!isReceived) {
      const parser = NotificationParserFactory.create(notification);
      setParsedNotification({ routeName: parser.getRoute(), routeArguments: parser.getArguments() });
      trackNotificationOnMixPanel(payload);
    }
    dispatch(handleNotifications(notification, isReceived));
  });

  // The value returned by `onTapped` becomes the effect's cleanup, so it must be the function that
  // unsubscribes.
  useEffect(() => push.onTapped((payload) => handleNotification(payload)), []);
  useEffect(() => push.onReceived((payload) => handleNotification(payload, true)), []);

  return <NotificationContext.Provider value={{ parsedNotification, setParsedNotification }}>{children}</NotificationContext.Provider>;
}
