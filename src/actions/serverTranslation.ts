import { setAllLanguagesServerTranslation } from '../reducers/serverTranslation';
import type { AppThunk } from '../reducers/store';
import { fetchTranslationLanguages } from '../services/translate';
import { logError } from '../utils/logError';

/** Loads the target languages for translations. After a failure, there is no list, so that it is loaded again. */
export const getAllLanguagesServerTranslation = (): AppThunk => async (dispatch) => {
  dispatch(setAllLanguagesServerTranslation((await fetchTranslationLanguages().catch(logError)) ?? null));
};
