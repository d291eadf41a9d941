import { setServerTranslation, type TranslationGroup } from '../reducers/serverTranslation';
import type { AppThunk, RootState } from '../reducers/store';
import { translateText, translateTexts } from '../services/translate';
import { logError } from '../utils/logError';
import { textKey } from '../utils/textKey';
import { debounce } from '../utils/timing';

/** A text on a screen, and the group that is translated with it. */
export type GroupText = { text: string; masterKey: string };

const groupOf = ({ serverTranslation }: RootState, masterKey: string): TranslationGroup | undefined =>
  serverTranslation.serverTranslation[masterKey];

const storeGroup = (masterKey: string, group: TranslationGroup) => setServerTranslation({ masterKey: { [masterKey]: group } });

/** Numbers and blanks have no language. */
const isTranslatable = (text: string) => Number.isNaN(Number(text));

/**
 * Switches a group between its own words and the translation, which starts with the text that was pressed:
 * the others follow through `queueTranslation`. Gives false when the cleaner has to choose a language first.
 */
export const toggleTranslation =
  ({ text, masterKey }: GroupText): AppThunk<boolean> =>
  async (dispatch, getState) => {
    const key = textKey(text);
    const before = groupOf(getState(), masterKey);
    if (before?.showTranslated || before?.translations[key] !== undefined) {
      dispatch(storeGroup(masterKey, { ...before, showTranslated: !before.showTranslated }));
      return true;
    }
    const translation = await translatePressed(text, getState().serverTranslation.languageSelected?.code);
    if (translation === undefined) return false;
    const translations = { ...groupOf(getState(), masterKey)?.translations, [key]: translation };
    dispatch(storeGroup(masterKey, { showTranslated: true, translations }));
    return true;
  };

/** The cleaner's own language comes first; a chosen one takes over for what is written in that already. */
async function translatePressed(text: string, chosenLanguage?: string) {
  if (!isTranslatable(text)) return chosenLanguage && text;
  const translation = await translateText(text);
  if (translation !== undefined || !chosenLanguage) return translation;
  return (await translateTexts([text], chosenLanguage))[0];
}

let queue: GroupText[] = [];

/** Has a text translated in one request with all that are queued until half a second has passed without another. */
export const queueTranslation =
  (waiting: GroupText): AppThunk =>
  async (dispatch) => {
    queue.push(waiting);
    sendSoon(() => dispatch(sendQueue()).catch(logError));
  };

const sendSoon = debounce((send: () => void) => send(), 500);

const sendQueue = (): AppThunk => async (dispatch, getState) => {
  const batch = queue.filter(({ masterKey }) => groupOf(getState(), masterKey)?.showTranslated);
  queue = [];
  if (batch.length === 0) return;
  try {
    const translations = await translateTexts(
      batch.map(({ text }) => text),
      targetOf(getState()),
    );
    batch.forEach(({ text, masterKey }, i) => {
      const group = groupOf(getState(), masterKey);
      const added = { [textKey(text)]: translations[i] ?? text };
      if (group) dispatch(storeGroup(masterKey, { ...group, translations: { ...group.translations, ...added } }));
    });
  } catch (error) {
    queue.unshift(...batch); // they go with the next ones
    throw error;
  }
};

const targetOf = ({ contractor, serverTranslation }: RootState) =>
  contractor.localeCode === 'xbr' ? 'pt' : (serverTranslation.languageSelected?.code ?? contractor.localeCode);
