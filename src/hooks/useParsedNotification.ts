import { createContext, useContext } from 'react';
import type { NavigateActionAfterLogin } from '../reducers/notification';

export type NotificationContextValue = {
  /** Target of the last tapped notification, until the home screen has opened it. */
  parsedNotification: NavigateActionAfterLogin | null;
  setParsedNotification: (route: NavigateActionAfterLogin | null) => void;
};

export const NotificationContext = createContext<NotificationContextValue>({ parsedNotification: null, setParsedNotification: () => {} });

export const useParsedNotification = () => useContext(NotificationContext);
