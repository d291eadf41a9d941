import { useState } from 'react';

/** State of a search field: its text, whether the cleaner has cancelled it, and whether a search is active. */
export function useSearch() {
  const [text, setText] = useState('');
  const [isCancelled, setIsCancelled] = useState(false);
  const isSearching = text !== '' && !isCancelled;
  return [text, setText, isCancelled, setIsCancelled, isSearching] as const;
}
