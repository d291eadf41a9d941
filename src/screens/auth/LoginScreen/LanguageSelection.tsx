/*
 * Lists the available languages as a radio group and reports a press through setSelectedLocale. It
 * holds no state: the parent passes the selected code and an index that tells whether the cleaner
 * has made a choice. The title is translated into the selected language, which may differ from the
 * app's language until the choice is applied.
 */
import { BCCard, BCDivider, BCText, RadioCircle } from '@brcv/brindlecove-shared-react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useT } from '../../../hooks/useT';
import { getAvailableLocales } from '../../../utils/locale';
import { setTestId } from '../../../utils/testIds';
import { loginScreenTestIds } from './constants';
import { Step } from './Step';
import { PICKED } from './useLanguageCarousel';

type LanguageSelectionProps = { selectedLocale: string; selectedLocaleIndex: number; setSelectedLocale: (code: string) => void };

export function LanguageSelection({ selectedLocale, selectedLocaleIndex, setSelectedLocale }: LanguageSelectionProps) {
  const t = useT();
  return (
    <Step>
      <BCText textStyle="title2" color="white" textAlign="center" mb="3">
        {t('loginScreen.selectYourLanguage', { locale: selectedLocale })}
      </BCText>
      <BCCard role="radiogroup">
        {getAvailableLocales().map(({ code, display }, index) => {
          // Both conditions are needed. Before a choice, selectedLocale already has a value for
          // the title, but no row may look checked.
          const isPicked = selectedLocaleIndex === PICKED && code === selectedLocale;
          // The divider is above each row except the first, so three languages get two lines.
          return (
            <View key={code}>
              {index > 0 && <BCDivider light my="0" style={styles.divider} />}
              <Pressable
                {...setTestId(`${loginScreenTestIds.LANGUAGE_BUTTON}-${code}`)}
                role="radio"
                aria-checked={isPicked}
                style={styles.row}
                onPress={() => setSelectedLocale(code)}
              >
                <RadioCircle selected={isPicked} />
                <BCText style={styles.name}>{display}</BCText>
              </Pressable>
            </View>
          );
        })}
      </BCCard>
    </Step>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48, paddingHorizontal: 16 },
  name: { flex: 1 },
  divider: { width: 'auto', marginLeft: 48 },
});
