import { type GroupText, setQueuedTexts, setServerTranslation, type TranslationGroup } from '../reducers/serverTranslation';
import type { AppThunk, RootState } from '../reducers/store';
import { translateText, translateTexts } from '../services/translate';
import { logError } from '../utils/logError';
import { textKey } from '../utils/textKey';
import { debounce } from '../utils/timing';

const groupOf = ({ serverTranslation }: RootState, masterKey: string): TranslationGroup | undefined =>
  serverTranslation.serverTranslation[masterKey];

const storeGroup = (masterKey: string, group: TranslationGroup) => setServerTranslation({ masterKey: { [masterKey]: group } });

/** Numbers and blank texts need no translation. */
const isTranslatable = (text: string) => Number.isNaN(Number(text));

/**
 * Switches a group of texts between original and translation. Translates only the pressed text; the others follow through
 * `queueTranslation`. Returns false if the cleaner has to choose a language first. With `isJustChosen`, the pressed text may already be in
 * that language: it stays as it is, and the others are translated.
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

/**
 * Translates into the chosen language, or else the cleaner's. Returns undefined if the text is already in that language, or if it is a
 * number and no language was chosen.
 */
async function translatePressed(text: string, chosenLanguage?: string) {
  if (!isTranslatable(text)) return chosenLanguage && text;
  if (!chosenLanguage) return translateText(text);
  return (await translateTexts([text], chosenLanguage))?.[0];
}

/** Queues a text. One request translates all queued texts, half a second after the last one was added. */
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
    // The next request includes these texts.
    dispatch(setQueuedTexts([...batch, ...getState().serverTranslation.queuedTexts]));
    throw error;
  }
};

const targetOf = ({ contractor, serverTranslation }: RootState) =>
  serverTranslation.languageSelected?.code ?? (contractor.localeCode === 'xbr' ? 'pt' : contractor.localeCode);
