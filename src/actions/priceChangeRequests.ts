import { type AxiosResponse, isAxiosError } from 'axios';
import { setPriceChangeRequest, updateLoadingPriceChangeRequest } from '../reducers/priceChangeRequests';
import type { AppThunk } from '../reducers/store';
import { askForNewPrice, fetchPriceChangeRequests, type NewPrice, withdrawPriceChangeRequest } from '../services/priceChangeRequests';
import { logError } from '../utils/logError';

/** Loads the requests that no customer has answered yet. After a failure the former ones stay. */
export const getPriceChangeRequest = (): AppThunk => async (dispatch) => {
  dispatch(updateLoadingPriceChangeRequest(true));
  await fetchPriceChangeRequests().then((requests) => dispatch(setPriceChangeRequest(requests)), logError);
  dispatch(updateLoadingPriceChangeRequest(false));
};

/** Gives the platform's answer, also a refusal; nothing when none came. It never fails. */
export const sendPriceChangeRequest =
  (propertyId: number, newPrice: NewPrice): AppThunk<AxiosResponse<unknown> | undefined> =>
  async (dispatch) => {
    const answer = await askForNewPrice(propertyId, newPrice).catch((error: unknown) => {
      logError(error);
      return isAxiosError<unknown>(error) ? error.response : undefined;
    });
    dispatch(updateLoadingPriceChangeRequest(false));
    return answer;
  };

/** Fails when the request stays as it was. */
export const deletePriceChangeRequest =
  (propertyId: number, requestId: number): AppThunk =>
  async () => {
    try {
      await withdrawPriceChangeRequest(propertyId, requestId);
    } catch (error) {
      logError(error);
      throw error;
    }
  };
