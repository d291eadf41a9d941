import { updateABTestGroup } from '../reducers/contractor';
import { useAppDispatch, useAppSelector } from '../reducers/store';
import { fetchABTestGroup, fetchABTestVariant } from '../services/abTests';
import { ABTestGroup } from '../utils/abTests';
import { logError } from '../utils/logError';

/** Loads the cleaner's group of an A/B test into the store. After a failure, the stored group applies, or `NONE`. */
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
