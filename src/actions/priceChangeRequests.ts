/*
 * Loads, sends and withdraws a cleaner's requests for new prices. Sending and withdrawing go
 * through `customerRecords.change` and `sendOnce`, which gets a check that looks up the property
 * on the server to find out whether a lost request has arrived. After a success, the customers in
 * the store are updated directly, without a reload. Errors are handled differently: sending
 * resolves with the refusal, whereas withdrawing rejects.
 */
import { type AxiosResponse, isAxiosError } from 'axios';
import { addPriceRequest, removePriceRequest } from '../reducers/customers';
import { setPriceChangeRequest, updateLoadingPriceChangeRequest } from '../reducers/priceChangeRequests';
import type { AppThunk } from '../reducers/store';
import { fetchCustomers } from '../services/customers';
import { askForNewPrice, fetchPriceChangeRequests, type NewPrice, withdrawPriceChangeRequest } from '../services/priceChangeRequests';
import { deviceEvents } from '../utils/deviceEvents';
import { newestWins } from '../utils/latest';
import { logError } from '../utils/logError';
import { PROJECT_TYPE_ID_TO_KEY } from '../utils/projectTypes';
import { priceEntryOf } from '../utils/propertyPrices';
import { isOutdated } from '../utils/requestError';
import { sendOnce } from '../utils/sendOnce';
import { customerRecords } from './customers';

const startLoad = newestWins();

/** Loads the requests that customers haven't answered yet. After a failure, the old ones stay. No screen uses it yet. */
export const getPriceChangeRequest = (): AppThunk => async (dispatch) => {
  const isNewest = startLoad();
  dispatch(updateLoadingPriceChangeRequest(true));
  const requests = await customerRecords.read(fetchPriceChangeRequests).catch(logError);
  // A newer load has started, so both the list and the loading flag are left to it.
  if (!isNewest()) return;
  if (requests) dispatch(setPriceChangeRequest(requests));
  dispatch(updateLoadingPriceChangeRequest(false));
};

/** Returns the server's response, even if it is a refusal, or undefined if there is none. */
export const sendPriceChangeRequest =
  (propertyId: number, newPrice: NewPrice): AppThunk<Pick<AxiosResponse<unknown>, 'status' | 'data'> | undefined> =>
  async (dispatch) => {
    const { price, charge_type, project_type_id = 0, message } = newPrice;
    // Gives `false` if the request isn't there. Otherwise it builds an answer with status 200, so
    // that callers see a success although the real response was lost.
    const findRequest = async () => (await isAsked(propertyId, newPrice)) && { status: 200, data: undefined };
    // The key below names only the property. Requests for 80 and for 90 share that key, but differ
    // in this content.
    const content = [price, charge_type, project_type_id, message];
    const send = () => sendOnce(`price of ${propertyId}`, () => askForNewPrice(propertyId, newPrice), findRequest, content);
    try {
      const answer = await customerRecords.change(send);
      // Built from what was sent, because the answer may come from `findRequest` and then has no
      // data.
      const request = { status: 'pending', price_to: price, charge_type_to: charge_type };
      dispatch(addPriceRequest({ propertyId, type: PROJECT_TYPE_ID_TO_KEY[project_type_id], request }));
      return answer;
    } catch (error) {
      logError(error);
      // The customer may have left the cleaner, or sold the property.
      if (isOutdated(error)) deviceEvents.emit('refreshCustomersScreen');
      // Errors that don't come from axios, and those without a response, both end up as
      // `undefined`.
      return isAxiosError<unknown>(error) ? error.response : undefined;
    } finally {
      dispatch(updateLoadingPriceChangeRequest(false));
    }
  };

/**
 * Searches the properties of all customers, freshly fetched. The result is `undefined` if none of
 * them has the property any more.
 */
const fetchProperty = async (propertyId: number) =>
  (await fetchCustomers()).flatMap(({ properties }) => properties).find(({ id }) => id === propertyId);

/** Returns whether the customer already has this request. */
async function isAsked(propertyId: number, { project_type_id = 0, price, charge_type }: NewPrice) {
  const property = await fetchProperty(propertyId);
  const asked = property && priceEntryOf(property, PROJECT_TYPE_ID_TO_KEY[project_type_id])?.price_change_request;
  // A rejected request is closed, so it doesn't show that the new one has arrived.
  if (!asked || asked.status === 'rejected') return false;
  // The server may send the price as text: '90.00' becomes 90 and equals a price of 90, while
  // '80.00' doesn't. Charge types are compared only as flat or not flat.
  return Number(asked.price_to) === price && (asked.charge_type_to === 'FLAT') === (charge_type === 'FLAT');
}

/** Throws if the request couldn't be withdrawn, e.g. because the customer has answered it. */
export const deletePriceChangeRequest =
  (propertyId: number, requestId: number): AppThunk =>
  async (dispatch) => {
    // Withdrawn means that no price entry of the property has this request id any more. Entries
    // without a request pass, since `undefined` differs from the id. If the property itself isn't
    // found, the result is `undefined`, which doesn't confirm the withdrawal.
    const isWithdrawn = async () => {
      const prices = (await fetchProperty(propertyId))?.project_types_with_price_change_requests;
      return prices?.every(({ price_change_request }) => price_change_request?.id !== requestId);
    };
    const withdraw = () =>
      sendOnce(`end of price request ${requestId}`, () => withdrawPriceChangeRequest(propertyId, requestId), isWithdrawn);
    try {
      await customerRecords.change(withdraw);
      // Reached only after a success, so a request that couldn't be withdrawn stays visible.
      dispatch(removePriceRequest({ propertyId, requestId }));
    } catch (error) {
      logError(error);
      throw error;
    }
  };
