/*
 * Shows GetServerTranslation with a Redux store of its own. The store is filled while the module
 * loads, before the first render, with English translations of two German texts and a list of
 * eight languages.
 */
import { Provider as StoreProvider } from 'react-redux';
import { GetServerTranslation } from '../../src/components/GetServerTranslation';
import { setAllLanguagesServerTranslation, setServerTranslation } from '../../src/reducers/serverTranslation';
import { createStore } from '../../src/reducers/store';
import { textKey } from '../../src/utils/textKey';
import { themeColors } from '../../src/utils/themeColors';
import { Sample } from '../Sample';

const notes = 'Bitte auch die Blumen auf dem Balkon gießen und die Fenster am Ende wieder schließen.';
const description = 'Der Hausmeister wohnt im Erdgeschoss.';

const store = createStore();
/**
 * Keyed by textKey of the source text, so a changed German string gets its new key here by itself.
 */
const translations = {
  [textKey(notes)]: 'Please water the flowers on the balcony too, and close the windows at the end.',
  [textKey(description)]: 'The caretaker lives on the ground floor.',
};
// Both texts share the entry notes, which is the masterKey that the first two components pass, and
// with it one showTranslated flag. The third component uses inventory, for which no translation is
// stored here.
store.dispatch(setServerTranslation({ masterKey: { notes: { showTranslated: false, translations } } }));
store.dispatch(
  setAllLanguagesServerTranslation(
    ['Arabic', 'Chinese (Simplified)', 'Dutch', 'French', 'Polish', 'Portuguese', 'Spanish', 'Ukrainian'].map((language) => ({
      code: language,
      language,
    })),
  ),
);

export const Translations = () => (
  <StoreProvider store={store}>
    <Sample title="Two texts that are translated together">
      <GetServerTranslation text={notes} masterKey="notes" textStyle="body2" />
      <GetServerTranslation text={description} masterKey="notes" textStyle="body2" showButtonRule={false} />
    </Sample>
    <Sample title="Only the button, which asks for the language first">
      <GetServerTranslation text="5001" masterKey="inventory" withoutText buttonBackground={themeColors.lightGreen} />
    </Sample>
  </StoreProvider>
);
