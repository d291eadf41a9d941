import { BCText } from '@brcv/brindlecove-shared-react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useT } from '../../../hooks/useT';
import { setTestId } from '../../../utils/testIds';
import { themeColors } from '../../../utils/themeColors';
import type { useMediaSelection } from './useMediaSelection';

type SelectionHeaderProps = Pick<
  ReturnType<typeof useMediaSelection>,
  'cancelSelectMode' | 'isAllMediasSelected' | 'openSelectMode' | 'toggleSelectAllMedias' | 'selectMode'
>;

export function SelectionHeader({ selectMode, isAllMediasSelected, ...actions }: SelectionHeaderProps) {
  const t = useT();
  return (
    <View style={styles.row}>
      {selectMode ? (
        <>
          <SelectButton testId="cleaning-images-cancel" label={t('cancel')} color="red" onPress={actions.cancelSelectMode} />
          <SelectButton
            testId="cleaning-images-select-all"
            label={t(isAllMediasSelected ? 'assignFromRotamint.unselectAll' : 'selectAllCapitalized')}
            onPress={actions.toggleSelectAllMedias}
          />
        </>
      ) : (
        <SelectButton testId="cleaning-images-select" label={t('select')} onPress={actions.openSelectMode} />
      )}
    </View>
  );
}

type SelectButtonProps = { label: string; color?: string; testId: string; onPress: () => void };

const SelectButton = ({ label, color = themeColors.main, testId, onPress }: SelectButtonProps) => (
  <TouchableOpacity {...setTestId(testId)} accessibilityRole="button" hitSlop={8} style={styles.button} onPress={onPress}>
    <BCText color={color}>{label}</BCText>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', margin: 16 },
  button: { padding: 5, borderRadius: 4, backgroundColor: themeColors.white },
});
