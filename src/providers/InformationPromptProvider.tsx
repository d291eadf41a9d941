import { type ReactNode, useEffect, useState } from 'react';
import { AsyncStorageContext } from '../hooks/useInformationPrompts';
import { storage } from '../platform/storage';
import { useAppSelector } from '../reducers/store';
import { hiddenFlagKey, setHiddenFlag } from '../utils/hiddenFlags';
import { logError } from '../utils/logError';
import { PROMPTS, promptKey, USER_SPECIFIC_PROMPTS } from '../utils/prompts';

type Visibility = Readonly<Record<string, boolean>>;

const names = Object.values(PROMPTS);

/** Provides which prompts are visible. All are hidden until the stored choices are loaded, so that none flashes up. */
export function InformationPromptProvider({ children }: { children: ReactNode }) {
  const email = useAppSelector((state) => state.contractor.email);
  const [visiblePrompts, setVisiblePrompts] = useState<Visibility>(() => allHidden(email));
  const [hidden, setHidden] = useState<readonly string[]>([]);

  useEffect(() => {
    let isCurrent = true;
    readVisible(email).then((visible) => {
      if (isCurrent) setVisiblePrompts((prompts) => ({ ...prompts, ...visible }));
    });
    return () => {
      isCurrent = false;
    };
  }, [email]);

  const hidePrompt = (name: string) => {
    const key = promptKey(name, email);
    setHiddenFlag(hiddenFlagKey(key));
    setHidden((keys) => [...keys, key]);
  };
  const getPromptVisibility = (name: string) => shown[promptKey(name, email)] ?? false;

  // If `hidePrompt` is called before the stored choices are loaded, the prompt stays hidden.
  const shown = { ...visiblePrompts, ...Object.fromEntries(hidden.map((key) => [key, false])) };
  return (
    <AsyncStorageContext.Provider value={{ visiblePrompts: shown, setVisiblePrompts, hidePrompt, getPromptVisibility }}>
      {children}
    </AsyncStorageContext.Provider>
  );
}

const keysOf = (email: string) =>
  names.filter((name) => email || !USER_SPECIFIC_PROMPTS.includes(name)).map((name) => promptKey(name, email));

const allHidden = (email: string): Visibility => Object.fromEntries(keysOf(email).map((key) => [key, false]));

/** Returns the prompts that aren't stored as hidden. If a value can't be read, the prompt stays as it is. */
async function readVisible(email: string): Promise<Visibility> {
  const read = async (key: string) => {
    const flag = await storage.getItem(hiddenFlagKey(key)).catch((error) => {
      logError(error);
      return 'true';
    });
    return flag === 'true' ? [] : [[key, true]];
  };
  return Object.fromEntries((await Promise.all(keysOf(email).map(read))).flat());
}
