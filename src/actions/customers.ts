import { setCustomers, updateForceAssign, updateLoadingCustomers } from '../reducers/customers';
import type { AppThunk } from '../reducers/store';
import { fetchCustomers, saveForceAssign } from '../services/customers';
import { deviceEvents } from '../utils/deviceEvents';
import { newestWins, upToDate } from '../utils/latest';
import { logError } from '../utils/logError';
import { isOutdated, isRefusal } from '../utils/requestError';
import { takeFailureAway } from '../utils/snackbar';

const startLoad = newestWins();

/** Prevents stale loads of customers and price requests. Wrap changes in `change`, or a load in flight may undo them on the screen. */
export const customerRecords = upToDate();

/** Loads the customers that match `query`. After a failure, the list stays. `isQuiet` hides the loading indicator and error messages. */
export const getCustomers =
  (query?: string, { isQuiet = false } = {}): AppThunk =>
  async (dispatch) => {
    const isNewest = startLoad();
    if (!isQuiet) dispatch(updateLoadingCustomers(true));
    const customers = await customerRecords.read(() => fetchCustomers(query, { errorHandle: !isQuiet })).catch(logError);
    if (!isNewest()) return;
    if (customers) {
      dispatch(setCustomers(customers, query));
      for (const [customerId, { isEnabled }] of pendingSwitches) dispatch(updateForceAssign({ customerId, isEnabled }));
    }
    dispatch(updateLoadingCustomers(false));
  };

/** Reloads the list in place after changes by customers. Does nothing if it is already loading, or was never loaded. */
export const refreshCustomersQuietly = (): AppThunk => async (dispatch, getState) => {
  const { query, loadingCustomers } = getState().customers;
  if (query !== undefined && !loadingCustomers) await dispatch(getCustomers(query, { isQuiet: true }));
};

/** Optimistic updates in flight, by customer: the value shown, and a promise of the value that the server ends up with. */
let pendingSwitches = new Map<number, { isEnabled: boolean; outcome: Promise<boolean> }>();
// The next cleaner may have the same customer.
deviceEvents.on('onLogout', () => {
  pendingSwitches = new Map();
});

/** Sets whether a customer may assign projects without asking. Undoes the optimistic update if the server refuses. */
export const enableAutoAssign =
  (customerId: number, isEnabled: boolean): AppThunk =>
  async (dispatch) => {
    const show = (isShown: boolean) => dispatch(updateForceAssign({ customerId, isEnabled: isShown }));
    show(isEnabled);
    const former = pendingSwitches.get(customerId)?.outcome ?? Promise.resolve(!isEnabled);
    const change = { isEnabled, outcome: customerRecords.change(() => save(customerId, isEnabled, former)) };
    pendingSwitches.set(customerId, change);
    const isEnabledOnServer = await change.outcome;
    // The cleaner may have pressed the switch again.
    if (pendingSwitches.get(customerId) !== change) return;
    pendingSwitches.delete(customerId);
    show(isEnabledOnServer);
  };

/** Returns the value that the server ends up with. */
async function save(customerId: number, isEnabled: boolean, former: Promise<boolean>): Promise<boolean> {
  const own = pendingSwitches;
  const wasEnabled = await former;
  // After a log-out, the request would be sent in the next cleaner's name.
  if (own !== pendingSwitches) return wasEnabled;
  try {
    await saveForceAssign(customerId, isEnabled);
    return isEnabled;
  } catch (error) {
    logError(error);
    // The customer has left the cleaner.
    if (isOutdated(error)) deviceEvents.emit('refreshCustomersScreen');
    if (isRefusal(error)) return wasEnabled;
    // If only the response was lost, the server has the new value.
    const stored = (await fetchCustomers().catch(logError))?.find(({ id }) => id === customerId)?.can_force_assign;
    if (stored === isEnabled) takeFailureAway();
    return stored ?? wasEnabled;
  }
}
