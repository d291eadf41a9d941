import { useState } from 'react';
import { z } from 'zod';
import type { KeptDraft } from './useKeptDraft';
import { useUnsavedChangesGuard } from './useUnsavedChangesGuard';

const draft = z.object({ text: z.string() });

/** What `useUnsavedChangesGuard` keeps of a form with a single text. */
export const keptText = (name: string, text: string, setText: (text: string) => void): KeptDraft<{ text: string }> => ({
  name,
  schema: draft,
  read: () => ({ text }),
  restore: (kept) => setText(kept.text),
});

/**
 * The single text of a form, as `useState` holds it, with all that `useUnsavedChangesGuard` does for it.
 * Untouched it follows what is `saved` already: another phone may have changed that since.
 */
export function useKeptText(name: string, saved?: string | null) {
  const [typed, setText] = useState<string>();
  const text = typed ?? saved ?? '';
  useUnsavedChangesGuard(text !== (saved ?? ''), keptText(name, text, setText));
  return [text, setText] as const;
}
