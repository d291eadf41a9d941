/*
 * Offers the same calls as the phone's `push`, but takes its messages from "zelmo:push" events on
 * the window. The `kind` in an event's detail decides whether the listeners for received or for
 * tapped messages get its payload, which is passed on unchecked.
 */
import type { PermissionStatus, PushListener } from './push';

const listen = (wanted: 'received' | 'tapped', listener: PushListener) => {
  const receive = (event: Event) => {
    // An event without details has null here, which can't be destructured.
    const { kind, payload } = (event as CustomEvent<{ kind?: unknown; payload?: unknown }>).detail ?? {};
    if (kind === wanted) listener(payload);
  };
  window.addEventListener('zelmo:push', receive);
  // Removal needs the same function object that was added.
  return () => window.removeEventListener('zelmo:push', receive);
};

/** Browsers receive no push messages. Tests send "zelmo:push" events instead. */
export const push = {
  isAvailable: false,
  permission: async (): Promise<PermissionStatus> => 'granted',
  requestPermission: async (): Promise<PermissionStatus> => 'granted',
  prepareChannel: async (_color: string): Promise<void> => {},
  token: async (_projectId?: string): Promise<string> => '',
  presentQuietly: () => {},
  dismiss: (_id: string) => {},
  dismissAll: async (): Promise<void> => {},
  onReceived: (listener: PushListener): (() => void) => listen('received', listener),
  onTapped: (listener: PushListener): (() => void) => listen('tapped', listener),
};
