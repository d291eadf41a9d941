import { useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { AppState } from 'react-native';
import type { z } from 'zod';
import { useAppSelector } from '../reducers/store';
import { keptDrafts } from '../utils/keptDrafts';
import { logError } from '../utils/logError';
import { navigationRef } from '../utils/navigation';
import { unsavedForms } from '../utils/unsavedForm';
import { useAppState } from './useAppState';
import { useDeviceEvent } from './useDeviceEvent';

export type KeptDraft<Draft extends object> = {
  name: string;
  /** Selects the fields of the `read` result that are stored. */
  schema: z.ZodType<Draft>;
  /** Returns a falsy value if there is nothing to keep. */
  read: () => object | undefined | false;
  restore: (draft: Draft) => void;
  /** For a form that starts with loaded data: whether that has arrived. */
  isLoaded?: boolean;
};

/**
 * Keeps what the cleaner types as a draft on the device, and restores it after Android has ended the app in the background or a browser has
 * reloaded the page. Closing the form discards the draft. Forms use this through `useUnsavedChangesGuard`.
 */
export function useKeptDraft<Draft extends object>(kept: KeptDraft<Draft> | undefined) {
  const name = kept?.name ?? '';
  const isLoaded = kept !== undefined && kept.isLoaded !== false;
  const read = () => kept?.read();
  const parse = (found: unknown) => kept?.schema.safeParse(found).data;
  const { key: screen } = useRoute();
  const id = useAppSelector((state) => state.contractor.id);

  const isCutOff = useRef(false);
  // An empty form must not delete the draft of the same form in another tab of the app or the browser.
  const hadText = useRef(false);
  const keep = () => {
    const draft = unsavedForms.isOver(screen) ? undefined : parse(read());
    if (isLoaded && (draft || hadText.current)) keptDrafts.keep(id, name, draft).catch(logError);
  };
  const keepCutOff = () => {
    isCutOff.current = true;
    keep();
  };
  useDeviceEvent('FormsCutOff', keepCutOff);
  useDeviceEvent('ScreenFailed', (key) => key === screen && keepCutOff());
  /** Whether the draft contains everything. Some fields can't be stored, e.g. a new picture. */
  const isAllKept = useEffectEvent(() => {
    const draft = read();
    const data = parse(draft);
    return Boolean(draft && data && Object.keys(data).length === Object.keys(draft).length);
  });
  const keepNow = useEffectEvent(keep);
  useEffect(() => unsavedForms.keepOnDevice({ key: screen, isAllKept: () => isAllKept(), keep: () => keepNow() }), [screen]);

  const bringBack = useEffectEvent((found: unknown) => {
    const data = parse(found);
    // Text typed in the meantime is newer than the draft.
    if (data && !read()) kept?.restore(data);
  });
  useEffect(() => {
    if (!isLoaded) return;
    const container = navigationRef.current;
    keptDrafts
      .find(id, name)
      .then((found) => bringBack(found))
      .catch(logError);
    return () => {
      // Delete the draft (`keep` without one) only if the cleaner has closed the form. An error also unmounts it, and so does Android,
      // sometimes only after the app has opened new screens.
      if (isCutOff.current || navigationRef.current !== container) return;
      if (AppState.currentState === 'active') keptDrafts.keep(id, name).catch(logError);
    };
  }, [isLoaded, id, name]);

  const isTyped = Boolean(read());
  useEffect(() => {
    if (isTyped) hadText.current = true;
    // The form was submitted or emptied. Delete the draft now, because the app may end at any moment.
    else if (isLoaded && hadText.current) keptDrafts.keep(id, name).catch(logError);
  }, [isLoaded, isTyped, id, name]);

  useAppState({ onAppStateBackground: keep });
}
