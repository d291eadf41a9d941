/*
 * Draws a call to action that takes the cleaner to the marketplace application. It has no
 * condition of its own, so it appears wherever it is rendered.
 */
import { CallToActionCard } from '../../../../components/CallToActionCard';
import { useT } from '../../../../hooks/useT';
import { navigate } from '../../../../utils/navigation';
import { homeScreenTestIds } from '../../../../utils/testIds';

export function NewCustomersCard() {
  const t = useT();
  return (
    <CallToActionCard
      mb={16}
      title={t('homeScreen.findNewCustomers')}
      titleTestId={homeScreenTestIds.NEW_CUSTOMER_CARD_TITLE}
      description={t('homeScreen.applyToMarketplace')}
      descriptionTestId={homeScreenTestIds.NEW_CUSTOMER_CARD_DESCRIPTION}
      onPress={openApplication}
    />
  );
}

/**
 * Names the stack as well as the screen, because the target lies in the marketplace stack.
 */
const openApplication = () => navigate({ stack: 'MarketplaceStack', screen: 'MarketplaceApplicationListScreen' });
