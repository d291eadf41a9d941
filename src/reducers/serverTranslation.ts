/*
 * Caches translations by group, along with the chosen language, the languages on offer, and the
 * texts waiting for a request. New groups are merged into the cache, whereas the other values are
 * replaced as a whole. Translations and language are reset by separate actions, so changing the
 * language doesn't empty the cache by itself.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import type { TranslationLanguage } from '../services/chat';
import { replaceFields } from './replaceFields';

/** Texts that are translated together. `translations` contains the translated texts by `textKey`. */
export type TranslationGroup = { showTranslated: boolean; translations: Record<string, string> };

/** A text, and the key of the group that it is translated with. */
export type GroupText = { text: string; masterKey: string };

/** By `masterKey`. */
export type TranslationCache = Record<string, TranslationGroup>;

/**
 * `masterKey` in the payload is a whole cache of groups, not a single key as it is in GroupText.
 */
export const setServerTranslation = createAction<{ masterKey: TranslationCache }>('SET_KEY_SERVER_TRANSLATION');
/**
 * The reducer doesn't read this payload; it sets an empty cache, so that lookups by key still
 * work.
 */
export const resetServerTranslations = createAction('RESET_SERVER_TRANSLATIONS', () => ({ payload: { masterKey: null } }));
export const setLanguageServerTranslation = createAction(
  'SET_LANGUAGE_SELECTED_SERVER_TRANSLATION',
  (languageSelected: TranslationLanguage) => ({ payload: { languageSelected } }),
);
export const resetLanguageServerTranslation = createAction('RESET_LANGUAGE_SELECTED_SERVER_TRANSLATION', () => ({
  payload: { languageSelected: null },
}));
export const setAllLanguagesServerTranslation = createAction(
  'SET_ALL_LANGUAGES_SERVER_TRANSLATION',
  (allLanguages: TranslationLanguage[] | null) => ({ payload: { allLanguages } }),
);
/**
 * The payload is the list itself, without a wrapping object as in the other actions.
 */
export const setQueuedTexts = createAction<GroupText[]>('SET_QUEUED_TEXTS_SERVER_TRANSLATION');

type ServerTranslationState = {
  serverTranslation: TranslationCache;
  /**
   * Starts as an empty object and is null after a reset. Both mean that no language is chosen, so
   * check for `code` and not just for null.
   */
  languageSelected: Partial<TranslationLanguage> | null;
  /** Null if they couldn't be loaded. */
  allLanguages: TranslationLanguage[] | null;
  /** Texts for the next translation request. */
  queuedTexts: GroupText[];
};

const initialState: ServerTranslationState = { serverTranslation: {}, languageSelected: {}, allLanguages: [], queuedTexts: [] };

export const serverTranslation = createReducer(initialState, (on) => {
  // Merges by group and no deeper. If `chat` has text 1 and a new `chat` has only text 2, text 1
  // is gone, so a group must be sent complete. Groups that aren't in the payload stay.
  on.addCase(setServerTranslation, (state, { payload }) => replaceFields(state.serverTranslation, payload.masterKey));
  on.addCase(resetServerTranslations, (state) => {
    // Leaves the language, the language list and the queue as they are.
    state.serverTranslation = {};
  });
  on.addCase(setLanguageServerTranslation, (state, { payload }) => {
    state.languageSelected = payload.languageSelected;
  });
  on.addCase(resetLanguageServerTranslation, (state, { payload }) => {
    state.languageSelected = payload.languageSelected;
  });
  on.addCase(setAllLanguagesServerTranslation, (state, { payload }) => {
    state.allLanguages = payload.allLanguages;
  });
  on.addCase(setQueuedTexts, (state, { payload }) => {
    // Replaces the queue instead of adding to it. To add a text, pass the present ones as well; an
    // empty array clears the queue.
    state.queuedTexts = payload;
  });
});
