import { createContext, useContext } from 'react';

type Visibility = Readonly<Record<string, boolean>>;

export type AsyncStorageContextValue = {
  /** By the prompt's name, whether it may be shown. */
  visiblePrompts: Visibility;
  setVisiblePrompts: (prompts: Visibility) => void;
  /** Hides a prompt for good. */
  hidePrompt: (prompt: string) => void;
  getPromptVisibility: (prompt: string) => boolean;
};

export const AsyncStorageContext = createContext<AsyncStorageContextValue>({
  visiblePrompts: {},
  setVisiblePrompts: () => {},
  hidePrompt: () => {},
  getPromptVisibility: () => false,
});

export const useInformationPrompts = () => useContext(AsyncStorageContext);
