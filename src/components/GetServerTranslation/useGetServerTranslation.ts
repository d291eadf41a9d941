import { useEffect, useEffectEvent, useState } from 'react';
import { queueTranslation, toggleTranslation } from '../../actions/translateGroups';
import { useT } from '../../hooks/useT';
import { resetLanguageServerTranslation, setLanguageServerTranslation } from '../../reducers/serverTranslation';
import { useAppDispatch, useAppSelector } from '../../reducers/store';
import type { TranslationLanguage } from '../../services/chat';
import { readRequestError } from '../../utils/requestError';
import { showSnackbar } from '../../utils/snackbar';
import { textKey } from '../../utils/textKey';

type MemberOfGroup = { text: string; masterKey: string; showTranslatedByPass: boolean };

/** Translates a text together with its group. */
export function useGetServerTranslation({ text, masterKey, showTranslatedByPass }: MemberOfGroup) {
  const t = useT();
  const dispatch = useAppDispatch();
  const [loading, setLoading] = useState(false);
  const [showModalLanguages, setShowModalLanguages] = useState(false);

  const group = useAppSelector(({ serverTranslation }) => serverTranslation.serverTranslation[masterKey]);
  const isGroupTranslated = group?.showTranslated ?? false;
  const translation = group?.translations[textKey(text)];
  const isTranslated = isGroupTranslated || showTranslatedByPass;

  const followGroup = useEffectEvent(() => {
    if (isGroupTranslated && text && translation === undefined) dispatch(queueTranslation({ text, masterKey }));
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: requests a translation once for each text and each switch of its group
  useEffect(() => followGroup(), [isGroupTranslated, text, masterKey]);

  const toggle = async (isJustChosen = false) => {
    setLoading(true);
    try {
      // If the text is already in the cleaner's language, they can choose another one.
      setShowModalLanguages(!(await dispatch(toggleTranslation({ text, masterKey }, isJustChosen))));
    } catch (error) {
      dispatch(resetLanguageServerTranslation());
      showSnackbar({
        type: 'error',
        message: readRequestError(error)?.message ?? t('generalError'),
        textButtonClose: t('ok').toUpperCase(),
      });
    }
    setLoading(false);
  };

  return {
    loading,
    currentTextTranslation: (isTranslated && translation) || text,
    currentTextButton: t(isTranslated ? 'buttons.autoTranslations.seeOriginal' : 'buttons.autoTranslations.seeTranslation'),
    handleTranslateTextToggle: () => toggle(),
    showModalLanguages,
    closeModal: () => setShowModalLanguages(false),
    chooseLanguage: (language: TranslationLanguage) => {
      setShowModalLanguages(false);
      dispatch(setLanguageServerTranslation(language));
      toggle(true);
    },
  };
}
