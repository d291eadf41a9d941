import { type ComponentType, createContext, useEffect, useId, useSyncExternalStore } from 'react';

let open: readonly string[] = [];
const listeners = new Set<() => void>();

function update(next: readonly string[]) {
  open = next;
  for (const listener of listeners) listener();
}

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
};

const topmost = () => open.at(-1);

/** Counts a modal among the open ones while it is shown, and tells whether it lies over all others. */
export function useIsTopmost(shown: boolean) {
  const id = useId();
  useEffect(() => {
    if (!shown) return;
    update([...open, id]);
    return () => update(open.filter((one) => one !== id));
  }, [id, shown]);
  return useSyncExternalStore(subscribe, topmost) === id;
}

/** Whether any modal covers the screens. */
export const useIsModalOpen = () => useSyncExternalStore(subscribe, topmost) !== undefined;

/** What has to lie over everything, modals included: the topmost modal draws it, since nothing outside can lie over a modal. */
export const ModalTopLayerContext = createContext<ComponentType | undefined>(undefined);
