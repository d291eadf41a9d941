import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { setProfile } from '../../../reducers/contractor';
import { createStore } from '../../../reducers/store';
import { answerRequests } from '../../../services/answerRequests';
import { useMarketplaceOffers } from './useMarketplaceOffers';

jest.mock('@react-navigation/native', () => ({ useNavigation: () => ({ setParams: jest.fn() }), useRoute: () => ({}) }));

test('who is suspended while the marketplace is open learns of the call that lets them back in', async () => {
  answerRequests({ 'GET /api/3.0/marketplace-suspension-call-status/4': { data: { data: { status: 'MISSED' } } } });
  const store = createStore();
  renderHook(useMarketplaceOffers, { wrapper: ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider> });
  const suspended = { suspensionInfo: { is_suspended: true, suspensionId: 4 } } as Parameters<typeof setProfile>[0];
  await act(async () => void store.dispatch(setProfile(suspended)));
  expect(store.getState().contractor.suspensionInfo).toMatchObject({ suspensionId: 4, status: 'MISSED' });
});
