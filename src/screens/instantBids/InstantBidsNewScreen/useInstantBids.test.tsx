import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { setInstantBidsSettings, updateABTestGroup, updateAreInstantBidsEnabled } from '../../../reducers/contractor';
import { createStore } from '../../../reducers/store';
import { answerRequests } from '../../../services/answerRequests';
import { ABTest, ABTestGroup } from '../../../utils/abTests';
import { useInstantBids } from './useInstantBids';

jest.mock('../../../hooks/useOnComeback', () => ({ useOnComeback: jest.fn() }));

const read = 'GET /api/3.0/instant-bid-settings';

test('an incomplete record is loaded again, and a failed load can be repeated', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  answerRequests({ [read]: { status: 500 } });
  const store = createStore();
  store.dispatch(setInstantBidsSettings({ settings: { is_enabled: true } }));
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const overview = renderHook(useInstantBids, { wrapper }).result;
  expect(overview.current).toMatchObject({ record: undefined, isRecordLoading: true });
  await waitFor(() => expect(overview.current).toMatchObject({ isRecordLoading: false, isLoading: false }));

  const record = { template_options: [] };
  const asked = answerRequests({ [read]: { data: { data: record } } });
  await act(() => overview.current.loadRecord());
  expect(overview.current.record).toEqual(record);
  expect(asked).toHaveLength(1);

  // A cleaner who has only set fees by number of bedrooms has no `settings`, but bids all the same.
  act(() => {
    store.dispatch(updateABTestGroup({ abTestName: ABTest.INSTANT_BIDS_V2, abTestGroup: ABTestGroup.VARIANT }));
    store.dispatch(updateAreInstantBidsEnabled(true));
  });
  expect(overview.current.instantBidsEnabled).toBe(true);
});
