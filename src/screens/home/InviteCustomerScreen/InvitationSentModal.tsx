import { BCButton, BCDivider, BCText } from '@brcv/brindlecove-shared-react';
import { InformationModal } from '../../../components/modals/InformationModal';
import { PictureBand } from '../../../components/PictureBand';
import { useFinishOnboarding } from '../../../hooks/useFinishOnboarding';
import { useT } from '../../../hooks/useT';
import { invitationSent } from '../../../images/invitationSent';
import { navigate } from '../../../utils/navigation';

/** Can only be closed with its buttons. */
export function InvitationSentModal({ isVisible, close }: { isVisible: boolean; close: () => void }) {
  const t = useT();
  const goToDashboard = useFinishOnboarding();
  const text = (key: string) => t(`inviteCustomerScreen.successModal.${key}`);
  const takeATour = () => navigate('OnboardingScreen', { initialStep: 'tour' });
  return (
    <InformationModal isVisible={isVisible}>
      <PictureBand plain source={invitationSent} height={130} />
      <BCText textStyle="title2" textAlign="center">
        {text('title')}
      </BCText>
      <BCText textAlign="center">{text('description')}</BCText>
      <BCDivider />
      <BCButton fullwidth variant="secondary" onPress={closingWith(goToDashboard)}>
        {text('goToMyDashboard')}
      </BCButton>
      <BCButton fullwidth mt="2" onPress={closingWith(takeATour)}>
        {text('takeATour')}
      </BCButton>
      <BCButton fullwidth outlined mt="2" onPress={close}>
        {text('inviteAnotherCustomer')}
      </BCButton>
    </InformationModal>
  );

  function closingWith(go: () => void) {
    return () => {
      close();
      go();
    };
  }
}
