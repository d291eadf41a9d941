/*
 * Runs the A/B test hook against a real store and faked server answers, to check what it returns
 * and what it stores. One test group is loaded successfully and another fails, then the successful
 * one is requested again and fails too.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { createStore } from '../reducers/store';
import { answerRequests } from '../services/answerRequests';
import { useABTest } from './useABTest';

test('stores the group of each test, and keeps a known group after a failure', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const store = createStore();
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const { result } = renderHook(useABTest, { wrapper });
  answerRequests({
    'GET /api/3.0/ab-test/pennant/group': { data: { data: { variant: 'variant' } } },
    'GET /api/3.0/ab-test/group/': { status: 500 },
  });
  await act(async () => {
    await expect(result.current.fetchOrCreateABTestGroupFromPennant('instant_bid_v2')).resolves.toBe('variant');
    // The request fails and no group is stored for `other`, so the hook falls back to `none`, and
    // stores that as well.
    await expect(result.current.fetchOrCreateABTestGroup('other')).resolves.toBe('none');
  });
  answerRequests({ 'GET /api/3.0/ab-test/pennant/group': { status: 500 } });
  // Reads `result.current` anew, because the hook takes the known groups from its latest render.
  await act(async () => void (await result.current.fetchOrCreateABTestGroupFromPennant('instant_bid_v2')));
  expect(store.getState().contractor.abTestGroups).toEqual({ instant_bid_v2: 'variant', other: 'none' });
});
