import { useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { AppState } from 'react-native';
import type { z } from 'zod';
import { useAppSelector } from '../reducers/store';
import { deviceEvents } from '../utils/deviceEvents';
import { keptDrafts } from '../utils/keptDrafts';
import { logError } from '../utils/logError';
import { navigationRef } from '../utils/navigation';
import { unsavedForms } from '../utils/unsavedForm';
import { useAppState } from './useAppState';

export type KeptDraft<Draft extends object> = {
  name: string;
  /** What is kept of what `read` gives. */
  schema: z.ZodType<Draft>;
  /** Gives nothing while there is nothing to keep. */
  read: () => object | undefined | false;
  restore: (draft: Draft) => void;
  /** For a form that begins with something loaded. */
  isLoaded?: boolean;
};

/**
 * What was typed is there again after Android has ended the app in the background, or a browser has loaded the page anew.
 * Who closes the form gives it up. Forms get this from `useUnsavedChangesGuard`.
 */
export function useKeptDraft<Draft extends object>(kept: KeptDraft<Draft> | undefined) {
  const name = kept?.name ?? '';
  const isLoaded = kept !== undefined && kept.isLoaded !== false;
  const read = () => kept?.read();
  const parse = (found: unknown) => kept?.schema.safeParse(found).data;
  const { key: screen } = useRoute();
  const id = useAppSelector((state) => state.contractor.id);

  const isCutOff = useRef(false);
  // The same form may stand empty on another tab: it mustn't wipe away what is typed here.
  const hasHeld = useRef(false);
  const keep = () => {
    const draft = unsavedForms.isOver(screen) ? undefined : parse(read());
    if (isLoaded && (draft || hasHeld.current)) keptDrafts.keep(id, name, draft).catch(logError);
  };
  const keepCutOff = useEffectEvent(() => {
    isCutOff.current = true;
    keep();
  });
  useEffect(() => deviceEvents.on('FormsCutOff', () => keepCutOff()), []);
  useEffect(() => deviceEvents.on('ScreenFailed', (key) => key === screen && keepCutOff()), [screen]);
  /** Not what only the screen can hold, such as a new picture. */
  const isAllKept = useEffectEvent(() => {
    const draft = read();
    const data = parse(draft);
    return Boolean(draft && data && Object.keys(data).length === Object.keys(draft).length);
  });
  const keepNow = useEffectEvent(keep);
  useEffect(() => unsavedForms.keepOnDevice({ key: screen, isAllKept: () => isAllKept(), keep: () => keepNow() }), [screen]);

  const bringBack = useEffectEvent((found: unknown) => {
    const data = parse(found);
    // What has been typed meanwhile is newer.
    if (data && !read()) kept?.restore(data);
  });
  useEffect(() => {
    if (!isLoaded) return;
    const app = navigationRef.current;
    keptDrafts
      .find(id, name)
      .then((found) => bringBack(found))
      .catch(logError);
    return () => {
      // Android also ends all screens alone, maybe only once the app is open again with new ones. An error does so, too.
      if (isCutOff.current || navigationRef.current !== app) return;
      if (AppState.currentState === 'active') keptDrafts.keep(id, name).catch(logError);
    };
  }, [isLoaded, id, name]);

  const isTyped = Boolean(read());
  useEffect(() => {
    if (isTyped) hasHeld.current = true;
    // It has been sent or emptied, and the app may end any moment.
    else if (isLoaded && hasHeld.current) keptDrafts.keep(id, name).catch(logError);
  }, [isLoaded, isTyped, id, name]);

  useAppState({ onAppStateBackground: keep });
}
