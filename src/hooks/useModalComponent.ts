/*
 * Keeps a list of modal entries through an updater taken from context, where each hook instance
 * owns at most one entry, identified by `useId`. Opening adds the entry, closing first hides it
 * and later removes it.
 */
import { type ComponentType, createContext, createElement, type ReactElement, useContext, useId, useRef } from 'react';

type ModalComponentProps = { visible: boolean; close: () => void };

/**
 * `draw` takes `visible` as an argument, so that closing can render the same props again, only
 * hidden.
 */
export type ModalEntry = { owner: string; visible: boolean; draw: (visible: boolean) => ReactElement };

type UpdateEntries = (change: (entries: readonly ModalEntry[]) => readonly ModalEntry[]) => void;

export const ComponentModalsContext = createContext<UpdateEntries>(() => {});

const closingTime = 100;

/**
 * Returns functions that open and close a component above the whole app. A closed component stays mounted for a moment, so that it can
 * animate out.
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
    // A removal still pending from `close` would otherwise delete the entry that is about to open.
    clearTimeout(removal.current);
    const draw = (visible: boolean) => createElement(Component, { ...defaultProps, ...props, close, visible } as Props);
    // Reopening replaces the own entry and moves it to the end of the list.
    updateEntries((entries) => [...withoutOwn(entries), { owner, visible: true, draw }]);
  };

  return [open, close] as const;
}
