import { io } from 'socket.io-client';

export type EventSocket = {
  /** Returns a function that unsubscribes. */
  on: (event: string, listener: (payload: unknown) => void) => () => void;
};

/** Connects to the socket on which the server reports events. It reconnects automatically. */
export function connectEventSocket(url: string): EventSocket {
  const socket = io(url, { pingTimeout: 10_000 } as object);
  return {
    on(event, listener) {
      socket.on(event, listener);
      return () => {
        socket.off(event, listener);
      };
    },
  };
}
