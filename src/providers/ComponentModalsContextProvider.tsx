/*
 * Holds the list of modal entries and passes its setter down through context, so that users of the
 * context change what is drawn here.
 */
import { Fragment, type ReactNode, useState } from 'react';
import { ComponentModalsContext, type ModalEntry } from '../hooks/useModalComponent';

/** Renders the modals that screens open with `useModalComponent`, above everything else. */
export function ComponentModalsContextProvider({ children }: { children: ReactNode }) {
  const [entries, setEntries] = useState<readonly ModalEntry[]>([]);
  // The setter stays the same between renders, so opening a modal doesn't rerender the context's
  // users.
  return (
    <ComponentModalsContext.Provider value={setEntries}>
      {children}
      {entries.map(({ owner, visible, draw }) => (
        <Fragment key={owner}>{draw(visible)}</Fragment>
      ))}
    </ComponentModalsContext.Provider>
  );
}
