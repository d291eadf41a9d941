/** Reports a log-out to the app in other browser tabs, because they share the session. */
const channel = new BroadcastChannel('log-out');

export const otherTabs = {
  tellLogOut: (): void => channel.postMessage(null),
  onLogOut(listener: () => void): () => void {
    channel.addEventListener('message', listener);
    return () => channel.removeEventListener('message', listener);
  },
};
