/*
 * Checks how new translations merge with stored ones and what a reset leaves in place.
 */
import { resetServerTranslations, serverTranslation, setLanguageServerTranslation, setServerTranslation } from './serverTranslation';
import { stateAfter } from './stateAfter';

const group = (translation: string) => ({ showTranslated: true, translations: { 1: translation } });

test('a new group replaces only its old version, and a reset keeps the language', () => {
  // The second set of translations contains only `chat`, so `notes` has to survive from the first.
  const state = stateAfter(
    serverTranslation,
    setLanguageServerTranslation({ code: 'nl', language: 'Dutch' }),
    setServerTranslation({ masterKey: { chat: group('a'), notes: group('b') } }),
    setServerTranslation({ masterKey: { chat: group('c') } }),
  );
  expect(state.serverTranslation).toEqual({ chat: group('c'), notes: group('b') });
  // Clearing the translations must not make the cleaner choose a language again.
  expect(serverTranslation(state, resetServerTranslations())).toMatchObject({ serverTranslation: {}, languageSelected: { code: 'nl' } });
});
