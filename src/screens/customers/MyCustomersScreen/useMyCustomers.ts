import { useEffect, useEffectEvent, useState } from 'react';
import { getCustomers, refreshCustomersQuietly } from '../../../actions/customers';
import { getInvites } from '../../../actions/invites';
import { useDebounce } from '../../../hooks/useDebounce';
import { useDeviceEvent } from '../../../hooks/useDeviceEvent';
import { useMountEffect } from '../../../hooks/useMountEffect';
import { useOnReturn } from '../../../hooks/useOnReturn';
import { usePendingReview } from '../../../hooks/usePendingReview';
import { useRouteParams } from '../../../hooks/useRouteParams';
import { useAppDispatch, useAppSelector } from '../../../reducers/store';

/** Parameters that open the screen for one customer, or for the first customer's prices. */
export type CustomerTarget = { customerName?: string; customerId?: number | string; openFirstCustomerProperties?: boolean };

const noTarget: CustomerTarget = {};
const hasNoTarget = ({ customerName, customerId, openFirstCustomerProperties }: CustomerTarget) =>
  customerName === undefined && customerId === undefined && !openFirstCustomerProperties;

/** Manages the search and the list of customers. New parameters start a new search, even if the screen was already open. */
export function useMyCustomers() {
  const dispatch = useAppDispatch();
  const params = useRouteParams<'MyCustomersScreen'>() ?? noTarget;
  const [lastParams, setLastParams] = useState(params);
  const [tab, setTab] = useState(0);
  const [text, setText] = useState(params.customerName);
  const [isSearchShown, setIsSearchShown] = useState(Boolean(params.customerName));
  /** The current search, and the customer to scroll to. */
  const [question, setQuestion] = useState({ query: params.customerName?.trim(), target: params });

  if (params !== lastParams) {
    setLastParams(params);
    if (!hasNoTarget(params)) {
      setTab(0);
      setText(params.customerName);
      setIsSearchShown(Boolean(params.customerName));
      setQuestion({ query: params.customerName?.trim(), target: params });
    }
  }

  // Phone keyboards add a space after a completed word.
  const settled = useDebounce(text?.trim(), 800);
  useEffect(() => {
    setQuestion((current) => (current.query === settled ? current : { query: settled, target: noTarget }));
  }, [settled]);

  const { customers, loadingCustomers, query: foundBy } = useAppSelector((state) => state.customers);
  const [started, setStarted] = useState<typeof question>();
  /** The search whose results were replaced by all customers. */
  const [widened, setWidened] = useState<typeof question>();
  const { query = '', target } = question;

  const search = () => {
    setStarted(question);
    dispatch(getCustomers(question.query));
  };
  const reloadAll = () => {
    setWidened(question);
    dispatch(getCustomers());
  };

  const searchNow = useEffectEvent(search);
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs once for each search
  useEffect(() => searchNow(), [question]);

  const isLoading = loadingCustomers || started !== question;
  const hasFailed = foundBy !== query && !(foundBy === '' && widened === question);
  // Another screen may have loaded other customers into the store, or a customer may have accepted a new price.
  useOnReturn(() => {
    if (isLoading) return;
    if (hasFailed) search();
    else dispatch(refreshCustomersQuietly());
  });

  useMountEffect(() => void dispatch(getInvites()));
  useDeviceEvent('refreshCustomersScreen', reloadAll);

  const { pendingReview } = usePendingReview();
  const [shownTarget, setShownTarget] = useState<CustomerTarget>();
  return {
    text,
    setText,
    isSearchShown,
    toggleSearch: () => setIsSearchShown((isShown) => !isShown),
    tab,
    setTab,
    list: {
      customers,
      pendingReview,
      query,
      isFiltered: query !== '' && foundBy === query,
      target,
      /** Whether the list still has to scroll to the customer from the parameters. */
      isTargetPending: shownTarget !== target,
      markTargetShown: () => setShownTarget(target),
      isLoading,
      hasFailed,
      search,
      reloadAll,
    },
  };
}

export type CustomerListState = ReturnType<typeof useMyCustomers>['list'];
