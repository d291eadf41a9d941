import { type ComponentType, createContext, useEffect, useState, useSyncExternalStore } from 'react';

let opened = 0;
let open: readonly number[] = [];
const listeners = new Set<() => void>();

function update(next: readonly number[]) {
  open = next;
  for (const listener of listeners) listener();
}

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
};

const topmost = () => Math.max(...open);
const isAnyOpen = () => open.length > 0;

/** Registers an open modal until it unmounts. Returns whether it is above all others. */
export function useIsTopmost() {
  // Assigned during rendering, which starts with the outermost modal. Effects start with the innermost.
  const [order] = useState(() => ++opened);
  useEffect(() => {
    update([...open, order]);
    return () => update(open.filter((one) => one !== order));
  }, [order]);
  return useSyncExternalStore(subscribe, topmost) === order;
}

export const useIsModalOpen = () => useSyncExternalStore(subscribe, isAnyOpen);

/** Whether the screen that contains the modal is focused. */
export const ScreenInFrontContext = createContext(true);

/** Component that is shown above everything, such as the snackbar. The topmost modal renders it, because nothing else can cover a modal. */
export const ModalTopLayerContext = createContext<ComponentType | undefined>(undefined);
