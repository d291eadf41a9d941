import { createAction, createReducer } from '@reduxjs/toolkit';
import type { TranslationLanguage } from '../services/chat';
import { replaceFields } from './replaceFields';

export type TranslationEntry = { original: string; translation?: string; showTranslated: boolean; masterKey?: string };

/** A conversation's texts by their keys, and under `showTranslated` whether they all show translated. */
export type TranslationGroup = { [textKey: string]: TranslationEntry | boolean };

/** Groups by their master keys; a text that belongs to none stands among them under its own key. */
export type TranslationCache = Record<string, TranslationGroup | TranslationEntry>;

export const setServerTranslation = createAction<{ masterKey: TranslationCache }>('SET_KEY_SERVER_TRANSLATION');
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

type ServerTranslationState = {
  serverTranslation: TranslationCache;
  languageSelected: Partial<TranslationLanguage> | null;
  /** Null when they couldn't be loaded. */
  allLanguages: TranslationLanguage[] | null;
};

const initialState: ServerTranslationState = { serverTranslation: {}, languageSelected: {}, allLanguages: [] };

export const serverTranslation = createReducer(initialState, (on) => {
  on.addCase(setServerTranslation, (state, { payload }) => replaceFields(state.serverTranslation, payload.masterKey));
  on.addCase(resetServerTranslations, (state) => {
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
});
