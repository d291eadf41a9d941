/*
 * Fetches a new link to the payout account page for each request, and either opens it directly or
 * offers it in a dialog. Both ways go through `withAccountLink`, which covers the loading state
 * and drops a link that arrives too late. The result also carries the migration state, derived
 * from the contractor in the store, and the visibility of the benefits dialog, which comes from
 * local state or a route parameter.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useAppSelector } from '../reducers/store';
import { redirectToLink } from '../services/magicLinks';
import { fetchAccountUpdateLink } from '../services/stripeExpress';
import { logError } from '../utils/logError';
import { stripeExpressMigration } from '../utils/stripeExpress';
import { useGenericModal } from './useGenericModal';
import { useRefreshAfterBrowser } from './useRefreshAfterBrowser';
import { useRouteParams } from './useRouteParams';
import { useSending } from './useSending';
import { useT } from './useT';

/**
 * `setLoading` is handed to the refresh after the browser. The request for the link is reported by
 * `loadingAccountLink` instead.
 */
type StripeExpressAccountLinkOptions = { setLoading?: (isLoading: boolean) => void };

/** Opens the page where the cleaner updates their payout account, and returns what is blocked until then. */
export function useStripeExpressAccountLink({ setLoading }: StripeExpressAccountLinkOptions = {}) {
  const t = useT();
  const navigation = useNavigation();
  const { openModal, closeModal } = useGenericModal();
  const refreshAfterBrowser = useRefreshAfterBrowser(setLoading);
  const migration = stripeExpressMigration(useAppSelector((state) => state.contractor));
  const [loadingAccountLink, whileLoadingLink] = useSending();
  const [isBenefitsModalOpen, setIsBenefitsModalOpen] = useState(false);
  // Set by a push message about the new payment system.
  const { showBenefitsModal = false } = useRouteParams<'HomeScreen'>() ?? {};

  /** Calls `onLink` with the link, unless the request fails or the cleaner has left the screen. */
  const withAccountLink = (onLink: (link: string) => unknown) =>
    whileLoadingLink(async () => {
      // The focus is checked after the wait, because the cleaner can leave the screen during the
      // request. The browser or the dialog would then open over an unrelated screen.
      const link = await fetchAccountUpdateLink().catch(logError);
      if (link && navigation.isFocused()) await onLink(link);
    });

  const openAccountLink = (link: string) => redirectToLink(link, false, () => refreshAfterBrowser(500));

  return {
    ...migration,
    loadingAccountLink,
    benefitsModalVisible: isBenefitsModalOpen || showBenefitsModal,
    handleOpenBenefitsModal: () => setIsBenefitsModalOpen(true),
    // Either source alone keeps the dialog visible, so both have to be reset. With only the state
    // cleared, a dialog opened by the route parameter would stay open.
    handleCloseBenefitsModal: () => {
      setIsBenefitsModalOpen(false);
      if (showBenefitsModal) navigation.setParams({ showBenefitsModal: false });
    },
    redirectToStripeExpressAccountLink: () => withAccountLink(openAccountLink),
    // The link is fetched before the dialog opens. A failed request therefore shows no dialog, and
    // the button already has its link when it is pressed.
    openStripeExpressUpdateModal: () =>
      withAccountLink((link) =>
        openModal({
          title: t('marketplaceFlow.bidding.missingRequirements.mandatoryRequirementsPending'),
          description: t('stripeExpressUpdateModal.text'),
          icon: 'circle-warning',
          close: closeModal,
          buttons: [
            {
              label: t('stripeExpressUpdateBanner.button'),
              textProps: { color: 'main' },
              // The result of `openAccountLink` isn't awaited, so the dialog doesn't stay open
              // until a pending redirect has ended.
              action: () => {
                openAccountLink(link);
                closeModal();
              },
            },
          ],
        }),
      ),
  };
}
