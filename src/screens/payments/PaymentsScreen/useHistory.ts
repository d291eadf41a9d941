import { useNavigation } from '@react-navigation/native';
import { useFetchPagination } from '../../../hooks/useFetchPagination';
import { type HistoryFilterParams, type PaymentHistoryPage, type PaymentItem, paymentHistoryPath } from '../../../services/payments';
import { joinPayments } from './joinPayments';
import { paymentKeys } from './paymentKeys';

const PAGE_SIZE = 15;

export function useHistory(search: string, filters: HistoryFilterParams) {
  const navigation = useNavigation();
  const pages = useFetchPagination<PaymentHistoryPage>(paymentHistoryPath, {
    params: { limit: PAGE_SIZE, search, ...filters },
    lists: ['payments'],
    pageKey: 'page',
    // If the filters limit the number of payments, the first page contains them all.
    getNextPageParam: ({ currentPage, lastPage }) => (!filters.limit && currentPage < lastPage ? currentPage + 1 : undefined),
    isInFront: navigation.isFocused,
  });
  const { data, isPending, isFetching, isError, hasNextPage, reload, fetchNextPage } = pages;

  const rows = joinPayments(data?.pages ?? []);
  const keys = paymentKeys(rows);

  return {
    rows,
    keyOf: (payment: PaymentItem) => keys.get(payment) ?? '',
    isLoading: isPending && isFetching,
    hasFailed: isError,
    hasMore: hasNextPage,
    reload,
    loadMore: fetchNextPage,
  };
}
