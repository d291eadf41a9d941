import { type ReactNode, useState } from 'react';
import { Provider, useStore } from 'react-redux';
import { type AppStore, storeOfCleaner } from '../reducers/store';

/** For the logged-in app: what its screens still ask of the store after a log-out is not for the next cleaner. */
export function CleanerStoreProvider({ children }: { children: ReactNode }) {
  const wholeStore = useStore() as AppStore;
  const [store] = useState(() => storeOfCleaner(wholeStore));
  return <Provider store={store}>{children}</Provider>;
}
