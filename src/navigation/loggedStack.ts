import type { ComponentType } from 'react';
import { laterScript } from '../platform/laterScript';

let navigator: ComponentType | undefined;

/** The logged-in app. In a browser it is a script of its own: the log-in fetches it, and waits for it before it opens the app. */
export const loggedStack = {
  async load(): Promise<void> {
    navigator ??= (await laterScript(() => import('./FullModalNavigator'))).FullModalNavigator;
  },
  /** To be opened only once it is loaded. */
  component: () => navigator as ComponentType,
};
