import { useState } from 'react';

/** A search box: its text, whether the cleaner has cancelled it, and whether a search is on. */
export function useSearch() {
  const [text, setText] = useState('');
  const [isCancelled, setIsCancelled] = useState(false);
  const isSearching = text !== '' && !isCancelled;
  return [text, setText, isCancelled, setIsCancelled, isSearching] as const;
}
