/*
 * Loads the upcoming payouts, the payment history and the instant payout status from the server
 * into the store. Schedule and history each have their own `newestWins` guard, so a load of one
 * never outdates a load of the other. Both log a failed request and still turn off their loading
 * flag, unless a newer load has taken over. `loadInstantPayouts` has neither guard nor catch, so
 * its caller has to deal with a rejection.
 */
import { setHistory, setSchedule, updateHasInstantPayoutsNews, updateLoadingHistory, updateLoadingSchedule } from '../reducers/payment';
import type { AppThunk } from '../reducers/store';
import type { ErrorHandling } from '../services/http';
import { fetchPaymentHistory, fetchPayoutsSchedule } from '../services/payments';
import { fetchInstantPayoutsData, type InstantPayoutsData } from '../services/payoutAccount';
import { newestWins } from '../utils/latest';
import { logError } from '../utils/logError';

const startSchedule = newestWins();

/** Loads the upcoming payouts. Returns whether that worked; if not, the store keeps the old ones. */
export const fetchSchedule = (): AppThunk<boolean> => async (dispatch) => {
  const isNewest = startSchedule();
  dispatch(updateLoadingSchedule(true));
  // A failure becomes `undefined` here, which the checks below tell apart from a schedule.
  const schedule = await fetchPayoutsSchedule().catch(logError);
  // The loading flag now belongs to the newer load, so it stays on. The result still tells how
  // this request went, even though its schedule is dropped.
  if (!isNewest()) return schedule !== undefined;
  if (schedule) dispatch(setSchedule(schedule));
  dispatch(updateLoadingSchedule(false));
  return schedule !== undefined;
};

export type HistoryFilters = {
  customers?: number[];
  dateEnd?: string;
  dateStart?: string;
  limit?: number;
  logsStatuses?: string[];
  page?: number;
  period?: string;
  projectsIds?: string[];
  projectTypes?: number[];
  properties?: number[];
  search?: string;
};

const startHistory = newestWins();

export const fetchHistory =
  (filters: HistoryFilters = {}): AppThunk =>
  async (dispatch) => {
    const isNewest = startHistory();
    dispatch(updateLoadingHistory(true));
    const page = await fetchPaymentHistory({
      customers_ids: filters.customers,
      date_end: filters.dateEnd,
      date_start: filters.dateStart,
      limit: filters.limit ?? 15,
      logs_statuses: filters.logsStatuses,
      page: filters.page,
      period: filters.period,
      projects_ids: filters.projectsIds,
      project_types: filters.projectTypes,
      properties_ids: filters.properties,
      search: filters.search,
    }).catch(logError);
    // If the cleaner changes the filters during a load, the answer for the old filters may come
    // last. It must neither replace the newer page nor end its loading state.
    if (!isNewest()) return;
    if (page) dispatch(setHistory(page));
    dispatch(updateLoadingHistory(false));
  };

/** Returns the status of instant payouts. The server announces them only once, so the store keeps the news until it was read. */
export const loadInstantPayouts =
  (config?: ErrorHandling): AppThunk<InstantPayoutsData | undefined> =>
  async (dispatch) => {
    const data = await fetchInstantPayoutsData(config);
    // The flag is only ever set here, never cleared. A later answer without the announcement
    // therefore leaves unread news in place.
    if (data?.openInstantPayoutEnabledDialog) dispatch(updateHasInstantPayoutsNews(true));
    return data;
  };
