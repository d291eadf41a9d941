import { BCButton } from '@brcv/brindlecove-shared-react';
import { useEffect, useEffectEvent } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { usePrevious } from '../../hooks/usePrevious';
import { useT } from '../../hooks/useT';
import { hideConfirmAcceptModal, showConfirmAcceptModal, showConfirmRejectModal } from '../../reducers/project';
import { type AppThunk, useAppDispatch } from '../../reducers/store';
import { projectsScreenTestIds as ids } from '../../utils/projectTestIds';
import { setTestId } from '../../utils/testIds';
import { capitalize } from '../../utils/wording';

type AnswerButtonsProps = {
  projectOfferId: number;
  projectId: number;
  /** The offer's price and time. */
  terms: string;
  testIdSuffix: string;
  style?: StyleProp<ViewStyle>;
};

/** They only ask: the screen around the cards shows the dialog. */
export function AnswerButtons({ projectOfferId, projectId, terms, testIdSuffix, style }: AnswerButtonsProps) {
  const t = useT();
  const dispatch = useAppDispatch();

  // The host may change them beneath the question: to others nobody has agreed.
  const termsBefore = usePrevious(terms);
  const followTerms = useEffectEvent(() => {
    if (termsBefore !== undefined && termsBefore !== terms) dispatch(stopAskingToAccept(projectOfferId));
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: whenever they change
  useEffect(() => followTerms(), [terms]);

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

const stopAskingToAccept =
  (offerId: number): AppThunk =>
  async (dispatch, getState) => {
    const { showConfirmAcceptModal: isAsking, projectOfferId } = getState().project;
    if (isAsking && projectOfferId === offerId) dispatch(hideConfirmAcceptModal());
  };

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  button: { flex: 1, paddingHorizontal: 8 },
});
