import { BCDivider, BCLink, BCText } from '@brcv/brindlecove-shared-react';
import { useState } from 'react';
import { FlatList, Keyboard, StyleSheet, useWindowDimensions, View } from 'react-native';
import { getAllLanguagesServerTranslation } from '../../actions/serverTranslation';
import { useMountEffect } from '../../hooks/useMountEffect';
import { useT } from '../../hooks/useT';
import { useAppDispatch, useAppSelector } from '../../reducers/store';
import type { TranslationLanguage } from '../../services/chat';
import { Loader } from '../Loader';
import { LoadFailed } from '../LoadFailed';
import { GenericBottomHalfModal } from '../modals/GenericBottomHalfModal';
import { SearchBar } from '../SearchBar';

type Choice = { closeModal: () => void; onChoose: (language: TranslationLanguage) => void };

/** Sheet for choosing the language that texts are translated into. */
export const ModalLanguages = ({ showModal, ...choice }: Choice & { showModal: boolean }) => (
  <GenericBottomHalfModal isVisible={showModal} close={choice.closeModal} onModalWillHide={Keyboard.dismiss}>
    <Languages {...choice} />
  </GenericBottomHalfModal>
);

function Languages({ closeModal, onChoose }: Choice) {
  const t = useT();
  const { loading, languages, load } = useLanguages();
  const [query, setQuery] = useState('');
  const { height } = useWindowDimensions();
  const found = languages?.filter(({ language }) => language.toLowerCase().includes(query.trim().toLowerCase()));
  return (
    <>
      <View style={styles.header}>
        <BCText textStyle="headline1">{t('dropdownTitles.selectLanguage')}</BCText>
        <BCLink onPress={closeModal}>{t('cancel')}</BCLink>
      </View>
      <SearchBar px="0" value={query} onChangeText={setQuery} placeholder={t('newChat.search')} />
      <View style={{ height: height * 0.35 }}>
        {loading ? (
          <Loader backgroundColor="transparent" />
        ) : !found ? (
          <LoadFailed reload={load} />
        ) : (
          <FlatList
            data={found}
            keyExtractor={({ code }) => code}
            keyboardShouldPersistTaps="handled"
            nestedScrollEnabled
            renderItem={({ item }) => (
              <>
                <BCLink fullwidth color="text" style={styles.language} onPress={() => onChoose(item)}>
                  {item.language}
                </BCLink>
                <BCDivider my="0" />
              </>
            )}
          />
        )}
      </View>
    </>
  );
}

/** Returns the languages from the store. Loads them if the log-in hasn't; they are null if that fails, too. */
function useLanguages() {
  const dispatch = useAppDispatch();
  const languages = useAppSelector(({ serverTranslation }) => serverTranslation.allLanguages);
  const [loading, setLoading] = useState(!languages?.length);
  const load = async () => {
    setLoading(true);
    await dispatch(getAllLanguagesServerTranslation());
    setLoading(false);
  };
  useMountEffect(() => {
    if (loading) load();
  });
  return { loading, languages, load };
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  language: { paddingVertical: 12 },
});
