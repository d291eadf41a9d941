import type { BCTextProps } from '@brcv/brindlecove-shared-react';
import type { ModalProps } from '@brcv/brindlecove-shared-react/Modal';
import { createContext, type ReactElement, useContext } from 'react';

export type GenericModalButton = {
  label?: string;
  action?: () => void;
  textProps?: BCTextProps;
  testId?: string;
  /** Draws the whole button in place of the label. */
  renderCustomButton?: () => ReactElement;
};

/** The app's dialog card; what it doesn't know goes to the modal underneath. */
export type GenericModalProps = Omit<ModalProps, 'isVisible' | 'children'> & {
  show?: boolean;
  close?: () => void;
  title?: string | null;
  description?: string;
  renderDescription?: (() => ReactElement) | null;
  buttons?: GenericModalButton[];
  icon?: 'success' | 'warning' | 'circle-warning' | 'info' | ReactElement;
  loading?: boolean;
  blockBackdropPress?: boolean;
  /** Buttons below one another, also when there are two. */
  vertical?: boolean;
  hideDivider?: boolean;
};

export type GenericModalContextValue = {
  modalProps: GenericModalProps;
  /** Gives the way to close this one alone: by then another may have taken its place. */
  openModal: (props: GenericModalProps) => () => void;
  closeModal: () => void;
};

export const GenericModalContext = createContext<GenericModalContextValue>({
  modalProps: {},
  openModal: () => () => {},
  closeModal: () => {},
});

/** The app's one blocking dialog: a new one takes the place of the one shown. */
export const useGenericModal = () => useContext(GenericModalContext);
