import { setCustomers, updateLoadingCustomers } from '../reducers/customers';
import type { AppThunk } from '../reducers/store';
import { fetchCustomers } from '../services/customers';
import { newestWins } from '../utils/latest';
import { logError } from '../utils/logError';

const startLoad = newestWins();

/** Loads the customers, all or those that a search text finds. After a failure the former list stays. */
export const getCustomers =
  (query?: string): AppThunk =>
  async (dispatch) => {
    const isNewest = startLoad();
    dispatch(updateLoadingCustomers(true));
    try {
      const customers = await fetchCustomers(query);
      if (isNewest()) dispatch(setCustomers(customers));
    } catch (error) {
      logError(error);
    }
    if (isNewest()) dispatch(updateLoadingCustomers(false));
  };
