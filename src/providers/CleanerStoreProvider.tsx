import { type ReactNode, useState } from 'react';
import { Provider, useStore } from 'react-redux';
import { type AppStore, storeOfCleaner } from '../reducers/store';

/** Provides the store for the logged-in app, which ignores what its screens dispatch after a log-out. */
export function CleanerStoreProvider({ children }: { children: ReactNode }) {
  const wholeStore = useStore() as AppStore;
  const [store] = useState(() => storeOfCleaner(wholeStore));
  return <Provider store={store}>{children}</Provider>;
}
