import { setCustomers, updateForceAssign, updateLoadingCustomers } from '../reducers/customers';
import type { AppThunk } from '../reducers/store';
import { fetchCustomers, saveForceAssign } from '../services/customers';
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

/** What the platform will have for a customer once it has answered all changes. */
const agreed = new Map<number, Promise<boolean>>();

/** Lets a customer give the cleaner projects without asking, or no longer. What the platform doesn't take is taken back. */
export const enableAutoAssign =
  (customerId: number, isEnabled: boolean): AppThunk =>
  async (dispatch) => {
    const show = (isShown: boolean) => dispatch(updateForceAssign({ customerId, isEnabled: isShown }));
    show(isEnabled);
    const change = save(customerId, isEnabled, agreed.get(customerId) ?? Promise.resolve(!isEnabled));
    agreed.set(customerId, change);
    const isTaken = await change;
    // The switch may have been turned again meanwhile.
    if (agreed.get(customerId) !== change) return;
    agreed.delete(customerId);
    show(isTaken);
  };

/** Gives what holds afterwards: after a failure the former state. */
async function save(customerId: number, isEnabled: boolean, former: Promise<boolean>): Promise<boolean> {
  const wasEnabled = await former;
  try {
    await saveForceAssign(customerId, isEnabled);
    return isEnabled;
  } catch (error) {
    logError(error);
    return wasEnabled;
  }
}
