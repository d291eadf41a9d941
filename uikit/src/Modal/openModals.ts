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

/** Counts a modal among the open ones for as long as it is mounted, and tells whether it lies over all others. */
export function useIsTopmost() {
  // Numbered while drawing, which begins outside: effects begin with the innermost modal.
  const [order] = useState(() => ++opened);
  useEffect(() => {
    update([...open, order]);
    return () => update(open.filter((one) => one !== order));
  }, [order]);
  return useSyncExternalStore(subscribe, topmost) === order;
}

/** Whether any modal covers the screens. */
export const useIsModalOpen = () => useSyncExternalStore(subscribe, isAnyOpen);

/** Whether the screen that holds a modal is the one that shows. */
export const ScreenInFrontContext = createContext(true);

/** What has to lie over everything, modals included: the topmost modal draws it, since nothing outside can lie over a modal. */
export const ModalTopLayerContext = createContext<ComponentType | undefined>(undefined);
