import { type GroupText, setQueuedTexts, setServerTranslation, type TranslationGroup } from '../reducers/serverTranslation';
import type { AppThunk, RootState } from '../reducers/store';
import { translateText, translateTexts } from '../services/translate';
import { logError } from '../utils/logError';
import { textKey } from '../utils/textKey';
import { debounce } from '../utils/timing';

const groupOf = ({ serverTranslation }: RootState, masterKey: string): TranslationGroup | undefined =>
  serverTranslation.serverTranslation[masterKey];

const storeGroup = (masterKey: string, group: TranslationGroup) => setServerTranslation({ masterKey: { [masterKey]: group } });

/** Numbers and blanks have no language. */
const isTranslatable = (text: string) => Number.isNaN(Number(text));

/**
 * Switches a group between its own words and the translation, which starts with the text that was pressed:
 * the others follow through `queueTranslation`. Gives false when the cleaner has to choose a language first.
 * One that they have just chosen may be the pressed text's own: it stays as it is, and the others are translated.
 */
export const toggleTranslation =
  ({ text, masterKey }: GroupText, isJustChosen = false): AppThunk<boolean> =>
  async (dispatch, getState) => {
    const key = textKey(text);
    const before = groupOf(getState(), masterKey);
    if (before?.showTranslated || before?.translations[key] !== undefined) {
      dispatch(storeGroup(masterKey, { ...before, showTranslated: !before.showTranslated }));
      return true;
    }
    const translated = await translatePressed(text, getState().serverTranslation.languageSelected?.code);
    const translation = translated ?? (isJustChosen ? text : undefined);
    if (translation === undefined) return false;
    const translations = { ...groupOf(getState(), masterKey)?.translations, [key]: translation };
    dispatch(storeGroup(masterKey, { showTranslated: true, translations }));
    return true;
  };

/** Into the chosen language, else into the cleaner's own; nothing for what is written in that already. */
async function translatePressed(text: string, chosenLanguage?: string) {
  if (!isTranslatable(text)) return chosenLanguage && text;
  if (!chosenLanguage) return translateText(text);
  return (await translateTexts([text], chosenLanguage))?.[0];
}

/** Has a text translated in one request with all that are queued until half a second has passed without another. */
export const queueTranslation =
  (waiting: GroupText): AppThunk =>
  async (dispatch, getState) => {
    dispatch(setQueuedTexts([...getState().serverTranslation.queuedTexts, waiting]));
    sendSoon(() => dispatch(sendQueue()).catch(logError));
  };

const sendSoon = debounce((send: () => void) => send(), 500);

const sendQueue = (): AppThunk => async (dispatch, getState) => {
  const batch = getState().serverTranslation.queuedTexts.filter(({ masterKey }) => groupOf(getState(), masterKey)?.showTranslated);
  dispatch(setQueuedTexts([]));
  if (batch.length === 0) return;
  try {
    const translations = await translateTexts(
      batch.map(({ text }) => text),
      targetOf(getState()),
    );
    batch.forEach(({ text, masterKey }, i) => {
      const group = groupOf(getState(), masterKey);
      const added = { [textKey(text)]: translations?.[i] ?? text };
      if (group) dispatch(storeGroup(masterKey, { ...group, translations: { ...group.translations, ...added } }));
    });
  } catch (error) {
    dispatch(setQueuedTexts([...batch, ...getState().serverTranslation.queuedTexts])); // they go with the next ones
    throw error;
  }
};

const targetOf = ({ contractor, serverTranslation }: RootState) =>
  serverTranslation.languageSelected?.code ?? (contractor.localeCode === 'xbr' ? 'pt' : contractor.localeCode);
