import { updateABTestGroup } from '../reducers/contractor';
import { useAppDispatch, useAppSelector } from '../reducers/store';
import { fetchABTestGroup, fetchABTestVariant } from '../services/abTests';
import { ABTestGroup } from '../utils/abTests';
import { logError } from '../utils/logError';

/** Finds out in which group of a test the cleaner is, and keeps it in the store. After a failure they stay in the known one, or are in none. */
export function useABTest() {
  const dispatch = useAppDispatch();
  const known = useAppSelector((state) => state.contractor.abTestGroups);
  const keepGroup = (fetchGroup: (name: string) => Promise<string>) => async (abTestName: string) => {
    const abTestGroup = (await fetchGroup(abTestName).catch(logError)) ?? known[abTestName] ?? ABTestGroup.NONE;
    dispatch(updateABTestGroup({ abTestName, abTestGroup }));
    return abTestGroup;
  };
  return {
    fetchOrCreateABTestGroup: keepGroup(fetchABTestGroup),
    fetchOrCreateABTestGroupFromPennant: keepGroup(fetchABTestVariant),
  };
}
