import { z } from 'zod';
import { useKeptDraft } from './useKeptDraft';

const draft = z.object({ text: z.string() });

/** `useKeptDraft` for a form with a single text. `before` stood there already. */
export const useKeptText = (name: string, text: string, setText: (text: string) => void, before = '') =>
  useKeptDraft(
    name,
    draft,
    () => text !== before && { text },
    (kept) => setText(kept.text),
  );
