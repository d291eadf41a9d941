/** The app in the browser's other tabs, whose session is the same. */
const channel = new BroadcastChannel('log-out');

export const otherTabs = {
  tellLogOut: (): void => channel.postMessage(null),
  onLogOut(listener: () => void): () => void {
    channel.addEventListener('message', listener);
    return () => channel.removeEventListener('message', listener);
  },
};
