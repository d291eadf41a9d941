import { FlatList, StyleSheet, View } from 'react-native';
import { BCText } from '../../BCText';
import { useTheme } from '../../theme';
import { HighlightButton } from '../HighlightButton';
import { CONTENT_HEIGHT, HEADER_HEIGHT } from '../layout';

type YearPickerProps = { activeYear: number; years: number[]; onSelectYear: (year: number) => void };

/** Opens with the active year in the middle. */
export const YearPicker = ({ activeYear, years, onSelectYear }: YearPickerProps) => (
  <View style={styles.view}>
    <FlatList
      keyboardShouldPersistTaps="handled"
      data={years}
      keyExtractor={String}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.content}
      initialScrollIndex={Math.max(0, years.indexOf(activeYear) - yearsAbove)}
      getItemLayout={(_, index) => ({ length: rowHeight, offset: rowHeight * index, index })}
      renderItem={({ item }) => <Year year={item} isActive={item === activeYear} onPress={() => onSelectYear(item)} />}
    />
  </View>
);

function Year({ year, isActive, onPress }: { year: number; isActive: boolean; onPress: () => void }) {
  const { colors } = useTheme();
  return (
    <HighlightButton
      aria-selected={isActive}
      aria-pressed={isActive}
      style={[styles.year, isActive && { backgroundColor: colors.main }]}
      onPress={onPress}
    >
      {(isPressed) => (
        <BCText
          allowFontScaling={false}
          color={isActive ? 'white' : isPressed ? 'main' : 'text'}
          textStyle={isActive ? 'caption2' : 'body0'}
          style={isActive ? styles.activeText : styles.text}
        >
          {year}
        </BCText>
      )}
    </HighlightButton>
  );
}

const rowHeight = 66;
const yearsAbove = 2;

const styles = StyleSheet.create({
  view: { height: CONTENT_HEIGHT + HEADER_HEIGHT, alignItems: 'center' },
  content: { paddingBottom: 200 },
  year: { width: 150, height: rowHeight - 16, margin: 8, borderRadius: 4, justifyContent: 'center' },
  text: { fontSize: 17, textAlign: 'center' },
  activeText: { fontSize: 25, lineHeight: 30, textAlign: 'center' },
});
