import { useState } from 'react';
import { z } from 'zod';
import type { KeptDraft } from './useKeptDraft';
import { useUnsavedChangesGuard } from './useUnsavedChangesGuard';

const draft = z.object({ text: z.string() });

/** Returns the `kept` argument of `useUnsavedChangesGuard` for a form with a single text. */
export const keptText = (name: string, text: string, setText: (text: string) => void): KeptDraft<{ text: string }> => ({
  name,
  schema: draft,
  read: () => ({ text }),
  restore: (kept) => setText(kept.text),
});

/**
 * `useState` for a form with a single text, protected by `useUnsavedChangesGuard`. Until the cleaner edits the text, it follows `saved`,
 * which may change on another device.
 */
export function useKeptText(name: string, saved?: string | null) {
  const [typed, setText] = useState<string>();
  const text = typed ?? saved ?? '';
  useUnsavedChangesGuard(text !== (saved ?? ''), keptText(name, text, setText));
  return [text, setText] as const;
}
