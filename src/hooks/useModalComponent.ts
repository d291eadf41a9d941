import { type ComponentType, createContext, createElement, type ReactElement, useContext, useId, useRef } from 'react';

type ModalComponentProps = { visible: boolean; close: () => void };

export type ModalEntry = { owner: string; visible: boolean; draw: (visible: boolean) => ReactElement };

type UpdateEntries = (change: (entries: readonly ModalEntry[]) => readonly ModalEntry[]) => void;

export const ComponentModalsContext = createContext<UpdateEntries>(() => {});

const closingTime = 100;

/**
 * Shows a component of the caller's choice over the whole app: gives the ways to open and to close it.
 * A closed one stays for a moment, so that it can leave with an animation.
 */
export function useModalComponent<Props extends ModalComponentProps>(Component: ComponentType<Props>, defaultProps: Partial<Props> = {}) {
  const updateEntries = useContext(ComponentModalsContext);
  const owner = useId();
  const removal = useRef<ReturnType<typeof setTimeout>>(undefined);

  const withoutOwn = (entries: readonly ModalEntry[]) => entries.filter((entry) => entry.owner !== owner);

  const close = () => {
    updateEntries((entries) => entries.map((entry) => (entry.owner === owner ? { ...entry, visible: false } : entry)));
    clearTimeout(removal.current);
    removal.current = setTimeout(() => updateEntries(withoutOwn), closingTime);
  };

  const open = (props?: Partial<Props>) => {
    clearTimeout(removal.current);
    const draw = (visible: boolean) => createElement(Component, { ...defaultProps, ...props, close, visible } as Props);
    updateEntries((entries) => [...withoutOwn(entries), { owner, visible: true, draw }]);
  };

  return [open, close] as const;
}
