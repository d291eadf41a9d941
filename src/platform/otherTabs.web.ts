/** Reports a log-out to the app in other browser tabs, because they share the session. */
const channel = openChannel();

export const otherTabs = {
  tellLogOut: (): void => channel?.postMessage(null),
  onLogOut(listener: () => void): () => void {
    channel?.addEventListener('message', listener);
    return () => channel?.removeEventListener('message', listener);
  },
};

/** Firefox throws if site data is blocked. Then there is no session to share either. */
function openChannel() {
  try {
    return new BroadcastChannel('log-out');
  } catch {
    return undefined;
  }
}
