import type { BCTextProps } from '@brcv/brindlecove-shared-react';
import type { ModalProps } from '@brcv/brindlecove-shared-react/Modal';
import { createContext, type ReactElement, useContext } from 'react';

export type GenericModalButton = {
  label?: string;
  action?: () => void;
  textProps?: BCTextProps;
  testId?: string;
  /** Renders the whole button, instead of `label`. */
  renderCustomButton?: () => ReactElement;
};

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
  /** Stacks the buttons even if there are only two. */
  vertical?: boolean;
  hideDivider?: boolean;
};

export type GenericModalContextValue = {
  modalProps: GenericModalProps;
  /** Returns a function that closes this dialog, unless another one has replaced it. */
  openModal: (props: GenericModalProps) => () => void;
  closeModal: () => void;
};

export const GenericModalContext = createContext<GenericModalContextValue>({
  modalProps: {},
  openModal: () => () => {},
  closeModal: () => {},
});

/** Opens and closes the app's only blocking dialog. A new one replaces the current one. */
export const useGenericModal = () => useContext(GenericModalContext);
