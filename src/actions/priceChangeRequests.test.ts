/*
 * Runs the price request thunks against a real store, with server answers given per method and
 * path. The tests cover refusals, lost responses and the update of the customers in the store.
 * After a lost response, the list of customers decides whether the action counts as done, so those
 * tests answer that request too.
 */
import { setCustomers } from '../reducers/customers';
import { createStore } from '../reducers/store';
import { answerRequests } from '../services/answerRequests';
import type { Customer } from '../services/customers';
import type { NewPrice } from '../services/priceChangeRequests';
import { deletePriceChangeRequest, getPriceChangeRequest, sendPriceChangeRequest } from './priceChangeRequests';

jest.spyOn(console, 'error').mockImplementation();
const pending = 'GET /api/3.0/pending-price-change-requests';
const request = { id: 4, status: 'pending', price_to: 90, charge_type_to: 'FLAT' };

// The first load fills the list and the second one fails. Besides keeping the list, the failed
// load has to turn off the loading flag.
test('a failed load keeps the open requests', async () => {
  const store = createStore();
  answerRequests({ [pending]: { data: [request] } });
  await store.dispatch(getPriceChangeRequest());
  answerRequests({ [pending]: { status: 500 } });
  await store.dispatch(getPriceChangeRequest());
  expect(store.getState().priceChangeRequests).toEqual({ priceChangeRequest: [request], loadingRequest: false });
});

// A refusal resolves just like a success, so callers must look at the status. Without a response,
// there is no status at all.
test.each([
  [{ status: 201 }, 201],
  [{ status: 422 }, 422],
  ['no connection', undefined],
] as const)('a request with the response %j resolves with the status %s', async (answer, status) => {
  answerRequests({ 'POST /api/3.0/properties/601/price-change-requests': answer });
  const sent = await createStore().dispatch(sendPriceChangeRequest(601, {} as NewPrice));
  expect(sent?.status).toBe(status);
});

// Only the first case matches in state, price and charge type. Its 200 doesn't come from the POST,
// which got no answer, but from the check that found the request. The server's price is the text
// '90.00', which has to equal the number 90.
test.each([
  [{ status: 'pending', price_to: '90.00', charge_type_to: 'FLAT' }, 200],
  [{ status: 'rejected', price_to: '90.00', charge_type_to: 'FLAT' }, undefined],
  [{ status: 'pending', price_to: '80.00', charge_type_to: 'FLAT' }, undefined],
  [{ status: 'pending', price_to: '90.00', charge_type_to: 'HOURLY' }, undefined],
])('after a lost response, the property shows whether the request was sent: %j', async (latest, status) => {
  const property = { id: 602, project_types_with_price_change_requests: [{ id: 1, key: 'cleaning', price_change_request: latest }] };
  answerRequests({
    'POST /api/3.0/properties/602/price-change-requests': 'no connection',
    'GET /api/3.0/contractors/customers': { data: { data: { items: [{ properties: [{ id: 601 }, property] }] } } },
  });
  const newPrice = { price: 90, charge_type: 'FLAT', project_type_id: 1 } as NewPrice;
  expect((await createStore().dispatch(sendPriceChangeRequest(602, newPrice)))?.status).toBe(status);
});

// With `null`, request 4 is gone from the property, so the withdrawal resolves. If the property
// still lists id 4, it rejects.
test.each([
  [null, 'taken back'],
  [request, 'still open'],
])('after a lost response, the property shows whether a request was deleted: %j', async (latest, outcome) => {
  const property = { id: 603, project_types_with_price_change_requests: [{ id: 1, key: 'cleaning', price_change_request: latest }] };
  answerRequests({
    'DELETE /api/3.0/properties/603/price-change-requests/4': 'no connection',
    'GET /api/3.0/contractors/customers': { data: { data: { items: [{ properties: [property] }] } } },
  });
  const withdrawal = createStore().dispatch(deletePriceChangeRequest(603, 4));
  // Both outcomes are turned into text, so that one assertion covers the resolved and the rejected
  // case.
  await expect(
    withdrawal.then(
      () => 'taken back',
      () => 'still open',
    ),
  ).resolves.toBe(outcome);
});

test('sending or deleting a request updates the list of customers', async () => {
  const cleaning = { id: 1, key: 'cleaning', price: '80.00' };
  const welcoming = { id: 2, key: 'welcoming', price_change_request: { ...request, id: 5 } };
  const store = createStore();
  const properties = [{ id: 604, project_types_with_price_change_requests: [cleaning, welcoming] }];
  store.dispatch(setCustomers([{ id: 12, properties } as unknown as Customer]));
  // No answers are listed, yet both calls have to succeed, because the store changes only after a
  // success.
  answerRequests({});
  await store.dispatch(sendPriceChangeRequest(604, { price: 90, charge_type: 'HOURLY', project_type_id: 1 } as NewPrice));
  await store.dispatch(deletePriceChangeRequest(604, 5));
  // The new request holds the values that were sent, such as the number 90, and has no id.
  // Deleting request 5 sets it to `null` and leaves the rest of its entry alone.
  expect(store.getState().customers.customers[0]?.properties[0]?.project_types_with_price_change_requests).toEqual([
    { ...cleaning, price_change_request: { status: 'pending', price_to: 90, charge_type_to: 'HOURLY' } },
    { ...welcoming, price_change_request: null },
  ]);
});
