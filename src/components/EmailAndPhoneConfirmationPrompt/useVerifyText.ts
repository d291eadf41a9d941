import { useRoute } from '@react-navigation/native';
import { useT } from '../../hooks/useT';
import { useAppSelector } from '../../reducers/store';

/** Why both have to be confirmed: that depends on where the cleaner is, and on what they may do there. */
export function useVerifyText(): string {
  const t = useT();
  const route = useRoute().name;
  const { isMarketplaceCleaner, isBannedFromMarketplace, finishedAccountSetup } = useAppSelector((state) => state.contractor);

  const isAmongCustomers = route === 'InviteScreen' || route === 'MyCustomersScreen';
  const isApplying = route === 'MarketplaceApplicationListScreen' || (route === 'MarketplaceScreen' && !finishedAccountSetup);
  if (!isMarketplaceCleaner || isBannedFromMarketplace || isAmongCustomers) return t('emailAndPhoneConfirmationFlow.pleaseVerifyInvite');
  return t(`emailAndPhoneConfirmationFlow.${isApplying ? 'pleaseVerifyApplication' : 'pleaseVerifyInviteOrJoin'}`);
}
