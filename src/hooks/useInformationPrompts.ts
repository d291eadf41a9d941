import { createContext, useContext } from 'react';

type Visibility = Readonly<Record<string, boolean>>;

export type AsyncStorageContextValue = {
  /** Whether each prompt may be shown, by `promptKey` from `utils/prompts`. */
  visiblePrompts: Visibility;
  setVisiblePrompts: (prompts: Visibility) => void;
  /** Hides a prompt permanently. */
  hidePrompt: (prompt: string) => void;
  getPromptVisibility: (prompt: string) => boolean;
};

/** The information prompts that the cleaner hasn't hidden. Named after the storage that remembers this. */
export const AsyncStorageContext = createContext<AsyncStorageContextValue>({
  visiblePrompts: {},
  setVisiblePrompts: () => {},
  hidePrompt: () => {},
  getPromptVisibility: () => false,
});

export const useInformationPrompts = () => useContext(AsyncStorageContext);
