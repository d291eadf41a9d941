import { useRoute } from '@react-navigation/native';
import { useT } from '../../hooks/useT';
import { useAppSelector } from '../../reducers/store';

/** Returns why both have to be confirmed, depending on the screen and on the cleaner's marketplace access. */
export function useVerifyText(): string {
  const t = useT();
  const route = useRoute().name;
  const { isMarketplaceCleaner, isBannedFromMarketplace, finishedAccountSetup } = useAppSelector((state) => state.contractor);

  const isAmongCustomers = route === 'InviteScreen' || route === 'MyCustomersScreen';
  const isApplying = route === 'MarketplaceApplicationListScreen' || (route === 'MarketplaceScreen' && !finishedAccountSetup);
  if (!isMarketplaceCleaner || isBannedFromMarketplace || isAmongCustomers) return t('emailAndPhoneConfirmationFlow.pleaseVerifyInvite');
  return t(`emailAndPhoneConfirmationFlow.${isApplying ? 'pleaseVerifyApplication' : 'pleaseVerifyInviteOrJoin'}`);
}
