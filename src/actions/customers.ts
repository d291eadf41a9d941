import { setCustomers, updateForceAssign, updateLoadingCustomers } from '../reducers/customers';
import type { AppThunk } from '../reducers/store';
import { fetchCustomers, saveForceAssign } from '../services/customers';
import { oneAtATime } from '../utils/inTurn';
import { newestWins } from '../utils/latest';
import { logError } from '../utils/logError';

const startLoad = newestWins();

/** Loads the customers, all or those that a search text finds. After a failure the former list stays. */
export const getCustomers =
  (query?: string): AppThunk =>
  async (dispatch) => {
    const isNewest = startLoad();
    dispatch(updateLoadingCustomers(true));
    const customers = await fetchCustomers(query).catch(logError);
    if (!isNewest()) return;
    if (customers) dispatch(setCustomers(customers, query));
    dispatch(updateLoadingCustomers(false));
  };

const inTurn = oneAtATime();

/** Lets a customer give the cleaner projects without asking, or no longer. What the platform doesn't take is taken back. */
export const enableAutoAssign =
  (customerId: number, isEnabled: boolean): AppThunk =>
  async (dispatch) => {
    const show = (isShown: boolean) => dispatch(updateForceAssign({ customerId, isEnabled: isShown }));
    show(isEnabled);
    try {
      await inTurn(() => saveForceAssign(customerId, isEnabled));
      show(isEnabled);
    } catch (error) {
      logError(error);
      show(!isEnabled);
    }
  };
