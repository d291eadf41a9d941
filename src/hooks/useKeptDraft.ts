import { useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';
import type { z } from 'zod';
import { storage } from '../platform/storage';
import { useAppSelector } from '../reducers/store';
import { logError } from '../utils/logError';
import { unsavedForms } from '../utils/unsavedForm';
import { useAppState } from './useAppState';

/**
 * For a long form: what was typed is there again after Android has ended the app in the background, or a browser has loaded the page anew.
 * Who closes the form gives it up. `read` gives nothing while nothing is typed; of what it gives, `schema` says what is kept.
 */
export function useKeptDraft<Draft extends object>(
  name: string,
  schema: z.ZodType<Draft>,
  read: () => object | undefined | false,
  restore: (draft: Draft) => void,
) {
  const { key: screen } = useRoute();
  const id = useAppSelector((state) => state.contractor.id);
  const key = `brindlecove_cleaner:draft_${name}_${id}`;

  const bringBack = useEffectEvent(async () => {
    const { data } = schema.safeParse(JSON.parse((await storage.getItem(key)) ?? 'null'));
    if (data) restore(data);
  });
  useEffect(() => {
    bringBack().catch(logError);
    return () => {
      // Android also ends the screens alone.
      if (AppState.currentState === 'active' || unsavedForms.isOver(screen)) storage.removeItem(key).catch(logError);
    };
  }, [key, screen]);

  useAppState({
    onAppStateBackground: () => {
      const draft = read();
      const kept = draft ? storage.setItem(key, JSON.stringify(schema.parse(draft))) : storage.removeItem(key);
      kept.catch(logError);
    },
  });
}
