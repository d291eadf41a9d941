/*
 * Shows a bottom sheet with a title and a scrollable list of options. Choosing an option reports
 * its value and closes the sheet at once, without a separate confirmation, while a press on the
 * backdrop closes it without reporting anything. The parent owns both the visibility and the
 * selection.
 */
import { BCDivider, BCText } from '@brcv/brindlecove-shared-react';
import { FlatList, StyleSheet, TouchableOpacity, useWindowDimensions, View } from 'react-native';
import { BottomHalfModal, useSheetInset } from '../../../components/modals/BottomHalfModal';
import { RadioCheckbox } from '../../../components/RadioCheckbox';
import type { Option } from '../../../utils/option';
import { setTestId } from '../../../utils/testIds';
import { themeColors } from '../../../utils/themeColors';

type ModalSelectorProps = {
  show: boolean;
  close: () => void;
  title: string;
  /**
   * The values must be unique, because they serve as list keys and in the test ids.
   */
  items: readonly Option<string>[];
  /**
   * Compared strictly with the options' string values, so null or a number marks no option: 3
   * doesn't match '3'.
   */
  selected?: string | number | null;
  onValueChange: (value: string) => void;
};

export function ModalSelector({ show, close, title, items, selected, onValueChange }: ModalSelectorProps) {
  const { height } = useWindowDimensions();
  // Added to the panel's height so that it doesn't eat into the half of the window. A window
  // height of 800 and an inset of 34 give a panel of 434. The same inset pads the end of the list,
  // so the last option can be scrolled above it.
  const inset = useSheetInset();
  return (
    <BottomHalfModal isVisible={show} onBackdropPress={close} backdropTransitionOutTiming={0}>
      <View style={[styles.panel, { height: height / 2 + inset }]}>
        <BCText textStyle="headline1" mb="2">
          {title}
        </BCText>
        <FlatList
          keyboardShouldPersistTaps="handled"
          data={items}
          keyExtractor={({ value }) => value}
          ItemSeparatorComponent={Separator}
          contentContainerStyle={{ paddingBottom: inset }}
          renderItem={({ item: { value, label } }) => (
            <TouchableOpacity
              {...setTestId(`modal-selector-${value}`)}
              accessibilityRole="radio"
              aria-checked={value === selected}
              style={styles.option}
              onPress={() => {
                // Also runs for the option that is already selected, so the parent may get an
                // unchanged value.
                onValueChange(value);
                close();
              }}
            >
              <RadioCheckbox size={21} isActive={value === selected} />
              <BCText>{label}</BCText>
            </TouchableOpacity>
          )}
        />
      </View>
    </BottomHalfModal>
  );
}

const Separator = () => <BCDivider my={0} />;

const styles = StyleSheet.create({
  panel: { paddingTop: 20, paddingHorizontal: 16, borderTopLeftRadius: 10, borderTopRightRadius: 10, backgroundColor: themeColors.white },
  option: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 14 },
});
