import { type AxiosResponse, isAxiosError } from 'axios';
import { setPriceChangeRequest, updateLoadingPriceChangeRequest } from '../reducers/priceChangeRequests';
import type { AppThunk } from '../reducers/store';
import { fetchCustomers } from '../services/customers';
import { askForNewPrice, fetchPriceChangeRequests, type NewPrice, withdrawPriceChangeRequest } from '../services/priceChangeRequests';
import { logError } from '../utils/logError';
import { PROJECT_TYPE_ID_TO_KEY } from '../utils/projectTypes';
import { priceEntryOf } from '../utils/propertyPrices';
import { sendOnce } from '../utils/sendOnce';

/** Loads the requests that no customer has answered yet. After a failure the former ones stay. */
export const getPriceChangeRequest = (): AppThunk => async (dispatch) => {
  dispatch(updateLoadingPriceChangeRequest(true));
  await fetchPriceChangeRequests().then((requests) => dispatch(setPriceChangeRequest(requests)), logError);
  dispatch(updateLoadingPriceChangeRequest(false));
};

/** Gives the platform's answer, also a refusal; nothing when none came. It never fails. */
export const sendPriceChangeRequest =
  (propertyId: number, newPrice: NewPrice): AppThunk<Pick<AxiosResponse<unknown>, 'status' | 'data'> | undefined> =>
  async (dispatch) => {
    const send = () => askForNewPrice(propertyId, newPrice);
    const { price, charge_type, project_type_id, message } = newPrice;
    const findRequest = async () => (await isAsked(propertyId, newPrice)) && { status: 200, data: undefined };
    const answer = await sendOnce(`price of ${propertyId}`, send, findRequest, [price, charge_type, project_type_id, message]).catch(
      (error: unknown) => {
        logError(error);
        return isAxiosError<unknown>(error) ? error.response : undefined;
      },
    );
    dispatch(updateLoadingPriceChangeRequest(false));
    return answer;
  };

const fetchProperty = async (propertyId: number) =>
  (await fetchCustomers()).flatMap(({ properties }) => properties).find(({ id }) => id === propertyId);

/** Whether the customer has this wish already. */
async function isAsked(propertyId: number, { project_type_id = 0, price, charge_type }: NewPrice) {
  const property = await fetchProperty(propertyId);
  const asked = property && priceEntryOf(property, PROJECT_TYPE_ID_TO_KEY[project_type_id])?.price_change_request;
  if (!asked || asked.status === 'rejected') return false;
  return Number(asked.price_to) === price && (asked.charge_type_to === 'FLAT') === (charge_type === 'FLAT');
}

/** Fails when the request stays as it was. */
export const deletePriceChangeRequest =
  (propertyId: number, requestId: number): AppThunk =>
  async () => {
    const isWithdrawn = async () => {
      const prices = (await fetchProperty(propertyId))?.project_types_with_price_change_requests;
      return prices?.every(({ price_change_request }) => price_change_request?.id !== requestId);
    };
    try {
      await sendOnce(`end of price request ${requestId}`, () => withdrawPriceChangeRequest(propertyId, requestId), isWithdrawn);
    } catch (error) {
      logError(error);
      throw error;
    }
  };
