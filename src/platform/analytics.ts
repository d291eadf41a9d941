export type EventProperties = Readonly<Record<string, string | number | boolean | null | undefined>>;

export type Analytics = {
  track: (eventName: string, properties: EventProperties) => void;
  identify: (userId: string, traits: EventProperties) => void;
};

const silent: Analytics = { track: () => {}, identify: () => {} };

/** Starts the analytics service. Without a key, nothing is sent. */
export function startAnalytics(writeKey: string): Analytics {
  if (!writeKey) return silent;
  const { createClient } = require('@segment/analytics-react-native') as typeof import('@segment/analytics-react-native');
  const client = createClient({ writeKey, trackAppLifecycleEvents: true, collectDeviceId: true });
  return {
    track: (eventName, properties) => void client.track(eventName, properties).catch(console.warn),
    identify: async (userId, traits) => {
      const { userId: knownId } = client.userInfo.get();
      // The client adds all traits that it knows, even those of another cleaner.
      if (knownId && knownId !== userId) await client.reset();
      client.identify(userId, traits).catch(console.warn);
    },
  };
}
