import { resetServerTranslations, serverTranslation, setLanguageServerTranslation, setServerTranslation } from './serverTranslation';
import { stateAfter } from './stateAfter';

const entry = (original: string) => ({ original, showTranslated: true });

test('a group is replaced whole, the others stay, and forgetting them keeps the language', () => {
  const state = stateAfter(
    serverTranslation,
    setLanguageServerTranslation({ code: 'nl', language: 'Dutch' }),
    setServerTranslation({ masterKey: { chat: { 1: entry('a') }, notes: { 2: entry('b') } } }),
    setServerTranslation({ masterKey: { chat: { 3: entry('c') } } }),
  );
  expect(state.serverTranslation).toEqual({ chat: { 3: entry('c') }, notes: { 2: entry('b') } });
  expect(serverTranslation(state, resetServerTranslations())).toMatchObject({ serverTranslation: {}, languageSelected: { code: 'nl' } });
});
