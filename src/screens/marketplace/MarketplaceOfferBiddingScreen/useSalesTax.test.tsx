import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { createStore } from '../../../reducers/store';
import { answerRequests } from '../../../services/answerRequests';
import { useSalesTax } from './useSalesTax';

jest.useFakeTimers();

test.each([
  ['the tax of an existing bid', 3.5, 6, 3.5, 0],
  ['the tax of an existing bid as a string', '3.50', 6, 3.5, 0],
  ['an existing bid without a tax', null, 6, 6, 1],
  ['a response without an amount', null, undefined, -1, 1],
])('finishes loading with %s', async (_, stateTaxFee, data, salesTax, requests) => {
  const asked = answerRequests({ 'GET /api/3.0/tax-jar-api/calculate-fee/4': { data: { data } } });
  const offer = { isUSTaxableOffer: true, bidValue: 50, propertyId: 4, stateTaxFee: stateTaxFee as number };
  const store = createStore();
  const { result } = renderHook(() => useSalesTax(offer, '50.00', '47.50'), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(result.current).toEqual({ salesTax, loadingTaxes: false });
  expect(asked).toHaveLength(requests);
});
