import { BCButton } from '@brcv/brindlecove-shared-react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useT } from '../../hooks/useT';
import { showConfirmAcceptModal, showConfirmRejectModal } from '../../reducers/project';
import { useAppDispatch } from '../../reducers/store';
import { projectsScreenTestIds as ids } from '../../utils/projectTestIds';
import { setTestId } from '../../utils/testIds';
import { capitalize } from '../../utils/wording';

type AnswerButtonsProps = { projectOfferId: number; projectId: number; testIdSuffix: string; style?: StyleProp<ViewStyle> };

/** Opens the dialogs for accepting or rejecting an offer. The screen around the cards has to render them. */
export function AnswerButtons({ projectOfferId, projectId, testIdSuffix, style }: AnswerButtonsProps) {
  const t = useT();
  const dispatch = useAppDispatch();
  return (
    <View style={[styles.row, style]}>
      <BCButton
        thin
        outlined
        {...setTestId(ids.REJECT_BUTTON + testIdSuffix)}
        style={styles.button}
        onPress={() => dispatch(showConfirmRejectModal(projectOfferId, projectId))}
      >
        {capitalize(t('reject'))}
      </BCButton>
      <BCButton
        thin
        {...setTestId(ids.ACCEPT_BUTTON + testIdSuffix)}
        style={styles.button}
        onPress={() => dispatch(showConfirmAcceptModal(projectOfferId, projectId))}
      >
        {capitalize(t('accept'))}
      </BCButton>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  button: { flex: 1, paddingHorizontal: 8 },
});
