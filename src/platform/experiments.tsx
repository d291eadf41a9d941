import type { ReactNode } from 'react';

export type ExperimentsProps = { sdkKey: string; tier: 'production' | 'development'; children: ReactNode };

/** Divides the app's users into groups for experiments, before anybody has logged in; without a key nobody is. */
export function Experiments({ sdkKey, tier, children }: ExperimentsProps) {
  if (!sdkKey) return children;
  const { StatsigProviderExpo } = require('@statsig/expo-bindings') as typeof import('@statsig/expo-bindings');
  return (
    <StatsigProviderExpo sdkKey={sdkKey} user={{ userID: '' }} options={{ environment: { tier } }}>
      {children}
    </StatsigProviderExpo>
  );
}
