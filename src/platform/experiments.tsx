import type { ReactNode } from 'react';

export type ExperimentsProps = { sdkKey: string; tier: 'production' | 'development'; children: ReactNode };

/** Assigns users to groups for experiments, even before the log-in. Without a key, there are no experiments. */
export function Experiments({ sdkKey, tier, children }: ExperimentsProps) {
  if (!sdkKey) return children;
  const { StatsigProviderExpo } = require('@statsig/expo-bindings') as typeof import('@statsig/expo-bindings');
  return (
    <StatsigProviderExpo sdkKey={sdkKey} user={{ userID: '' }} options={{ environment: { tier } }}>
      {children}
    </StatsigProviderExpo>
  );
}
