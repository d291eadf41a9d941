import { BCDivider, BCText } from '@brcv/brindlecove-shared-react';
import { type GlyphName, Icon } from '@brcv/brindlecove-shared-react/Icon';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useT } from '../../hooks/useT';
import { setTestId } from '../../utils/testIds';
import { themeColors } from '../../utils/themeColors';
import { BottomHalfModal, useSheetInset } from '../modals/BottomHalfModal';

type ChecklistMenuModalProps = {
  show: boolean;
  close: () => void;
  /** Called after `close`, like `onCommentPress`. */
  onPhotoPress: () => void;
  onCommentPress: () => void;
  /** Whether the item already has a comment. */
  shouldShowEditText: boolean;
};

/** Sheet for adding photos or a comment to a checklist item. */
export function ChecklistMenuModal({ show, close, onPhotoPress, onCommentPress, shouldShowEditText }: ChecklistMenuModalProps) {
  const t = useT();
  const closeAnd = (go: () => void) => () => {
    close();
    go();
  };
  return (
    <BottomHalfModal isVisible={show} backdropTransitionOutTiming={0} onBackdropPress={close}>
      <View style={[styles.sheet, { paddingBottom: useSheetInset() }]}>
        <Line icon="camera" text={t('imageVideoUpload.checklist.addItem')} testId="checklist-menu-photo" onPress={closeAnd(onPhotoPress)} />
        <BCDivider light my="0" />
        <Line
          icon="message"
          text={t(`editProjectScreen.checklist.${shouldShowEditText ? 'editComment' : 'addAComment'}`)}
          testId="checklist-menu-comment"
          onPress={closeAnd(onCommentPress)}
        />
      </View>
    </BottomHalfModal>
  );
}

type LineProps = { icon: GlyphName; text: string; testId: string; onPress: () => void };

const Line = ({ icon, text, testId, onPress }: LineProps) => (
  <TouchableOpacity {...setTestId(testId)} accessibilityRole="button" style={styles.line} onPress={onPress}>
    <Icon name={icon} size={18} color={themeColors.main} />
    <BCText color={themeColors.main}>{text}</BCText>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  sheet: { borderTopLeftRadius: 10, borderTopRightRadius: 10, backgroundColor: themeColors.white },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 16, paddingHorizontal: 20 },
});
