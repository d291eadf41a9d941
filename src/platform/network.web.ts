/** Most browsers only know whether there is a connection. */
export const connectionType = async (): Promise<string> => {
  if (!navigator.onLine) return 'none';
  // Not every browser has `connection`, hence the optional type and the fallback "unknown".
  const { connection } = navigator as { connection?: { type?: string } };
  return connection?.type ?? 'unknown';
};

export function onNetworkChange(listener: (change: 'offline' | 'online') => void): () => void {
  const stops = (['offline', 'online'] as const).map((change) => {
    const tell = () => listener(change);
    // Each event needs its own `tell`, and the same function must be passed on removal, or the
    // listener would stay.
    window.addEventListener(change, tell);
    return () => window.removeEventListener(change, tell);
  });
  return () => {
    for (const stop of stops) stop();
  };
}
