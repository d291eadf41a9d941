import { BCText } from '@brcv/brindlecove-shared-react';
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { ScrollView, StyleSheet, TouchableOpacity, useWindowDimensions, View } from 'react-native';
import { BottomHalfModal, useSheetInset } from '../../../components/modals/BottomHalfModal';
import { useT } from '../../../hooks/useT';
import { setTestId } from '../../../utils/testIds';
import { themeColors } from '../../../utils/themeColors';

type GuideNotesModalProps = { isVisible: boolean; close: () => void; notes?: string | null };

/** The customer's notes about the whole job. */
export function GuideNotesModal({ isVisible, close, notes }: GuideNotesModalProps) {
  const t = useT();
  const { height } = useWindowDimensions();
  const inset = useSheetInset();
  return (
    <BottomHalfModal isVisible={isVisible} onBackdropPress={close}>
      <View style={[styles.card, { minHeight: height * 0.3, maxHeight: height * 0.5, paddingBottom: inset + 10 }]}>
        <View style={styles.row}>
          <BCText textStyle="title4">{t('editProjectInfo.header.guideNotes')}</BCText>
          <TouchableOpacity {...setTestId('guide-notes-close')} accessibilityRole="button" hitSlop={10} onPress={close}>
            <Icon name="times-light" size={24} color={themeColors.text} />
          </TouchableOpacity>
        </View>
        <ScrollView style={styles.notes}>
          <BCText>{notes}</BCText>
        </ScrollView>
      </View>
    </BottomHalfModal>
  );
}

const styles = StyleSheet.create({
  card: { gap: 10, padding: 16, borderTopLeftRadius: 10, borderTopRightRadius: 10, backgroundColor: themeColors.white },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  notes: { padding: 10, borderRadius: 6, backgroundColor: themeColors.screen },
});
