import type { ComponentType } from 'react';
import { laterScript } from '../platform/laterScript';

let navigator: ComponentType | undefined;

/** The logged-in app. In a browser it is a separate script, which the log-in loads before it opens the app. */
export const loggedStack = {
  async load(): Promise<void> {
    navigator ??= (await laterScript(() => import('./FullModalNavigator'))).FullModalNavigator;
  },
  /** Only available after `load`. */
  component: () => navigator as ComponentType,
};
