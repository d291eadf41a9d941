import { BCDivider, BCLink, BCText } from '@brcv/brindlecove-shared-react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useT } from '../../hooks/useT';
import type { Option } from '../../utils/option';
import { CheckBox } from '../CheckBox';
import { Loader } from '../Loader';
import { LoadFailed } from '../LoadFailed';
import { BottomHalfModal, useSheetInset } from '../modals/BottomHalfModal';
import { SearchBar } from '../SearchBar';

export type SelectionSheetProps<Value> = {
  isVisible: boolean;
  title: string;
  options: readonly Option<Value>[];
  ticked: readonly Option<Value>[];
  onToggle: (option: Option<Value>) => void;
  /** Called to select or deselect all options, if several can be selected. Options that the search has hidden stay as they are. */
  onTickAll?: false | ((ticked: readonly Option<Value>[]) => void);
  onSave: () => void;
  onClose: () => void;
  /** Shows a search field. The caller has to update `options`. */
  onSearchChange?: (text: string) => void;
  searchTextValue?: string;
  isLoading?: boolean;
  /** Only set if the options couldn't be loaded. */
  reload?: () => void;
};

export function SelectionSheet<Value>({
  isVisible,
  title,
  options,
  ticked,
  onToggle,
  onTickAll,
  onSave,
  onClose,
  onSearchChange,
  searchTextValue,
  isLoading = false,
  reload,
}: SelectionSheetProps<Value>) {
  const t = useT();
  const inset = useSheetInset();
  const isAllTicked = options.every((option) => ticked.some(({ value }) => value === option.value));
  const tickedElsewhere = ticked.filter((one) => options.every(({ value }) => value !== one.value));
  return (
    <BottomHalfModal isVisible={isVisible} onBackdropPress={onClose}>
      <View style={[styles.sheet, { paddingBottom: inset + 8 }]}>
        <View style={styles.header}>
          <BCText style={styles.title}>{title}</BCText>
          <BCLink text={t('save')} onPress={onSave} />
        </View>
        {onSearchChange && (
          <SearchBar
            bg="white"
            mb={3}
            p={0}
            placeholder={t('paymentScreen.search')}
            value={searchTextValue}
            onChangeText={onSearchChange}
          />
        )}
        {onTickAll && options.length > 0 && (
          <BCLink
            mb={3}
            text={t(isAllTicked ? 'assignFromRotamint.unselectAll' : 'selectAllCapitalized')}
            onPress={() => onTickAll(isAllTicked ? tickedElsewhere : [...tickedElsewhere, ...options])}
          />
        )}
        {isLoading ? (
          <Loader backgroundColor="white" />
        ) : reload ? (
          <LoadFailed reload={reload} />
        ) : (
          <FlatList
            data={options}
            // Enough to fill the sheet, so that it opens quickly even with many options.
            initialNumToRender={16}
            keyboardShouldPersistTaps="handled"
            keyExtractor={(_, index) => String(index)}
            ItemSeparatorComponent={Separator}
            renderItem={({ item }) => (
              <View style={styles.row}>
                <CheckBox label={item.label} checked={ticked.some(({ value }) => value === item.value)} onChange={() => onToggle(item)} />
              </View>
            )}
          />
        )}
      </View>
    </BottomHalfModal>
  );
}

const Separator = () => <BCDivider mt={2} style={styles.separator} />;

const styles = StyleSheet.create({
  sheet: {
    minHeight: '50%',
    maxHeight: '90%',
    paddingHorizontal: 16,
    borderTopLeftRadius: 4,
    borderTopRightRadius: 4,
    backgroundColor: 'white',
  },
  header: { flexDirection: 'row', justifyContent: 'space-between', gap: 16, marginTop: 32, marginBottom: 24 },
  title: { flexShrink: 1 },
  row: { paddingVertical: 8 },
  separator: { width: 'auto', marginLeft: 24 },
});
