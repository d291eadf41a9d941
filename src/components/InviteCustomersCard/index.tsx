import { useT } from '../../hooks/useT';
import { navigate } from '../../utils/navigation';
import { homeScreenTestIds } from '../../utils/testIds';
import { CallToActionCard } from '../CallToActionCard';

export function InviteCustomersCard(margins: { mt?: number; mb?: number }) {
  const t = useT();
  return (
    <CallToActionCard
      {...margins}
      title={t('homeScreen.inviteCustomers')}
      titleTestId={homeScreenTestIds.INVITE_CUSTOMERS_CARD_TITLE}
      description={t('homeScreen.manageCustomers')}
      descriptionTestId={homeScreenTestIds.INVITE_CUSTOMERS_CARD_DESCRIPTION}
      onPress={navigateToInviteScreen}
    />
  );
}

const navigateToInviteScreen = () => navigate({ stack: 'MoreOptionsStack', screen: 'InviteScreen' });
