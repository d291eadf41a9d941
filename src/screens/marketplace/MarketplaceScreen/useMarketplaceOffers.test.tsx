import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { setProfile, updateAccount } from '../../../reducers/contractor';
import { createStore } from '../../../reducers/store';
import { answerRequests } from '../../../services/answerRequests';
import { useMarketplaceOffers } from './useMarketplaceOffers';

jest.mock('@react-navigation/native', () => ({ useNavigation: () => ({ setParams: jest.fn() }), useRoute: () => ({}) }));

const openMarketplace = () => {
  const store = createStore();
  renderHook(useMarketplaceOffers, { wrapper: ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider> });
  return store;
};

test.each([
  ['language', { language: 'es' }],
  ['unit of distance', { usesMiles: 0 }],
])('reloads the offers when the %s changes', async (_, change) => {
  const asked = answerRequests({ 'GET /api/3.0/contractors/marketplace-requests': { data: { offers: [] } } });
  const store = openMarketplace();
  const account = { email: 'ana@example.com', language: 'en', usesMiles: 1, usesMilitaryTime: 0, firstDayOfWeek: 0 };
  const known = { is_marketplace_cleaner: true, locale_code: 'en', usesMiles: 1 } as Parameters<typeof setProfile>[0];
  await act(async () => void store.dispatch(setProfile(known)));
  asked.length = 0;
  await act(async () => void store.dispatch(updateAccount(account)));
  expect(asked).toEqual([]);
  await act(async () => void store.dispatch(updateAccount({ ...account, ...change })));
  expect(asked).toHaveLength(2);
});

test("loads the call's status if the cleaner is suspended while the marketplace is open", async () => {
  answerRequests({ 'GET /api/3.0/marketplace-suspension-call-status/4': { data: { data: { status: 'MISSED' } } } });
  const store = openMarketplace();
  const suspended = { suspensionInfo: { is_suspended: true, suspensionId: 4 } } as Parameters<typeof setProfile>[0];
  await act(async () => void store.dispatch(setProfile(suspended)));
  expect(store.getState().contractor.suspensionInfo).toMatchObject({ suspensionId: 4, status: 'MISSED' });
});
