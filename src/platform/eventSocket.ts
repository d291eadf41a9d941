import { io } from 'socket.io-client';

export type EventSocket = {
  /** Calls back for every event of that name; gives the way to stop. */
  on: (event: string, listener: (payload: unknown) => void) => () => void;
};

/** A connection over which the platform tells of events as they happen. It reconnects by itself. */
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
