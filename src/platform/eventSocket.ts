import { io } from 'socket.io-client';

export type EventSocket = {
  /** Returns a function that unsubscribes. */
  on: (event: string, listener: (payload: unknown) => void) => () => void;
};

/** Connects to the socket on which the server reports events. It reconnects automatically. */
export function connectEventSocket(url: string): EventSocket {
  // While the server is down, the pauses between attempts grow up to a minute. All open apps at once could overload it when it restarts.
  const socket = io(url, { pingTimeout: 10_000, reconnectionDelayMax: 60_000 } as object);
  return {
    on(event, listener) {
      socket.on(event, listener);
      return () => {
        socket.off(event, listener);
      };
    },
  };
}
