import { type ReactNode, useState } from 'react';
import { Provider, useStore } from 'react-redux';
import { type AppStore, storeOfSession } from '../reducers/store';

/** For the logged-in app: what its screens still ask of the store after the log-out is not for the next cleaner. */
export function SessionStoreProvider({ children }: { children: ReactNode }) {
  const wholeStore = useStore() as AppStore;
  const [store] = useState(() => storeOfSession(wholeStore));
  return <Provider store={store}>{children}</Provider>;
}
