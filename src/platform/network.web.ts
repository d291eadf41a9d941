/** Few browsers tell more than whether there is a connection. */
export const connectionType = async (): Promise<string> => {
  if (!navigator.onLine) return 'none';
  const { connection } = navigator as { connection?: { type?: string } };
  return connection?.type ?? 'unknown';
};

/** The libraries listen to the window themselves. */
export const onNetworkChange = () => () => {};
