import { createStore } from '../reducers/store';
import { answerRequests } from '../services/answerRequests';
import type { NewPrice } from '../services/priceChangeRequests';
import { getPriceChangeRequest, sendPriceChangeRequest } from './priceChangeRequests';

jest.spyOn(console, 'error').mockImplementation();
const pending = 'GET /api/3.0/pending-price-change-requests';
const request = { id: 4, status: 'pending', price_to: 90, charge_type_to: 'FLAT' };

test('the open requests are those of the last load that succeeded', async () => {
  const store = createStore();
  answerRequests({ [pending]: { data: [request] } });
  await store.dispatch(getPriceChangeRequest());
  answerRequests({ [pending]: { status: 500 } });
  await store.dispatch(getPriceChangeRequest());
  expect(store.getState().priceChangeRequests).toEqual({ priceChangeRequest: [request], loadingRequest: false });
});

test.each([
  [{ status: 201 }, 201],
  [{ status: 422 }, 422],
  ['no connection', undefined],
] as const)('a request answered with %j never fails, and gives the status %s', async (answer, status) => {
  answerRequests({ 'POST /api/3.0/properties/601/price-change-requests': answer });
  const sent = await createStore().dispatch(sendPriceChangeRequest(601, {} as NewPrice));
  expect(sent?.status).toBe(status);
});
