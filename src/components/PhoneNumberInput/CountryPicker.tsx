import { BCTextInput } from '@brcv/brindlecove-shared-react';
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { Modal } from '@brcv/brindlecove-shared-react/Modal';
import { useRef, useState } from 'react';
import { FlatList, ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useT } from '../../hooks/useT';
import { themeColors } from '../../utils/themeColors';
import { type Country, flagOf, initialOf, searchCountries } from './countries';

type CountryPickerProps = { isVisible: boolean; close: () => void; onSelect: (country: Country) => void };

export function CountryPicker({ isVisible, close, onSelect }: CountryPickerProps) {
  const { top, bottom } = useSafeAreaInsets();
  const pick = (country: Country) => {
    onSelect(country);
    close();
  };
  return (
    <Modal isVisible={isVisible} edgeToEdge onBackButtonPress={close} style={[styles.screen, { paddingTop: top, paddingBottom: bottom }]}>
      <CountryList close={close} pick={pick} />
    </Modal>
  );
}

function CountryList({ close, pick }: { close: () => void; pick: (country: Country) => void }) {
  const t = useT();
  const list = useRef<FlatList<Country>>(null);
  const [search, setSearch] = useState('');
  const countries = searchCountries(search);
  const initials = [...new Set(countries.map(initialOf))];
  const scrollTo = (initial: string) =>
    list.current?.scrollToIndex({ index: countries.findIndex((country) => initialOf(country) === initial), animated: false });

  return (
    <>
      <View style={styles.header}>
        <TouchableOpacity accessibilityLabel={t('close')} accessibilityRole="button" style={styles.button} onPress={close}>
          <Icon name="xmark" size={18} color={TEXT_COLOR} />
        </TouchableOpacity>
        <BCTextInput renderInputOnly placeholder="Enter country name" value={search} onChangeText={setSearch} style={styles.search} />
      </View>
      <View>
        <ScrollView horizontal showsHorizontalScrollIndicator={false} keyboardShouldPersistTaps="handled">
          {initials.map((initial) => (
            <TouchableOpacity key={initial} accessibilityRole="button" style={styles.button} onPress={() => scrollTo(initial)}>
              <Text style={styles.initial}>{initial}</Text>
            </TouchableOpacity>
          ))}
        </ScrollView>
      </View>
      <FlatList
        ref={list}
        data={countries}
        keyExtractor={({ cca2 }) => cca2}
        keyboardShouldPersistTaps="handled"
        initialNumToRender={20}
        getItemLayout={(_, index) => ({ length: ROW_HEIGHT, offset: ROW_HEIGHT * index, index })}
        renderItem={({ item }) => (
          <TouchableOpacity accessibilityRole="button" style={styles.row} onPress={() => pick(item)}>
            <Text maxFontSizeMultiplier={1.4} numberOfLines={1} style={styles.name}>
              {flagOf(item)} {item.name} (+{item.callingCode})
            </Text>
          </TouchableOpacity>
        )}
      />
    </>
  );
}

const ROW_HEIGHT = 48;
const TEXT_COLOR = '#334465';

const styles = StyleSheet.create({
  screen: { justifyContent: 'flex-start', margin: 0, backgroundColor: 'white' },
  header: { flexDirection: 'row', alignItems: 'center', paddingTop: 8, paddingRight: 16 },
  search: { flex: 1 },
  button: { minWidth: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  initial: { color: themeColors.main, fontFamily: 'Lato-Bold', fontSize: 16 },
  row: { height: ROW_HEIGHT, justifyContent: 'center', paddingHorizontal: 16 },
  name: { color: TEXT_COLOR, fontFamily: 'Lato-Regular', fontSize: 16 },
});
