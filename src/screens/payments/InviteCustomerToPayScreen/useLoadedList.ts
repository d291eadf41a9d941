import { useState } from 'react';
import { newestWins } from '../../../utils/latest';
import { logError } from '../../../utils/logError';

/** A list that can be read again at any time, and keeps what it has when that fails. */
export function useLoadedList<Item>(fetch: (config?: { errorHandle: boolean }) => Promise<Item[]>) {
  const [items, setItems] = useState<Item[]>([]);
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>('loading');
  const [startLoad] = useState(newestWins);

  const read = async (config?: { errorHandle: boolean }): Promise<void> => {
    const isNewest = startLoad();
    setState('loading');
    const loaded = await fetch(config).catch(logError);
    if (!isNewest()) return;
    if (loaded) setItems(loaded);
    setState(loaded ? 'loaded' : 'failed');
  };

  return {
    items,
    setItems,
    load: () => read(),
    /** After something that has worked: a failure would sound like one of that. */
    loadQuietly: () => read({ errorHandle: false }),
    isLoading: state === 'loading',
    hasFailed: state === 'failed',
  };
}

export type LoadedList<Item> = ReturnType<typeof useLoadedList<Item>>;
