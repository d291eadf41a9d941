import { setCustomers, updateForceAssign, updateLoadingCustomers } from '../reducers/customers';
import type { AppThunk } from '../reducers/store';
import { fetchCustomers, saveForceAssign } from '../services/customers';
import { deviceEvents } from '../utils/deviceEvents';
import { newestWins, upToDate } from '../utils/latest';
import { logError } from '../utils/logError';
import { isOutdated, isRefusal } from '../utils/requestError';
import { takeFailureAway } from '../utils/snackbar';

const startLoad = newestWins();

/** The platform's records of the customers, with what the cleaner asks of them: whatever changes them there goes through `change`. */
export const customerRecords = upToDate();

/** Loads the customers, all or those that a search text finds. After a failure the former list stays; quietly, it also shows until then. */
export const getCustomers =
  (query?: string, { isQuiet = false } = {}): AppThunk =>
  async (dispatch) => {
    const isNewest = startLoad();
    if (!isQuiet) dispatch(updateLoadingCustomers(true));
    const customers = await customerRecords.read(() => fetchCustomers(query, { errorHandle: !isQuiet })).catch(logError);
    if (!isNewest()) return;
    if (customers) {
      dispatch(setCustomers(customers, query));
      for (const [customerId, { isEnabled }] of agreed) dispatch(updateForceAssign({ customerId, isEnabled }));
    }
    dispatch(updateLoadingCustomers(false));
  };

/** What the customers have done meanwhile, in the list's place. One that is being loaded brings it by itself. */
export const refreshCustomersQuietly = (): AppThunk => async (dispatch, getState) => {
  const { query, loadingCustomers } = getState().customers;
  if (query !== undefined && !loadingCustomers) await dispatch(getCustomers(query, { isQuiet: true }));
};

/** The switches that the platform hasn't answered yet: as the cleaner has turned them, and what the platform will have in the end. */
let agreed = new Map<number, { isEnabled: boolean; outcome: Promise<boolean> }>();
// The next cleaner may work for the same customer.
deviceEvents.on('onLogout', () => {
  agreed = new Map();
});

/** Lets a customer give the cleaner projects without asking, or no longer. What the platform doesn't take is taken back. */
export const enableAutoAssign =
  (customerId: number, isEnabled: boolean): AppThunk =>
  async (dispatch) => {
    const show = (isShown: boolean) => dispatch(updateForceAssign({ customerId, isEnabled: isShown }));
    show(isEnabled);
    const former = agreed.get(customerId)?.outcome ?? Promise.resolve(!isEnabled);
    const change = { isEnabled, outcome: customerRecords.change(() => save(customerId, isEnabled, former)) };
    agreed.set(customerId, change);
    const isTaken = await change.outcome;
    // The switch may have been turned again meanwhile.
    if (agreed.get(customerId) !== change) return;
    agreed.delete(customerId);
    show(isTaken);
  };

/** Gives what holds afterwards: after a failure the former state. */
async function save(customerId: number, isEnabled: boolean, former: Promise<boolean>): Promise<boolean> {
  const own = agreed;
  const wasEnabled = await former;
  // It would go out in the next cleaner's name.
  if (own !== agreed) return wasEnabled;
  try {
    await saveForceAssign(customerId, isEnabled);
    return isEnabled;
  } catch (error) {
    logError(error);
    // The customer has left the cleaner.
    if (isOutdated(error)) deviceEvents.emit('refreshCustomersScreen');
    if (isRefusal(error)) return wasEnabled;
    // Only the answer may have got lost: projects would come without a question, and the switch deny it.
    const stored = (await fetchCustomers().catch(logError))?.find(({ id }) => id === customerId)?.can_force_assign;
    if (stored === isEnabled) takeFailureAway();
    return stored ?? wasEnabled;
  }
}
