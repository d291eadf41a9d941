import { useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';
import type { z } from 'zod';
import { useAppSelector } from '../reducers/store';
import { keptDrafts } from '../utils/keptDrafts';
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

  const bringBack = useEffectEvent(async () => {
    const { data } = schema.safeParse(await keptDrafts.find(id, name));
    if (data) restore(data);
  });
  useEffect(() => {
    bringBack().catch(logError);
    return () => {
      // Android also ends the screens alone.
      if (AppState.currentState === 'active' || unsavedForms.isOver(screen)) keptDrafts.keep(id, name).catch(logError);
    };
  }, [id, name, screen]);

  useAppState({
    onAppStateBackground: () => {
      // A failure here would end the app.
      keptDrafts.keep(id, name, schema.safeParse(read()).data).catch(logError);
    },
  });
}
