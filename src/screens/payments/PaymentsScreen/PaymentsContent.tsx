import { BCTab } from '@brcv/brindlecove-shared-react';
import { AboveKeyboard } from '@brcv/brindlecove-shared-react/AboveKeyboard';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { fetchHistory } from '../../../actions/payments';
import { Loader } from '../../../components/Loader';
import { InstantPayoutsEnabledModal } from '../../../components/modals/InstantPayoutsEnabledModal';
import { SearchBar } from '../../../components/SearchBar';
import { useInstantPayoutsNews } from '../../../hooks/useInstantPayoutsNews';
import { useT } from '../../../hooks/useT';
import { useAppDispatch, useAppSelector } from '../../../reducers/store';
import type { HistoryFilterParams } from '../../../services/payments';
import { HISTORY_SCREEN, SCHEDULE_SCREEN } from '../../../utils/payments';
import { paymentsScreenTestIds } from '../../../utils/paymentsTestIds';
import { themeColors } from '../../../utils/themeColors';
import { AccountBanners } from './AccountBanners';
import { FirstPaymentNote } from './FirstPaymentNote';
import { HistoryFiltersSection } from './HistoryFiltersSection';
import type { HistoryFiltersFormValues } from './HistoryFiltersSection/historyFilters';
import { HistoryTab } from './HistoryTab';
import { PaymentHistoryHeader } from './PaymentHistoryHeader';
import { PaymentsMoreOptionsModal } from './PaymentsMoreOptionsModal';
import { PayoutOnboarding } from './PayoutOnboarding';
import { ScheduleTab } from './ScheduleTab';
import { useBannerContent } from './useBannerContent';
import { useHistory } from './useHistory';
import { usePaymentsHeader } from './usePaymentsHeader';
import { usePayoutAccount } from './usePayoutAccount';
import { useSchedule } from './useSchedule';
import { useSearchBar } from './useSearchBar';

type Filters = { values?: HistoryFiltersFormValues; params: HistoryFilterParams };

/** The payments tab remounts it for each visit, which resets the search and the filters. */
export function PaymentsContent({ tab = SCHEDULE_SCREEN }: { tab?: number }) {
  const t = useT();
  const dispatch = useAppDispatch();
  const isStripeAccountEnabled = useAppSelector((state) => state.contractor.isStripeAccountEnabled);
  const account = usePayoutAccount();
  const instantPayoutsNews = useInstantPayoutsNews();
  const bannerContent = useBannerContent();
  const searchBar = useSearchBar();
  const { search } = searchBar;
  const [currentTab, setCurrentTab] = useState(tab);
  const [filters, setFilters] = useState<Filters>({ params: {} });
  const [isFiltersOpen, setIsFiltersOpen] = useState(false);
  const [isMenuOpen, setIsMenuOpen] = useState(false);
  const [isNoteClosed, setIsNoteClosed] = useState(false);
  const [isRefreshing, setIsRefreshing] = useState(false);
  const schedule = useSchedule(search);
  const history = useHistory(search, filters.params);

  usePaymentsHeader({
    isStripeAccountEnabled,
    isFiltersOpen,
    toggleSearch: searchBar.toggle,
    openMoreOptions: () => setIsMenuOpen(true),
  });

  // `useHistory` loads the visible list. This only fills the store.
  const storeHistory = useEffectEvent((text: string) => {
    if (currentTab === HISTORY_SCREEN) dispatch(fetchHistory({ page: 1, search: text }));
  });
  useEffect(() => storeHistory(search), [search]);

  if (account.isLoading || isRefreshing) return <Loader />;
  if (isStripeAccountEnabled === false) {
    return (
      <PayoutOnboarding
        additionalAccountMissingRequirements={Boolean(account.additionalAccountMissingRequirements?.hasMissingFutureRequirements)}
        isCountrySupportedByStripe={account.isCountrySupportedByStripe}
      />
    );
  }
  if (isFiltersOpen) {
    return (
      <HistoryFiltersSection
        activeHistoryFilters={filters.values}
        addFilters={(values, params) => setFilters({ values, params })}
        closeFiltersSection={() => {
          setIsFiltersOpen(false);
          setCurrentTab(HISTORY_SCREEN);
        }}
      />
    );
  }

  const { instantPayoutsData } = account;
  const banners = { account, bannerContent, setLoading: setIsRefreshing };
  const tabs = [
    {
      name: t('paymentScreen.schedule'),
      testId: paymentsScreenTestIds.PAYMENT_SCHEDULE_TAB,
      render: () => (
        <ScheduleTab
          schedule={schedule}
          firstPaymentNote={!isNoteClosed && <FirstPaymentNote schedule={schedule.schedule} dismiss={() => setIsNoteClosed(true)} />}
          banners={<AccountBanners {...banners} />}
        />
      ),
    },
    {
      name: t('paymentScreen.history'),
      testId: paymentsScreenTestIds.PAYMENT_HISTORY_TAB,
      render: () => (
        <HistoryTab
          history={history}
          isSearched={searchBar.isShown || filters.values !== undefined}
          banners={
            <AccountBanners {...banners}>
              <PaymentHistoryHeader openFiltersSection={() => setIsFiltersOpen(true)} />
            </AccountBanners>
          }
        />
      ),
    },
  ];

  return (
    <AboveKeyboard style={styles.screen}>
      {searchBar.isShown && (
        <SearchBar
          bg="white"
          placeholder={t('paymentScreen.search')}
          value={searchBar.text}
          onChangeText={searchBar.setText}
          testId={paymentsScreenTestIds.INPUT_SEARCH_PAYMENT}
        />
      )}
      <BCTab
        items={tabs}
        evenTabs
        indexToStart={currentTab}
        tabHeaderProps={{ bg: 'white', px: '2' }}
        tabContentProps={{ flex: 1 }}
        onChangeIndex={setCurrentTab}
      />
      <InstantPayoutsEnabledModal {...instantPayoutsNews} />
      <PaymentsMoreOptionsModal
        isVisible={isMenuOpen}
        hasInstantPayoutsEnabled={Boolean(instantPayoutsData?.hasInstantPayoutsEnabled)}
        onClose={() => setIsMenuOpen(false)}
      />
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: themeColors.screen } });
