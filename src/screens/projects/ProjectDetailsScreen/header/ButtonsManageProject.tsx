import { BCButton } from '@brcv/brindlecove-shared-react';
import { StyleSheet, View } from 'react-native';
import { ConfirmOfferModals } from '../../../../components/modals/ConfirmOfferModals';
import { useT } from '../../../../hooks/useT';
import { projectDetailsScreenTestIds as ids } from '../../../../utils/projectTestIds';
import { setTestId } from '../../../../utils/testIds';
import { useButtonsManageProject } from './useButtonsManageProject';

export type ButtonsManageProjectProps = { isGhostProject?: boolean };

/** Buttons to accept or reject an offer, unless it has been deleted. */
export function ButtonsManageProject({ isGhostProject }: ButtonsManageProjectProps) {
  const t = useT();
  const { handleShowConfirmAcceptModal, handleShowConfirmRejectModal, handleAcceptProjectOffer, handleRejectProjectOffer } =
    useButtonsManageProject();
  if (isGhostProject) return null;
  return (
    <View style={styles.row}>
      <BCButton {...setTestId(ids.REJECT_PROJECT)} outlined bg="white" shadow style={styles.half} onPress={handleShowConfirmRejectModal}>
        {t('projectDetailsScreen.reject')}
      </BCButton>
      <BCButton {...setTestId(ids.ACCEPT_PROJECT)} shadow style={styles.half} onPress={handleShowConfirmAcceptModal}>
        {t('projectDetailsScreen.accept')}
      </BCButton>
      <ConfirmOfferModals acceptOffer={handleAcceptProjectOffer} rejectOffer={handleRejectProjectOffer} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', gap: 8 },
  half: { flex: 1, paddingHorizontal: 8 },
});
